import { extent, figuresOf, type ThemeName, themeOf } from '../../../../art/crowd.ts'
import { dice } from '../../../../art/scenes.ts'
import { type Change, changes } from './changes.ts'
import { picture, pictures } from './places.ts'

/** The scene that each picture shows, in the order of `pictures`. */
export const scenes: ThemeName[] = [
  ...(['meadow', 'town', 'farm', 'night', 'savanna', 'snow', 'forest', 'beach', 'sea', 'space'] as const),
  ...(['meadow', 'town', 'space', 'beach', 'snow', 'forest', 'sea', 'farm', 'savanna'] as const),
]

/** In degrees, clockwise: these long, thin things slant in their emojis, and stand upright once turned. */
const turns: Record<string, number> = { 'closed-umbrella': 45, crayon: -45, paintbrush: -45, pencil: 45 }

export interface Thing {
  name: string
  change: Change
  turn: number
  size: number
}

const chosen: Thing[][] = []

/** The ten things of a picture, all different. */
export const thingsOf = (p: number) => (chosen[p] ??= choose(p))

/** Chooses a thing for each place, the smallest places first. */
function choose(p: number) {
  const scene = scenes[p]
  const roll = dice(p + 1)
  const choice = (where: 'above' | 'below') =>
    figuresOf(scene, where)
      .filter(name => changes[name])
      .map(name => ({ name, change: changes[name], turn: turns[name] ?? 0, at: roll() }))
      .sort((a, b) => a.at - b.at)
  const [above, below] = [choice('above'), choice('below')]
  const ground = picture.y + picture.height * themeOf(scene).horizon
  const found: Thing[] = []
  const order = pictures[p].map((place, k) => ({ ...place, k })).sort((a, b) => a.width * a.height - b.width * b.height)
  for (const { left, width, height, k } of order) {
    const figures = left[1] < ground ? above : below
    const sizes = figures.map(({ name, turn }) => {
      const figure = extent(name, turn)
      return Math.min(width / figure.width, height / figure.height)
    })
    const at = sizes.findIndex(size => size > 0.85 * Math.max(...sizes))
    found[k] = { ...figures[at], size: sizes[at] }
    figures.splice(at, 1)
  }
  return found
}
