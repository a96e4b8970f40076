import { colours, shade } from './colours.ts'
import type { Brush } from './drawing.ts'
import { emoji } from './figures.ts'

/** How wide a picture 768 high has to be to fill the widest screens, too. */
export const WIDEST = 1840

/** Always the same numbers for the same seed: a picture mustn't differ from one build to the next. */
export function dice(seed = 1) {
  let state = seed * 7_919 + 12_345
  return (low = 0, high = 1) => {
    state = (state * 48_271) % 2_147_483_647
    return low + (state / 2_147_483_647) * (high - low)
  }
}

export function sky(
  g: Brush,
  width: number,
  height: number,
  [top, bottom]: readonly string[] = ['#58b7ff', '#d8f3ff'],
) {
  const air = g.createLinearGradient(0, 0, 0, height)
  air.addColorStop(0, top)
  air.addColorStop(1, bottom)
  g.fillStyle = air
  g.fillRect(0, 0, width, height)
}

export function cloud(g: Brush, x: number, y: number, width: number, colour = 'rgba(255, 255, 255, 0.9)') {
  g.fillStyle = colour
  g.beginPath()
  for (const [dx, dy, r] of [
    [-0.3, 0.02, 0.16],
    [-0.1, -0.08, 0.22],
    [0.15, -0.04, 0.19],
    [0.33, 0.04, 0.14],
  ]) {
    g.moveTo(x + (dx + r) * width, y + dy * width)
    g.arc(x + dx * width, y + dy * width, r * width, 0, 2 * Math.PI)
  }
  g.roundRect(x - 0.45 * width, y, 0.92 * width, 0.18 * width, 0.09 * width)
  g.fill()
}

/** A rolling line of hills, filled down to the bottom. */
export function hills(
  g: Brush,
  width: number,
  height: number,
  y: number,
  colour: string,
  { swell = height * 0.06, seed = 1 } = {},
) {
  const roll = dice(seed)
  const waves = [1, 2.3].map(speed => ({ speed, phase: roll(0, 6) }))
  g.beginPath()
  g.moveTo(0, height)
  for (let k = 0; k <= 60; k++) {
    const x = (k * width) / 60
    const lift = waves.reduce((sum, { speed, phase }) => sum + Math.sin((x / width) * 5 * speed + phase) / speed, 0)
    g.lineTo(x, y - lift * swell)
  }
  g.lineTo(width, height)
  const ground = g.createLinearGradient(0, y - swell, 0, height)
  ground.addColorStop(0, shade(colour, 0.2))
  ground.addColorStop(1, shade(colour, -0.15))
  g.fillStyle = ground
  g.fill()
}

interface Place {
  sky: readonly [string, string]
  /** Colours of the hills, from far to near. */
  ground: string[]
  /** Emojis that stand on the `far` and on the `near` ground. */
  far: string[]
  near: string[]
  above?: string
  clouds?: string
}

