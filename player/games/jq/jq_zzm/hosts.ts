import { type Box, extent, figuresOf, type ThemeName, themeOf } from '../../../../art/crowd.ts'
import { dice } from '../../../../art/scenes.ts'
import { type Middle, roomAround } from '../picture-places.ts'
import { picture, pictures } from './places.ts'

/** By picture. Letters hide on figures, few of which can float: where letters crowd, the scene has little sky. */
export const scenes: ThemeName[] = [
  ...(['forest', 'playroom', 'night', 'savanna', 'town', 'market', 'picnic', 'snow', 'playroom', 'meadow'] as const),
  ...(['forest', 'town', 'farm', 'space', 'snow', 'market', 'farm', 'picnic', 'night', 'playroom'] as const),
]

interface Calm {
  /** The middle of the calm part, where the figure has nearly one colour, as shares of its square. */
  x: number
  y: number
  /** Nearly the whole figure has one colour. */
  smooth?: boolean
  /** The figure is dark, so the letter on it is lighter. */
  dark?: boolean
  /** The figure needn't stand on the ground. */
  floats?: boolean
}

/** Figures on which a letter can be found. */
const calm: Record<string, Calm> = {
  balloon: { x: 0.52, y: 0.42, dark: true, floats: true },
  bear: { x: 0.42, y: 0.3, dark: true },
  beaver: { x: 0.42, y: 0.58 },
  bell: { x: 0.58, y: 0.52, floats: true },
  'bell-pepper': { x: 0.52, y: 0.7 },
  'billed-cap': { x: 0.64, y: 0.42, dark: true, floats: true },
  'blue-book': { x: 0.48, y: 0.27, dark: true },
  bomb: { x: 0.45, y: 0.7, dark: true },
  'boxing-glove': { x: 0.45, y: 0.42, dark: true },
  briefcase: { x: 0.31, y: 0.59, smooth: true, dark: true },
  'brown-mushroom': { x: 0.5, y: 0.34, smooth: true, dark: true },
  chestnut: { x: 0.56, y: 0.56, dark: true },
  'closed-book': { x: 0.5, y: 0.34, smooth: true, dark: true },
  cloud: { x: 0.61, y: 0.45, floats: true },
  'clutch-bag': { x: 0.48, y: 0.7 },
  croissant: { x: 0.42, y: 0.39 },
  'deciduous-tree': { x: 0.52, y: 0.3 },
  dress: { x: 0.48, y: 0.7, dark: true, floats: true },
  egg: { x: 0.5, y: 0.56, smooth: true },
  elephant: { x: 0.55, y: 0.52 },
  'full-moon': { x: 0.56, y: 0.56, smooth: true, floats: true },
  'glowing-star': { x: 0.45, y: 0.58, floats: true },
  'green-apple': { x: 0.5, y: 0.63, smooth: true },
  'green-book': { x: 0.5, y: 0.34, smooth: true },
  'heart-suit': { x: 0.5, y: 0.47, smooth: true, dark: true, floats: true },
  hut: { x: 0.48, y: 0.42 },
  lemon: { x: 0.7, y: 0.61 },
  mango: { x: 0.61, y: 0.61 },
  'military-helmet': { x: 0.38, y: 0.41, smooth: true, dark: true },
  mirror: { x: 0.45, y: 0.52, floats: true },
  'oil-drum': { x: 0.5, y: 0.59, smooth: true, dark: true },
  onion: { x: 0.5, y: 0.5, smooth: true },
  'orange-book': { x: 0.48, y: 0.27 },
  package: { x: 0.3, y: 0.58 },
  peach: { x: 0.56, y: 0.44, smooth: true },
  pear: { x: 0.55, y: 0.7 },
  potato: { x: 0.58, y: 0.39 },
  purse: { x: 0.47, y: 0.56, smooth: true },
  'red-apple': { x: 0.53, y: 0.63, smooth: true, dark: true },
  rhinoceros: { x: 0.67, y: 0.48 },
  rock: { x: 0.47, y: 0.59, smooth: true },
  'root-vegetable': { x: 0.36, y: 0.61, dark: true },
  'rugby-football': { x: 0.47, y: 0.56, smooth: true },
  soap: { x: 0.36, y: 0.58 },
  star: { x: 0.45, y: 0.58, floats: true },
  't-shirt': { x: 0.45, y: 0.42, floats: true },
  tangerine: { x: 0.59, y: 0.59, smooth: true },
  teapot: { x: 0.48, y: 0.64 },
  television: { x: 0.44, y: 0.59, smooth: true, dark: true },
  tent: { x: 0.42, y: 0.61 },
  tomato: { x: 0.42, y: 0.67, dark: true },
  toolbox: { x: 0.48, y: 0.7, dark: true },
  'waning-crescent-moon': { x: 0.59, y: 0.5, smooth: true, dark: true, floats: true },
  'waxing-gibbous-moon': { x: 0.59, y: 0.5, smooth: true, floats: true },
  'womans-clothes': { x: 0.48, y: 0.45, floats: true },
  wood: { x: 0.47, y: 0.56, smooth: true },
  'yo-yo': { x: 0.42, y: 0.45 },
}

