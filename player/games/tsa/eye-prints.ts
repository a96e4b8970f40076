import type { LMVGame } from '../../core/game.ts'
import type { Eye } from '../../stage/actor.ts'
import { drawFrame, type Frame, painted, resized } from '../../stage/frame.ts'
import { onMagenta } from '../../stage/glasses.ts'
import { silhouette } from '../shared/textures.ts'
import { overPattern, parted } from './eyes.ts'

/** Colours of a print over the pattern, where both eyes see it. */
const colours = {
  left: { ink: '#4a3300', paper: overPattern.left },
  right: { ink: overPattern.right, paper: '#ffffff' },
}

/** Width of the white rim around a print, in design pixels. */
const RIM = 2

/** Makes half transparent parts more transparent. */
const lighter = (picture: Frame) =>
  painted(picture.width, picture.height, g => {
    drawFrame(g, picture)
    g.globalCompositeOperation = 'destination-in'
    drawFrame(g, picture)
  })

/** A picture in an eye's colour, in the size in which it's shown. */
export function printed(game: LMVGame, picture: Frame, eye: Eye, width: number, height: number): Frame {
  const small = resized(picture, width, height)
  if (parted()) return silhouette(small, onMagenta[eye])
  const { ink, paper } = colours[eye]
  const rim = game.hScale(RIM)
  const print = painted(small.width + 2 * rim, small.height + 2 * rim, g => {
    const sheet = silhouette(small, '#ffffff').image
    for (let angle = 0; angle < 2 * Math.PI; angle += Math.PI / 8) {
      g.drawImage(sheet, rim + rim * Math.cos(angle), rim + rim * Math.sin(angle))
    }
    // Doubles the white sheet, so that hardly anything shows through its half transparent parts.
    g.drawImage(g.canvas, 0, 0)
    // Yellow paper is dark through the blue lens, so the white sheet beneath stays in sight as a rim around it.
    g.drawImage(silhouette(small, paper).image, rim, rim)
    g.drawImage(silhouette(lighter(small), ink).image, rim, rim)
  })
  return { ...print, width: small.width, height: small.height, left: -rim, top: -rim }
}