const places = {
  meadow: {
    sky: ['#58b7ff', '#d8f3ff'],
    ground: ['#9bdc7a', '#74c95c', '#56b548'],
    far: ['deciduous-tree', 'evergreen-tree'],
    near: ['tulip', 'blossom', 'sunflower'],
    above: 'sun',
    clouds: 'rgba(255, 255, 255, 0.9)',
  },
  forest: {
    sky: ['#7cc9c0', '#e4f7d2'],
    ground: ['#6fb77a', '#4c9d62', '#3a864f'],
    far: ['evergreen-tree', 'evergreen-tree', 'deciduous-tree'],
    near: ['mushroom', 'herb', 'four-leaf-clover'],
    clouds: 'rgba(255, 255, 255, 0.6)',
  },
  beach: {
    sky: ['#4fc0ff', '#e3f8ff'],
    ground: ['#3fa9dd', '#2f93cb', '#f6dc9a'],
    far: ['sailboat'],
    near: ['spiral-shell', 'palm-tree'],
    above: 'sun',
    clouds: 'rgba(255, 255, 255, 0.9)',
  },
  sea: {
    sky: ['#37b6e8', '#0b4f9a'],
    ground: ['#1d6fb5', '#185c9c', '#e0c27d'],
    far: ['tropical-fish', 'fish'],
    near: ['coral', 'spiral-shell', 'herb'],
  },
  desert: {
    sky: ['#ffb45e', '#ffe9b8'],
    ground: ['#f3c272', '#e9ad59', '#dd9a48'],
    far: ['cactus'],
    near: ['cactus', 'rock'],
    above: 'sun',
  },
  snow: {
    sky: ['#8cc8f5', '#eef8ff'],
    ground: ['#dcebfa', '#eaf4fd', '#f8fcff'],
    far: ['evergreen-tree', 'christmas-tree'],
    near: ['snowman', 'rock'],
    clouds: 'rgba(255, 255, 255, 0.8)',
  },
  night: {
    sky: ['#141b4d', '#4b4a9c'],
    ground: ['#33407e', '#2a3468', '#212a55'],
    far: ['evergreen-tree'],
    near: ['tulip', 'mushroom'],
    above: 'crescent-moon',
  },
  farm: {
    sky: ['#6cc4ff', '#fdf3cf'],
    ground: ['#c9d86a', '#e6c85a', '#86c454'],
    far: ['house-with-garden', 'deciduous-tree'],
    near: ['sheaf-of-rice', 'sunflower', 'tulip'],
    above: 'sun',
    clouds: 'rgba(255, 255, 255, 0.9)',
  },
  city: {
    sky: ['#7ab8f5', '#f3e9ff'],
    ground: ['#a9bdd6', '#8fd08a', '#6fbf74'],
    far: ['office-building', 'house', 'school', 'hospital'],
    near: ['deciduous-tree', 'tulip'],
    clouds: 'rgba(255, 255, 255, 0.9)',
  },
  space: { sky: ['#0c0a2e', '#3a2072'], ground: [], far: [], near: [], above: 'ringed-planet' },
} satisfies Record<string, Place>

export type SceneName = keyof typeof places

/** A scene with `more` units of sky on top, for pictures whose top shows only on narrow screens. */
export function tallScene(g: Brush, name: SceneName, width: number, height: number, more: number) {
  g.fillStyle = places[name].sky[0]
  g.fillRect(0, 0, width, more)
  g.translate(0, more)
  scene(g, name, width, height - more)
}

/** A whole background. Its middle is kept calm, since the game is played there; `seed` varies it. */
export function scene(g: Brush, name: SceneName, width: number, height: number, seed = 1) {
  const { sky: air, ground, far, near, above, clouds }: Place = places[name]
  const roll = dice(seed * 31 + name.length * 7 + name.charCodeAt(0))
  const unit = Math.min(width, height)
  sky(g, width, height, air)
  if (name === 'night' || name === 'space') {
    g.fillStyle = colours.white
    for (let k = 0; k < 90; k++) {
      g.globalAlpha = roll(0.3, 0.9)
      g.fillRect(roll(0, width), roll(0, height * (ground.length ? 0.6 : 1)), unit * 0.004, unit * 0.004)
    }
    g.globalAlpha = 1
  }
  if (above) emoji(g, above, width * 0.88, height * 0.14, unit * 0.15)
  if (clouds) {
    for (const at of [0.14, 0.42, 0.68]) {
      cloud(g, width * (at + roll(-0.05, 0.05)), height * roll(0.08, 0.24), unit * roll(0.16, 0.28), clouds)
    }
  }
  for (const [k, colour] of ground.entries()) {
    const y = height * (0.66 + k * 0.12)
    hills(g, width, height, y, colour, { seed: seed + k, swell: height * 0.022 })
    if (k === 0) plant(far, 8, y, 0, [0.09, 0.19])
    if (k === ground.length - 1) plant(near, 12, y, height * 0.1, [0.06, 0.12])
  }

  /** Sets things on both sides of the ground and leaves the middle to the game. */
  function plant(things: string[], count: number, y: number, depth: number, [least, most]: [number, number]) {
    for (let n = 0; n < count; n++) {
      const aside = ((n - (n % 2) + roll(0.3, 1.7)) / count) * 0.36
      const size = unit * roll(least, most)
      const foot = y + unit * 0.03 + (depth * n) / count
      const thing = things[Math.floor(roll(0, things.length))]
      emoji(g, thing, width * (n % 2 ? aside : 1 - aside), foot - size * 0.42, size)
    }
  }
}
