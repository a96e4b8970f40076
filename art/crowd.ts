import { createCanvas } from '@napi-rs/canvas'
import type { Brush } from './drawing.ts'
import { emoji, type Look } from './figures.ts'
import { dice, hills, sky } from './scenes.ts'

/** What a crowd is made of. Things with letters or digits are left out. */
const kinds = {
  birds: `bird black-bird dove eagle parrot owl phoenix bat duck feather goose`,
  insects: `butterfly monarch-butterfly honeybee lady-beetle fly beetle cricket leaf-fluttering-in-wind fallen-leaf`,
  aloft: `kite balloon small-airplane airplane helicopter parachute flying-disc rocket aerial-tramway mountain-cableway umbrella
    flying-saucer closed-umbrella`,
  weather: `sun-with-face cloud rainbow sun-behind-cloud cloud-with-rain star cloud-with-snow sun-behind-large-cloud
    high-voltage`,
  washing: `t-shirt dress jeans shorts socks scarf gloves womans-clothes kimono billed-cap one-piece-swimsuit coat bikini
    martial-arts-uniform womans-hat`,
  fruit: `red-apple green-apple pear peach lemon tangerine cherries strawberry grapes banana mango blueberries kiwi-fruit
    pineapple maple-leaf chestnut coconut`,
  ornaments: `bell ribbon star glowing-star candy lollipop snowflake socks scarf gloves red-paper-lantern heart-suit
    confetti-ball wind-chime carp-streamer mirror-ball sparkles rosette`,
  boats: `sailboat ship passenger-ship ferry motor-boat speedboat canoe ring-buoy desert-island`,
  lights: `red-paper-lantern crescent-moon star glowing-star owl bat sparkles comet balloon ghost full-moon-face feather
    crystal-ball light-bulb mirror-ball first-quarter-moon-face wind-chime meteor monarch-butterfly umbrella bell ribbon`,
  stars: `ringed-planet comet meteor globe-showing-asia-australia full-moon-face new-moon-face crescent-moon rocket satellite
    flying-saucer glowing-star star first-quarter-moon sun-with-face last-quarter-moon-face full-moon sparkles
    globe-showing-americas waxing-gibbous-moon waning-crescent-moon first-quarter-moon-face high-voltage`,
  swimmers: `fish tropical-fish blowfish octopus squid jellyfish dolphin whale spouting-whale orca shark turtle seal shrimp
    diving-mask otter bubbles lobster`,
  seabed: `coral crab spiral-shell oyster treasure-chest anchor amphora snail rock herb key crown gem-stone old-key shrimp`,
  pets: `dog cat black-cat rabbit hamster mouse poodle guide-dog chipmunk hedgehog turtle snail frog`,
  farm: `cow pig ewe goat ram horse donkey rooster chicken turkey goose baby-chick llama ox tractor basket sheaf-of-rice
    bucket sunflower honey-pot`,
  wild: `fox wolf deer bear beaver badger raccoon skunk boar moose hedgehog chipmunk otter rabbit frog snake bison snail`,
  savanna: `lion tiger leopard elephant giraffe zebra rhinoceros hippopotamus gorilla monkey camel two-hump-camel kangaroo
    koala crocodile flamingo peacock lizard cactus sauropod t-rex snake turtle`,
  polar: `penguin polar-bear seal snowman-without-snow ice-skate sled skis moose fox wolf mammoth evergreen-tree
    christmas-tree curling-stone ice-hockey wrapped-gift hot-beverage hut rabbit`,
  shore: `umbrella-on-ground palm-tree spiral-shell crab bucket coconut tropical-drink thong-sandal sunglasses soft-ice-cream
    flamingo turtle volleyball watermelon seal shaved-ice lighthouse penguin basket`,
  flowers: `tulip rose sunflower hibiscus hyacinth blossom lotus four-leaf-clover potted-plant mushroom seedling bouquet`,
  toys: `teddy-bear nesting-dolls yo-yo puzzle-piece drum trumpet guitar accordion maracas crayon pencil artist-palette
    magic-wand top-hat joystick sled wrapped-gift party-popper carousel-horse kick-scooter roller-skate paintbrush`,
  sports: `soccer-ball basketball volleyball tennis softball badminton bowling boxing-glove skateboard roller-skate trophy
    ping-pong running-shoe bicycle american-football kick-scooter`,
  music: `guitar violin trumpet saxophone drum long-drum accordion banjo harp maracas bell postal-horn microphone radio`,
  vegetables: `carrot ear-of-corn tomato eggplant broccoli cucumber potato onion garlic hot-pepper bell-pepper pea-pod
    leafy-green root-vegetable brown-mushroom`,
  sweets: `doughnut cookie cupcake shortcake birthday-cake lollipop candy ice-cream soft-ice-cream custard honey-pot croissant
    pretzel waffle pancakes pie`,
  meals: `hamburger pizza hot-dog sandwich taco french-fries popcorn spaghetti sushi rice-ball cheese-wedge teapot melon
    watermelon`,
  vehicles: `automobile taxi bus fire-engine police-car delivery-truck tractor racing-car motor-scooter bicycle minibus
    pickup-truck sport-utility-vehicle locomotive tram-car trolleybus kick-scooter`,
  buildings: `house house-with-garden castle lighthouse fountain ferris-wheel circus-tent tent hut factory deciduous-tree
    school church`,
  visitors: `alien alien-monster robot telescope satellite-antenna moai battery flashlight joystick rock gem-stone television
    microscope goggles magnet monkey radio pig cat trackball`,
}

