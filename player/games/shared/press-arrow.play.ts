import type { Player } from '../../../test/player.ts'
import type { Direction } from './directions.ts'

const keys = { left: 'ArrowLeft', right: 'ArrowRight', up: 'ArrowUp', down: 'ArrowDown' }

/** Presses an arrow key and lets it go, as a patient would, or holds it for longer. */
export async function pressArrow(player: Player, direction: Direction, ms = 50) {
  await player.page.keyboard.down(keys[direction])
  await player.run(ms)
  await player.page.keyboard.up(keys[direction])
  await player.run(50)
}
