import type { Actor, Point } from '../../stage/actor.ts'

/** Rows of bricks from the top, nine cells each; the digit tells the brick's look, 0 is free. */
export const brickMaps = {
  stripes: '111111111 222222222 333333333 444444444 555555555',
  funnel: '111111111 022222220 003333300 000444000 000050000',
  pyramid: '000010000 000222000 003333300 044444440 555555555',
  stairs: '100000000 120000000 123000000 123400000 123450000 123456000 123456700 123456780 123456789',
  columns: '103050709 103050709 103050709 103050709 103050709 103050709 103050709 000000000 666666666',
  gaps: '111111111 000000000 222222222 000000000 333333333 000000000 444444444 000000000 555555555',
  castle: '111111111 100000001 103333301 103444301 103454301 103444301 103333301 100000001 111111111',
  hourglass: '111111111 022222220 003333300 000444000 000050000 000222000 003333300 044444440 555555555',
  towers: '111108888 122108998 122108998 122108998 122108998 111108888',
  wings: '800000001 870000021 876000321 876904321 876954321 876904321 876000321 870000021 800000001',
  floor: '000000000 000000000 000000000 000000000 111111111 222222222 333333333 444444444 555555555',
  diamond: '000040000 000484000 004838400 048363840 483696384 048363840 004838400 000484000 000040000',
  tunnel: '345606543 456000654 560080065 600808006 008000800 300808003 430080034 943000349 794303497',
  cross: '345686543 456080654 560080065 600080006 888888888 300080003 430080034 943080349 794383497',
}

export interface Brick {
  column: number
  row: number
  look: number
}

/** The bricks of a map. If they are `wide`, three of the nine columns are left out. */
export function bricksOf(map: string, wide: boolean): Brick[] {
  const cells = map
    .split(' ')
    .flatMap((line, row) => [...line].map((look, column) => ({ column, row, look: Number(look) })))
  const bricks = cells.filter(({ look }) => look > 0)
  if (!wide) return bricks
  return bricks
    .filter(({ column }) => column % 4 !== 0)
    .map(brick => ({ ...brick, column: brick.column - Math.floor(brick.column / 4) - 1 }))
}

/** Sends a ball back from a brick's left or right side, else up or down, away from it. `across` is `layer.across`. */
export function bounceOff(speed: Point, ball: Actor, brick: Actor, across: number) {
  const [dx, dy] = [(ball.centerX - brick.centerX) / across, ball.centerY - brick.centerY]
  const slope = Math.round((Math.asin(dy / (Math.hypot(dx, dy) || 1)) * 180) / Math.PI)
  const angle = dx < 0 ? 180 - slope : slope
  if ((angle >= -20 && angle < 20) || (angle >= 160 && angle < 200)) speed.x = -speed.x
  else speed.y = angle >= 20 && angle < 160 ? Math.abs(speed.y) : -Math.abs(speed.y)
}

/** Sends a ball up, and to the side on which it hit the paddle: the faster, the further out. `speed` is per second. */
export function sendUp(speed: Point, ball: Actor, paddle: Actor) {
  const aside = ball.centerX - paddle.centerX
  speed.x = aside ? 10 * aside : 2 + 8 * Math.random()
  speed.y = -Math.abs(speed.y)
}
