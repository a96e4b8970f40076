import { createCanvas } from '@napi-rs/canvas'
import { scoreboard } from '../../../../art/boards.ts'
import { type Art, type Brush, image } from '../../../../art/drawing.ts'
import { dice } from '../../../../art/scenes.ts'
import { box, disc, fill, heart, star } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { stamp } from '../../../../art/stamps.ts'
import { numberEnds, SIZE } from './measures.ts'
import { type Box, pictures } from './pictures.ts'

/**
 * A line of things for each picture. Where the picture's two copies differ, one shows a thing and the other the next in
 * the line, so neighbours are as unlike as possible.
 */
const themes = `
  fish anchor octopus sailboat crab spouting-whale turtle dolphin spiral-shell seal
  sunflower snail lady-beetle four-leaf-clover mushroom tulip cactus butterfly maple-leaf ant
  teddy-bear kite robot balloon locomotive drum puzzle-piece soccer-ball
  crescent-moon airplane sun bat cloud rocket star helicopter umbrella
  banana red-apple grapes carrot pineapple cherries watermelon pear strawberry
  doughnut soft-ice-cream pretzel candy cupcake croissant lollipop
  owl evergreen-tree deer mushroom hedgehog maple-leaf bat snail
  crab palm-tree sunglasses sailboat soft-ice-cream fish umbrella anchor
  guitar drum musical-note bell trumpet violin saxophone accordion
  soccer-ball trophy bicycle running-shoe kite sports-medal sailboat
  teapot hamburger cup-with-straw french-fries pizza cheese-wedge pretzel
  t-shirt top-hat socks crown dress running-shoe umbrella key
  automobile helicopter bicycle rocket tractor airplane locomotive sailboat
  penguin rooster swan baby-chick flamingo owl duck parrot
  scissors light-bulb hammer alarm-clock key camera magnet telephone
  snowman bell wrapped-gift candle evergreen-tree snowflake
  cat-face elephant rabbit-face fish frog horse lion
  giraffe turtle kangaroo lion camel rhinoceros monkey-face
  rocket ringed-planet crescent-moon robot star high-voltage
  balloon cupcake crown wrapped-gift trumpet candle top-hat
`
  .trim()
  .split('\n')
  .map(theme => theme.trim().split(' '))

/** Shown in place of figures that would be too small. Neighbours in the list look least alike. */
const shapes = [
  (r: number) => disc(0, 0, 0.9 * r),
  (r: number) => star(0, 0, 1.1 * r, { points: 3, inner: 0.5 }),
  (r: number) => box(-0.85 * r, -0.85 * r, 1.7 * r, 1.7 * r),
  (r: number) => star(0, 0, 1.1 * r, { points: 4, inner: 0.35 }),
  (r: number) => heart(0, 0, 0.95 * r),
  (r: number) => box(-0.3 * r, -r, 0.6 * r, 2 * r),
]

/** Pixels of the files for each design pixel. */
const scale = 1.5

/** `number` picks a thing of the theme. In a long box it lies several times, side by side. */
function drawThing(g: Brush, theme: string[], number: number, [x, y, width, height]: Box) {
  const [long, short] = [Math.max(width, height), Math.min(width, height)]
  const count = Math.max(1, Math.floor(long / short + 0.35))
  const size = Math.min(short, long / count)
  // On a canvas of its own: to colour all of the picture for each thing would take minutes.
  const thing = createCanvas(Math.ceil(scale * size), Math.ceil(scale * size))
  const own = thing.getContext('2d')
  own.scale(thing.width / size, thing.height / size)
  if (short >= 17) stamp(own, '#ffffff', theme[number % theme.length], size / 2, size / 2, size, { detail: 0.5 })
  else {
    own.translate(size / 2, size / 2)
    fill(own, shapes[number % shapes.length](size / 2), '#ffffff', { flat: true })
  }
  for (let k = 0; k < count; k++) {
    const along = (k + 0.5) * (long / count) - long / 2
    const [dx, dy] = width > height ? [along, 0] : [0, along]
    g.drawImage(thing, x + dx - size / 2, y + dy - size / 2, size, size)
  }
}

const gap = ([x, y, width, height]: Box, [x2, y2, width2, height2]: Box) =>
  Math.max(Math.abs(x - x2) - (width + width2) / 2, Math.abs(y - y2) - (height + height2) / 2)

const boxes = pictures.map(({ parts }) => parts.map(({ box }) => box))

/** Boxes for things that both pictures have: as large as the parts that differ, so that size gives nothing away. */
function layOut(picture: number) {
  const roll = dice(picture + 1)
  const others: Box[] = []
  const count = picture < 5 ? 18 : 24
  const sizes = boxes.flat()
  while (others.length < count) {
    const [, , width, height] = sizes[Math.floor(roll(0, sizes.length))]
    const place = (side: number) => Math.round((roll(-1, 1) * (SIZE - side - 24)) / 2)
    const tries = Array.from({ length: 300 }, () => {
      const box: Box = [place(width), place(height), width, height]
      return { box, room: Math.min(...[...boxes[picture], ...others].map(other => gap(box, other))) }
    })
    const best = tries.reduce((one, other) => (other.room > one.room ? other : one))
    if (best.room >= 8) others.push(best.box)
  }
  return others
}

/** The things that both pictures have, in a frame. */
const base = (picture: number) =>
  image(
    SIZE,
    SIZE,
    g => {
      g.strokeStyle = '#ffffff'
      g.lineWidth = 2
      g.stroke(box(1, 1, SIZE - 2, SIZE - 2, 24))
      g.translate(SIZE / 2, SIZE / 2)
      const first = 2 * boxes[picture].length
      for (const [k, place] of layOut(picture).entries()) drawThing(g, themes[picture], first + k, place)
    },
    { scale },
  )

const part = (picture: number, thing: number, [, , width, height]: Box) =>
  image(width, height, g => drawThing(g, themes[picture], thing, [width / 2, height / 2, width, height]), { scale })

function drawings() {
  const art: Art = {}
  for (const [picture, { name, parts }] of pictures.entries()) {
    const file = `tsa_zcy/${name}/${name}`
    art[`${file}_bg.png`] = base(picture)
    for (const [k, { letter, box }] of parts.entries()) {
      for (const variant of [0, 1]) art[`${file}_${letter}${variant + 1}.png`] = part(picture, 2 * k + variant, box)
    }
  }
  return art
}

export default {
  ...drawings(),
  'tsa_zcy/tsa_zcy_scoreboard.png': scoreboard({ width: 540, height: 63, scale: 2 }, [
    { icon: 'red-heart', right: numberEnds.lives },
    { icon: 'magnifying-glass-tilted-left', right: numberEnds.rest },
    { icon: 'stopwatch', right: numberEnds.time },
    { icon: 'star', right: numberEnds.score },
  ]),
  'tsa_zcy/tsa_zcy_correct.mp3': right(6),
  'tsa_zcy/tsa_zcy_wrong.mp3': wrong(6),
} satisfies Art
