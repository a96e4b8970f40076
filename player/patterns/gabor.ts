import { type GaborPatch, gabor } from '../core/gabor.ts'
import { type Colours, flat, flatCycle } from './framework/colours.ts'
import { alternate, byFrame, drift, type Figure, secondsEach, swap, turn } from './framework/motion.ts'
import { type Area, bitmap, bitmapOf, fill, radians, rgb, tiled } from './framework/paint.ts'
import { type PatternRules, plain } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'

/** Reads a patch. Its prescription gives size, wavelength and phase in units of `frequency2`. */
function readPatch(prescription: PatternReader): GaborPatch {
  const unit = prescription.whole('frequency2')
  return {
    width: size(prescription.whole('baborW') * unit, 'baborW'),
    height: size(prescription.whole('baborH') * unit, 'baborH'),
    wavelength: prescription.whole('baborBC') * unit,
    orientation: prescription.whole('baborFX'),
    phase: prescription.whole('baborXW') * unit,
    amplitude: prescription.whole('baborZF'),
  }
}

function gaborImage(patch: GaborPatch, [a, b]: Colours) {
  return new ImageData(gabor(patch, rgb(b), rgb(a)), patch.width, patch.height)
}

/** The upper left quarter, mirrored to the other three. */
function mirrored(image: ImageData) {
  const { width, height } = image
  const pixels = new Uint32Array(image.data.buffer)
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      pixels[y * width + x] = pixels[Math.min(y, height - y) * width + Math.min(x, width - x)]
    }
  }
  return image
}

const turned = (image: OffscreenCanvas) =>
  bitmap(image.width, image.height, g => {
    g.translate(image.width, image.height)
    g.rotate(Math.PI)
    g.drawImage(image, 0, 0)
  })

/** Patches side by side, laid out from a corner at (x, y). */
function patchwork(prescription: PatternReader, x: number, y: number) {
  const patch = readPatch(prescription)
  return (colours: Colours) => tiled(bitmapOf(gaborImage(patch, colours)), x, y)
}

const inDisc = (prescription: PatternReader) => prescription.lowerCase('shape') === 'c'

/** A field of patches that drifts along its own axis. */
const drifting =
  (field: (prescription: PatternReader, layer: Area) => Figure): PatternRules =>
  (prescription, layer) => {
    const speed = byFrame(prescription.whole('frequency1'))
    const disc = inDisc(prescription)
    const figure = field(prescription, layer)
    return prescription.sections('whole', section => {
      const angle = section.whole('direction')
      const colours = section.colours(flat)
      return () => drift({ figure, colours, angle, speed: [-speed, 0], disc, soft: true })
    })
  }

interface Columns {
  /** In degrees, to either side. */
  tilt: number
  /** Pixels by which the gap between the two columns grows from row to row. */
  parting: number
  /** From one row to the next, in heights of a patch. */
  distance: number
  /** Degrees by which the left column's phase is ahead of the right column's in the first row. */
  lead: number
  /** Degrees that each row adds to the phase in the left column, and takes from it in the right one. */
  shift: number
  /** How many strips there are besides those that fill the layer. */
  spare: number
}

/** A pattern of drifting strips, each with two columns of Gabor patches. */
const strips = (read: (patch: GaborPatch, unit: number) => Columns) =>
  drifting((prescription, layer) => {
    const patch = readPatch(prescription)
    const { tilt, parting, distance, lead, shift, spare } = read(patch, prescription.whole('frequency2'))
    const rows = (Math.hypot(layer.width, layer.height) / patch.height + 1) / 0.95
    const width = Math.floor(2 * patch.width + parting * (rows - 1))
    const height = Math.floor(rows * patch.height)
    const area = { width: (Math.ceil(layer.width / width) + spare) * width, height }

    return colours => {
      const strip = bitmap(width, height, g => {
        const painted: Record<string, ImageData> = {}
        const put = (own: GaborPatch, x: number, y: number) => {
          const image = (painted[`${own.orientation} ${own.phase % 360}`] ??= gaborImage(own, colours))
          g.putImageData(image, x, y)
        }
        // The ground has the colour of a patch without stripes.
        const [red, green, blue] = gaborImage({ ...patch, width: 1, height: 1, amplitude: 0 }, colours).data
        fill(g, `rgb(${red}, ${green}, ${blue})`, [0, 0, width, height])
        for (let row = 0; row < rows; row++) {
          const y = distance * row * patch.height
          const apart = (row * parting) / 2
          const left = { ...patch, orientation: -tilt, phase: patch.phase + lead + row * shift }
          const right = { ...patch, orientation: tilt, phase: patch.phase - row * shift }
          put(left, width / 2 - patch.width - apart, y)
          put(right, width / 2 + apart, y)
        }
      })
      return tiled(strip, -area.width / 2, -height / 2, area)
    }
  })