interface Theme {
  sky: readonly [string, string]
  ground: string[]
  /** Where the ground begins: a share of the height, from the top. */
  horizon?: number
  /** Things `above` the horizon fly, hang or swim, things `below` it stand on the ground. */
  above: (keyof typeof kinds)[]
  below: (keyof typeof kinds)[]
}

const themes = {
  meadow: {
    sky: ['#6cc4ff', '#dff5ff'],
    ground: ['#9bdc7a', '#7fd067'],
    above: ['birds', 'insects', 'aloft'],
    below: ['pets', 'flowers', 'sports'],
  },
  forest: {
    sky: ['#8fd3c8', '#e9f8da'],
    ground: ['#7cc487', '#62b274'],
    above: ['birds', 'insects', 'fruit'],
    below: ['wild', 'flowers'],
  },
  farm: {
    sky: ['#83ccff', '#fdf6da'],
    ground: ['#dcd873', '#9fce62'],
    above: ['weather', 'aloft', 'birds'],
    below: ['farm', 'vegetables'],
  },
  beach: {
    sky: ['#b4ecfb', '#4fb4e2'],
    ground: ['#f9e5b0', '#f4d793'],
    above: ['boats', 'swimmers'],
    below: ['shore'],
  },
  sea: {
    sky: ['#7fdcf5', '#2f93d0'],
    ground: ['#f0d9a0', '#e5c886'],
    above: ['swimmers'],
    below: ['seabed'],
  },
  savanna: {
    sky: ['#ffc779', '#fff0cd'],
    ground: ['#f1cd86', '#e6b868'],
    above: ['birds', 'insects', 'weather'],
    below: ['savanna'],
  },
  snow: {
    sky: ['#9fd2f7', '#e8f5ff'],
    ground: ['#f4faff', '#ffffff'],
    above: ['ornaments', 'weather'],
    below: ['polar'],
  },
  town: {
    sky: ['#9ccdf8', '#f6efff'],
    ground: ['#c8d3e2', '#b4c2d6'],
    above: ['washing', 'aloft'],
    below: ['vehicles', 'buildings'],
  },
  night: {
    sky: ['#2a3275', '#6a66b8'],
    ground: ['#4d5ca0', '#3f4d8c'],
    above: ['lights'],
    below: ['toys', 'pets'],
  },
  space: {
    sky: ['#231b5e', '#54409c'],
    ground: ['#a79fd0', '#8f86c0'],
    above: ['stars'],
    below: ['visitors'],
  },
  market: {
    sky: ['#ffe3b3', '#fff3da'],
    ground: ['#f7c9a0', '#f2b98a'],
    horizon: 0.14,
    above: ['aloft'],
    below: ['fruit', 'vegetables', 'sweets', 'meals'],
  },
  picnic: {
    sky: ['#c5ecf9', '#e2f6fb'],
    ground: ['#cdeaa2', '#bfe08f'],
    horizon: 0.14,
    above: ['birds', 'insects'],
    below: ['sweets', 'fruit', 'meals', 'flowers'],
  },
  playroom: {
    sky: ['#ffd9e6', '#fff0f5'],
    ground: ['#c9e6ff', '#b3d9fb'],
    horizon: 0.14,
    above: ['aloft'],
    below: ['toys', 'sports', 'music', 'pets'],
  },
} satisfies Record<string, Theme>

export type ThemeName = keyof typeof themes

export const themeOf = (name: ThemeName): Required<Theme> => ({ horizon: 0.66, ...themes[name] })

export interface Box {
  left: number
  top: number
  right: number
  bottom: number
}

const measured = new Map<string, { x: number; y: number; width: number; height: number }>()

/** An emoji's extent, and how far its middle lies from its square's: shares of the size in which it's drawn. */
export function extent(name: string, turn = 0) {
  const key = `${name} ${turn}`
  if (!measured.has(key)) measured.set(key, measure(name, turn))
  return measured.get(key)!
}

