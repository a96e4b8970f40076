import { scoreboard } from '../../../../art/boards.ts'
import { colours, eyeBlue, eyeRed, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { box, disc, fill, star } from '../../../../art/shapes.ts'
import { click, coin, wrong } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { text } from '../../../../art/text.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { crate, machine } from './measures.ts'

const steel = '#46507a'

/** The housing on the left hides the boxes until they come out through the door. Above the belt nothing is painted. */
function drawMachine(g: Brush) {
  const { width, belt, light } = machine
  for (const x of [520, 900, 1280]) fill(g, box(x, 330, 60, 300, 10), shade(steel, -0.3), { rim: 4 })
  fill(g, box(belt.x - 20, 262, width - belt.x + 14, 96, 48), '#2c3352', { rim: 5, rimColour: '#8f9ccc' })
  fill(g, box(10, 20, belt.x - 6, 610, 40), steel, { rim: 6, rimColour: '#8f9ccc' })
  fill(g, box(50, 330, 210, 230, 24), shade(steel, -0.25), { rim: 4 })
  emoji(g, 'package', 155, 445, 150)
  fill(g, disc(light.x + 20, light.y + 20, 18), '#16351f', { rim: 5, rimColour: '#0c1020' })
  for (const y of [90, 150, 210]) fill(g, box(60, y, 130, 26, 13), colours.yellow, { rim: 3 })
}

/** The door's lights run up it while a box comes out. */
function drawDoor(g: Brush, frame: number, frames: number) {
  fill(g, box(1, 0, 30, 180, 8), shade(steel, -0.35), { rim: 2, rimColour: '#8f9ccc' })
  for (let k = 0; k < 6; k++) {
    const lit = frame > 0 && frame < frames - 1 && (frame + k) % 3 === 0
    fill(g, disc(16, 20 + k * 28, 7), lit ? colours.yellow : '#222a4a', { rim: 2 })
  }
}

const wheel = (g: Brush, turn: number) => {
  fill(g, disc(25, 25, 23), '#9fb0e8', { rim: 2 })
  g.translate(25, 25)
  g.rotate(turn)
  for (let k = 0; k < 4; k++) {
    g.rotate(Math.PI / 2)
    g.fillStyle = '#2c3352'
    g.fill(box(-4, 4, 8, 16, 4))
  }
}

/** A parcel for one eye: outline and ribbon, so that both images melt into one. */
const parcel = (colour: string) =>
  image(150, 124, g => {
    g.strokeStyle = g.fillStyle = colour
    g.lineWidth = 8
    g.lineJoin = 'round'
    g.stroke(box(8, 8, 134, 108, 10))
    g.fillRect(62, 8, 26, 108)
    g.fillRect(8, 48, 134, 22)
  })

const drawCrate = (g: Brush, frame: number, frames: number) => {
  const sink = 8 * Math.sin((Math.PI * frame) / (frames - 1))
  for (const y of [0, 1, 2]) fill(g, box(14, crate.planks + sink + y * 64, 252, 58, 8), colours.wood, { rim: 4 })
  for (const x of [8, 236]) fill(g, box(x, 12 + sink, 36, 200 - sink, 8), shade(colours.wood, -0.2), { rim: 4 })
}

/** A cat that rises out of the crate: a happy cat with `sparkles`, or a sad one without. */
const cat = (name: string, sparkles: boolean) =>
  sheet(320, 360, (g, { frame, frames }) => {
    const up = Math.sin((Math.PI * frame) / (frames - 1))
    if (up < 0.01) return
    sticker(g, name, 160, 400 - 230 * up, 206, { turn: 8 * Math.sin(frame) * (sparkles ? 0.3 : 1) })
    if (!sparkles) return
    for (const [x, y] of [
      [40, 150],
      [280, 130],
      [50, 60],
      [270, 50],
    ])
      fill(g, star(x, y + 40 * (1 - up), 22 * up, { turn: frame * 12 }), colours.yellow, { rim: 2 })
  })

/** Points rise above the crate by 1.5 times their picture's height. They're white, since the blue lens hides yellow. */
const points = (value: string, rim: string) =>
  image(150, 140, g => text(g, value, 75, 70, 58, { colour: colours.white, rim }))

const [level, rest, lives, score] = numberEnds

export default {
  // Black where the boxes ride: the two eyes' images add up only on black.
  'lt_csd/lt_csd_bg.png': image(2600, 1080, g => {
    g.fillStyle = '#000'
    g.fillRect(0, 0, 2600, 1080)
    for (let k = 0; k < 90; k++) {
      const y = (k * 137) % 380
      fill(g, star((k * 421) % 2600, y, 3 + (k % 3) * 3, { points: 4, inner: 0.3 }), '#3a4270', { flat: true })
    }
    g.fillStyle = '#141830'
    g.fillRect(0, 1020, 2600, 60)
  }),
  'lt_csd/lt_csd_machine.png': image(machine.width, machine.height, drawMachine),
  'lt_csd/lt_csd_machine_belt.png': sheet(32, 180, (g, { frame, frames }) => drawDoor(g, frame, frames)),
  'lt_csd/lt_csd_wheel.png': sheet(50, 50, (g, { frame, frames }) => wheel(g, (frame / frames) * (Math.PI / 2))),
  'lt_csd/lt_csd_green_light.png': image(40, 40, g => {
    const glow = g.createRadialGradient(20, 20, 4, 20, 20, 20)
    glow.addColorStop(0, '#d8ffe2')
    glow.addColorStop(0.6, '#3cf06a')
    glow.addColorStop(1, 'rgba(60, 240, 106, 0)')
    g.fillStyle = glow
    g.fillRect(0, 0, 40, 40)
  }),
  'lt_csd/lt_csd_big_box.png': sheet(crate.width, crate.height, (g, { frame, frames }) => drawCrate(g, frame, frames)),
  'lt_csd/lt_csd_success.png': cat('smiling-cat-with-heart-eyes', true),
  'lt_csd/lt_csd_fail.png': cat('crying-cat', false),
  'lt_csd/lt_csd_small_box0.png': parcel(eyeRed),
  'lt_csd/lt_csd_small_box1.png': parcel(eyeBlue),
  'lt_csd/3d/lt_csd_small_box.png': image(150, 124, g => emoji(g, 'wrapped-gift', 75, 62, 122)),
  'lt_csd/lt_csd_small_bg.png': image(260, 190, g => {
    fill(g, box(5, 5, 250, 180, 30), steel, { rim: 5, rimColour: '#8f9ccc' })
    g.fillStyle = '#000'
    g.fill(box(20, 20, 220, 150, 20))
  }),
  'lt_csd/lt_csd_panel.png': scoreboard({ width: 866, height: 100 }, [
    { icon: 'bar-chart', right: level },
    { icon: 'package', right: rest },
    { icon: 'red-heart', right: lives },
    { icon: 'star', right: score },
  ]),
  'lt_csd/lt_csd_-10.png': points('-10', shade(colours.red, -0.5)),
  // The name says 50, but the patient gets 25.
  'lt_csd/lt_csd_+50.png': points('+25', shade(colours.green, -0.5)),
  'lt_csd/lt_csd_click.mp3': click(),
  'lt_csd/lt_csd_wrong.mp3': wrong(1),
  'lt_csd/lt_csd_right.mp3': coin(),
} satisfies Art