/** What a letter lies on: a figure, or a book where no figure has room. `box` is counted from the picture's corner. */
export interface Host {
  box: Box
  figure?: { name: string; size: number }
  dark?: boolean
}

const LARGEST = 84
/** Width and height of a letter. */
const LETTER = 32

const chosen: Host[][] = []

/** The things on which the letters of picture `p` lie, in the order of the letters' places. */
export const hostsOf = (p: number) => (chosen[p] ??= choose(p))

const around = ([x, y]: Middle, width: number, height = width): Box => ({
  left: x - width / 2,
  right: x + width / 2,
  top: y - height / 2,
  bottom: y + height / 2,
})

const meet = (a: Box, b: Box) => a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom

const isInside = ({ left, top, right, bottom }: Box) =>
  left > 2 && top > 2 && right < picture.width - 2 && bottom < picture.height - 2

/** Finds a figure for each letter to lie on, else a book. Letters with the least room around them choose first. */
function choose(p: number) {
  const roll = dice(p + 1)
  const middles = pictures[p].places.map(
    ({ x, y, width, height }): Middle => [x + width / 2 - picture.x, y + height / 2 - picture.y],
  )
  const rooms = middles.map((_, k) => roomAround(k, middles, LARGEST))
  const hosts: Host[] = []
  const order = [...rooms.keys()].sort((a, b) => rooms[a].width * rooms[a].height - rooms[b].width * rooms[b].height)
  for (const k of order) hosts[k] = findFigure(k) ?? book(k)
  return hosts

  /** Names of figures on which a letter at this height could lie: those that belong to the scene come first. */
  function candidates([, y]: Middle) {
    const isAbove = y < picture.height * themeOf(scenes[p]).horizon
    const own = figuresOf(scenes[p], isAbove ? 'above' : 'below')
    return Object.keys(calm)
      .filter(name => own.includes(name) || isAbove === !!calm[name].floats)
      .filter(name => !hosts.some(host => host?.figure?.name === name))
      .map(name => ({ name, at: roll() + (own.includes(name) ? 0 : 1) }))
      .sort((a, b) => a.at - b.at)
      .map(({ name }) => name)
  }

  function findFigure(k: number): Host | undefined {
    const [x, y] = middles[k]
    const others = middles.filter(middle => middle !== middles[k]).map(middle => around(middle, LETTER + 4))
    for (const name of candidates(middles[k])) {
      const { smooth, dark, ...spot } = calm[name]
      const { x: dx, y: dy, width, height } = extent(name)
      for (let size = LARGEST; size >= LETTER / (smooth ? 0.56 : 0.42); size -= 4) {
        const middle: Middle = [x - (spot.x - 0.5 - dx) * size, y - (spot.y - 0.5 - dy) * size]
        const box = around(middle, width * size, height * size)
        const taken = [...others, ...hosts.filter(Boolean).map(host => host.box)]
        if (isInside(box) && !taken.some(other => meet(other, box))) return { box, figure: { name, size }, dark }
      }
    }
  }

  function book(k: number): Host {
    const { width, height } = rooms[k]
    return { box: around(middles[k], Math.min(width, 72) - 2, Math.min(height, 72) - 2) }
  }
}