function measure(name: string, turn: number) {
  const [side, size] = [150, 100]
  const g = createCanvas(side, side).getContext('2d')
  emoji(g, name, side / 2, side / 2, size, { turn })
  const { data } = g.getImageData(0, 0, side, side)
  let [left, top, right, bottom] = [side, side, 0, 0]
  for (let k = 0; k < side * side; k++) {
    if (data[4 * k + 3] < 60) continue
    const [x, y] = [k % side, Math.floor(k / side)]
    left = Math.min(left, x)
    top = Math.min(top, y)
    right = Math.max(right, x + 1)
    bottom = Math.max(bottom, y + 1)
  }
  return {
    x: (left + right - side) / 2 / size,
    y: (top + bottom - side) / 2 / size,
    width: (right - left) / size,
    height: (bottom - top) / size,
  }
}

/** Emojis that may be above the horizon, or below it. */
export const figuresOf = (name: ThemeName, where: 'above' | 'below') => [
  ...new Set(themeOf(name)[where].flatMap(kind => kinds[kind].split(/\s+/))),
]

/** An emoji whose own middle, not that of its square, lies at a point. */
export function centred(g: Brush, name: string, x: number, y: number, size: number, look: Look = {}) {
  const { turn = 0, flip } = look
  const side = flip ? -1 : 1
  // A mirrored figure that is turned right has its middle where one turned left has it, only mirrored.
  const middle = extent(name, side * turn)
  emoji(g, name, x - side * size * middle.x, y - size * middle.y, size, look)
}

/** The least distance between two figures, and from a figure to the picture's edges. */
const GAP = 4

interface Rules {
  /** Places in which no figure stands. */
  free?: readonly Box[]
  /** Emojis that the picture mustn't have. */
  without?: readonly string[]
  sizes?: readonly [least: number, most: number]
  seed?: number
}

/** A picture full of figures of which none hides another. */
export function crowd(
  g: Brush,
  name: ThemeName,
  width: number,
  height: number,
  { free = [], without = [], sizes: [least, most] = [30, 62], seed = 1 }: Rules = {},
) {
  const theme = themeOf(name)
  const roll = dice(seed * 17 + name.length)
  const horizon = height * theme.horizon
  sky(g, width, height, theme.sky)
  for (const [k, colour] of theme.ground.entries()) {
    hills(g, width, height, horizon + k * (height - horizon) * 0.4, colour, { seed: seed + k, swell: height * 0.012 })
  }

  const taken = [...free]
  fillWith('below')
  fillWith('above')

  /** Puts each figure where it finds most room, until there is hardly any left. */
  function fillWith(where: 'above' | 'below') {
    const stands = where === 'below'
    const names = figuresOf(name, where).filter(figure => !without.includes(figure))
    const shuffled = names.map(name => ({ name, at: roll() })).sort((a, b) => a.at - b.at)
    for (let misses = 0, k = 0; misses < 6; k++) {
      const { name } = shuffled[k % shuffled.length]
      const figure = extent(name)
      const room = findRoom(figure, stands)
      if (room.size < least) {
        misses++
        continue
      }
      const size = Math.min(room.size, roll(0.75, 1) * most)
      centred(g, name, room.x, room.y, size, { flip: roll() < 0.5 })
      const [across, down] = [(figure.width * size) / 2, (figure.height * size) / 2]
      taken.push({ left: room.x - across, right: room.x + across, top: room.y - down, bottom: room.y + down })
    }
  }

  function findRoom(figure: { width: number; height: number }, stands: boolean) {
    let best = { x: 0, y: 0, size: 0 }
    for (let k = 0; k < 300; k++) {
      const [x, y] = [roll(0, width), stands ? roll(horizon - most / 3, height) : roll(0, horizon)]
      const size = Math.min(most, roomAt(x, y, figure, stands ? height : horizon))
      const foot = y + (size * figure.height) / 2
      if (size > best.size && (!stands || foot > horizon + GAP)) best = { x, y, size }
    }
    return best
  }

  function roomAt(x: number, y: number, figure: { width: number; height: number }, floor: number) {
    const [across, down] = [figure.width / 2, figure.height / 2]
    const edges = Math.min((Math.min(x, width - x) - GAP) / across, (Math.min(y, floor - y) - GAP) / down)
    return taken.reduce((size, { left, right, top, bottom }) => {
      const beside = (Math.max(left - x, x - right) - GAP) / across
      const over = (Math.max(top - y, y - bottom) - GAP) / down
      return Math.min(size, Math.max(beside, over))
    }, edges)
  }
}
