import { colours } from '../../../../art/colours.ts'
import type { Brush, Point } from '../../../../art/drawing.ts'
import { stroke } from '../../../../art/lines.ts'
import { disc, fill, polygon } from '../../../../art/shapes.ts'
import type { Point as GridPoint } from '../../../stage/actor.ts'
import { pathsOf, segmentsOf } from './lines.ts'

export interface Colouring {
  /** Coloured areas, from back to front. Their corners are written as `pathsOf` reads them. */
  areas: [corners: string, colour: string][]
  /** Discs in front of the lines: eyes, wheels. Places and sizes are those of the grid. */
  spots?: [x: number, y: number, radius: number, colour: string][]
}

interface Place {
  /** How far the grid's zero is from the picture's left and top edge. */
  origin: number
  cell: number
  /** Width of the lines. */
  line: number
}

/** The drawing that the patient has joined, in colours. A white rim sets it off from any pattern. */
export function finished(g: Brush, drawing: string, { areas, spots = [] }: Colouring, { origin, cell, line }: Place) {
  const at = ({ x, y }: GridPoint): Point => [origin + x * cell, origin + y * cell]
  const outlines = segmentsOf(drawing).map(segment => polygon(segment.map(at)))
  g.lineCap = g.lineJoin = 'round'
  for (const outline of outlines) stroke(g, outline, [2.4 * line, colours.white])
  for (const [corners, colour] of areas) fill(g, polygon(pathsOf(corners)[0].map(at)), colour)
  for (const outline of outlines) stroke(g, outline, [line, colours.ink])
  for (const [x, y, radius, colour] of spots) fill(g, disc(...at({ x, y }), radius * cell), colour, { flat: true })
}
