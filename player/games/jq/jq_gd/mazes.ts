import type { Box } from '../../shared/contact.ts'

/** All places in this file are design pixels from the left upper corner of the layer's 4:3 part. */
export interface Block {
  x: number
  y: number
  /** The block slides up and down instead of left and right. */
  upright: boolean
}

interface Level {
  /** Where the way through the maze begins. */
  start: readonly [x: number, y: number]
  /** Whether the way first goes across or down. */
  first: 'x' | 'y'
  /** Where each stretch of the way ends: only the coordinate that changes along it, so x and y by turns. */
  ends: number[]
  star: readonly [x: number, y: number]
  blocks: Block[]
}

export const field: Box = { left: 111, right: 911, top: 118, bottom: 718 }

const level = (
  start: Level['start'],
  star: Level['star'],
  way: string,
  ...blocks: [x: number, y: number, angle: number][]
): Level => {
  const [first, ...ends] = way.split(' ')
  return {
    start,
    star,
    first: first as 'x' | 'y',
    ends: ends.map(Number),
    blocks: blocks.map(([x, y, angle]) => ({ x, y, upright: angle === 90 })),
  }
}

export const levels = [
  level([243, 226], [805, 229], 'y 386 664 568 204 648 761 229 805'),
  level([213, 190], [790, 295], 'x 599 563 262 384 181 648 790 295'),
  level([210, 210], [806, 637], 'y 652 622 308 396 162 806 637'),
  level([800, 222], [208, 646], 'y 584 320 401 666 288 208 646'),
  level([218, 614], [816, 188], 'x 807 331 309 490 221 188 816'),
  level([232, 295], [812, 185], 'x 564 191 681 541 203 668 812 185'),
  level([242, 230], [805, 220], 'x 624 580 385 504 265 668 850 220 805', [325, 504, 90], [624, 520, 0]),
  level([211, 185], [788, 290], 'y 650 786 402 450 262 301 168 788 290', [450, 342, 0], [786, 590, 0]),
  level([210, 212], [808, 637], 'y 288 806 412 218 596 321 498 808 637', [218, 536, 0], [746, 412, 90]),
  level(
    [175, 170],
    [242, 604],
    'y 303 765 363 368 505 821 222 562 168 881 608 689 688 242 604',
    [367, 475, 0],
    [766, 333, 0],
  ),
  level(
    [779, 240],
    [846, 660],
    'y 535 293 333 648 393 721 268 201 629 287 688 138 148 846 660',
    [290, 505, 0],
    [655, 363, 0],
  ),
  level(
    [443, 220],
    [176, 190],
    'y 253 652 552 324 492 241 675 721 148 381 328 591 388 176 190',
    [320, 522, 0],
    [622, 258, 90],
  ),
  level(
    [802, 175],
    [285, 630],
    'y 630 682 450 215 287 743 170 354 230 141 630 285',
    [206, 420, 0],
    [356, 200, 0],
    [683, 600, 0],
    [734, 257, 0],
  ),
  level(
    [242, 175],
    [500, 410],
    'x 453 268 187 475 237 535 466 410 500',
    [200, 420, 0],
    [230, 505, 0],
    [455, 238, 0],
    [470, 485, 0],
  ),
  level(
    [830, 190],
    [360, 335],
    'x 775 510 387 570 283 237 517 370 628 204 701 428 360 335',
    [313, 230, 90],
    [390, 540, 0],
    [504, 340, 0],
    [763, 220, 0],
  ),
  level(
    [220, 655],
    [737, 213],
    'y 395 824 455 328 660 727 600 881 308 379 210 737 213',
    [327, 580, 0],
    [372, 240, 0],
    [737, 630, 0],
    [823, 425, 0],
  ),
  level(
    [778, 660],
    [524, 424],
    'y 570 547 630 461 320 578 434 795 320 881 508 524 424',
    [560, 600, 0],
    [564, 350, 0],
    [790, 350, 0],
    [805, 404, 0],
  ),
  level(
    [190, 645],
    [662, 500],
    'y 590 310 650 561 275 634 335 701 208 483 520 421 148 761 598 662 500',
    [305, 620, 0],
    [495, 490, 0],
    [626, 305, 0],
    [708, 610, 90],
  ),
]

/** The corners of the way, from the start on. */
export function cornersOf({ start, first, ends }: Level) {
  const corners: (readonly [number, number])[] = [start]
  ends.forEach((end, k) => {
    const [x, y] = corners[k]
    const isAcross = (k % 2 === 0) === (first === 'x')
    corners.push(isAcross ? [end, y] : [x, end])
  })
  return corners
}