/** The large patch is shown this many times as large as it's painted. */
const ENLARGED = 4

export default plain({
  /** Patches larger than the layer go by, one after the other. */
  gabor1_py(prescription, { width, height }) {
    const speed = byFrame(prescription.whole('frequency1'))
    const patch = {
      width: Math.floor(width / 2),
      height: Math.floor(height / 2),
      wavelength: prescription.whole('baborBC') / ENLARGED,
      orientation: prescription.whole('baborFX'),
      phase: prescription.whole('baborXW'),
      amplitude: prescription.whole('baborZF'),
    }
    const colours = prescription.ownColours([1, 2])
    const image = bitmapOf(mirrored(gaborImage(patch, colours)))

    return prescription.sections('whole', section => {
      const direction = section.whole('direction')
      // Patches move in eight directions. At any other angle they stand turned, but move to the right.
      const way = direction % 45 ? 0 : direction
      // At first a patch has its middle on the layer's edge, or level with the corner, that the patches come from.
      const start = -(Math.abs(width * Math.cos(radians(way))) + Math.abs(height * Math.sin(radians(way)))) / 2
      const aside = radians(way - direction)
      const along = (length: number): [x: number, y: number] => [length * Math.cos(aside), length * Math.sin(aside)]
      const [x, y] = along(start)
      const [left, top] = [x - (ENLARGED * patch.width) / 2, y - (ENLARGED * patch.height) / 2]
      const figure = () => tiled(image, left, top, undefined, 1 / ENLARGED)
      return () => drift({ figure, colours, angle: direction, speed: along(speed), soft: true })
    })
  },

  gabor1_qh(prescription, { width, height }) {
    const period = secondsEach(prescription.whole('frequency1'))
    const disc = inDisc(prescription)
    const patch = readPatch(prescription)
    return prescription.sections('whole', section => {
      const colours = section.colours(flat)
      return () => {
        // The figure changes between a patch and the same patch upside down.
        const upright = bitmapOf(gaborImage(patch, colours))
        const images = [upright, turned(upright)].map(tile => tiled(tile, -width / 2, -height / 2))
        return alternate(images, { period, sectionEnds: 'with a change', disc, soft: true })
      }
    })
  },

  gabor1_sh(prescription, { width, height }) {
    const period = secondsEach(prescription.whole('frequency1'))
    const disc = inDisc(prescription)
    const figure = patchwork(prescription, -width / 2, -height / 2)
    return prescription.sections('whole', section => {
      const colours = section.cycle(flatCycle)
      return () => swap({ figure, colours, period, sectionEnds: 'with a change', disc, soft: true })
    })
  },

  gabor1_xz(prescription, { width, height }) {
    const speed = byFrame(prescription.whole('frequency1'))
    const figure = patchwork(prescription, -width / 2, -height / 2)
    return prescription.sections('whole', section => {
      const sense = section.whole('direction') === 1 ? -1 : 1
      const colours = section.colours(flat)
      return () => turn({ figure, colours, speed: speed * sense, clock: 'running', disc: true, soft: true })
    })
  },

  gabor2_py: drifting((prescription, { width }) => patchwork(prescription, -width, -width)),

  gabor3_py: strips((_, unit) => ({ tilt: 4, parting: unit, distance: 0.95, lead: 0, shift: 0, spare: 1 })),

  gabor4_py: strips(({ wavelength }, unit) => {
    return { tilt: 4, parting: unit, distance: 0.95, lead: 0, shift: wavelength, spare: 1 }
  }),

  gabor5_py: strips(({ wavelength }) => {
    return { tilt: 0, parting: 0, distance: 1, lead: -500, shift: wavelength, spare: 2 }
  }),
})

const patches = {
  frequency1: '2',
  frequency2: '30',
  shape: 'r',
  baborW: '4',
  baborH: '4',
  baborBC: '1',
  baborFX: '0',
  baborXW: '3',
  baborZF: '1',
}

export const examples = {
  gabor1_py: { ...patches, color1: '#000000', color2: '#ffffff', baborBC: '120', baborXW: '0' },
  gabor1_qh: patches,
  gabor1_sh: patches,
  gabor1_xz: { ...patches, frequency1: '1' },
  gabor2_py: patches,
  gabor3_py: patches,
  gabor4_py: patches,
  gabor5_py: patches,
}
