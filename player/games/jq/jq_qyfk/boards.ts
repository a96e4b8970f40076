type Place = readonly [across: number, down: number]

/** The score panel, in design pixels: its middle, from the middle line and the top, and its size. */
export const panel = { middle: [-48, 740], width: 344, height: 44 } as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-66, 742], score: [160, 742] } as const

/** How far down the board's middle is, in design pixels. The figure and its twin are opposite each other around it. */
export const MIDDLE = 362

/** How large the walls are, in design pixels. */
export const walls = {
  creat2_rect: [420, 300],
  creat3_rectsm: [46, 84],
  creat5_rectside: [150, 330],
  creat5_rectmd: [400, 330],
  creat6_recttop: [46, 60],
  creat6_rectside: [46, 44],
  creat6_rectmd: [400, 300],
  creat7_rectlg: [46, 180],
  creat7_rectsm: [46, 120],
  creat8_rectside: [110, 150],
  creat8_recttop: [46, 60],
  creat8_rectmd: [330, 330],
} as const
export type Wall = keyof typeof walls

export interface Board {
  /** The figure's way leads from the first ring to the second, that of its twin from the second to the first. */
  rings: readonly [Place, Place]
  walls?: { [wall in Wall]?: Place[] }
  /** Walls that shrink and grow again: `to` is how small they get, where 0.5 stands for their full size. */
  pulsing?: { wall: Wall; at: Place; to: Place }[]
}

const across = [
  [-412, 364],
  [412, 364],
] as const
const upwards = [
  [-394, 612],
  [394, 112],
] as const

/** The boards of precision 1 to 4. */
export const boards: Board[] = [
  {
    rings: [
      [-394, 112],
      [394, 612],
    ],
  },
  { rings: across, walls: { creat2_rect: [[0, MIDDLE]] } },
  {
    rings: across,
    walls: {
      creat2_rect: [[0, MIDDLE]],
      creat3_rectsm: [
        [213, 128],
        [-202, 586],
      ],
    },
  },
  {
    rings: across,
    walls: {
      creat2_rect: [[0, MIDDLE]],
      creat3_rectsm: [
        [213, 128],
        [-202, 128],
        [-202, 586],
        [213, 586],
      ],
    },
  },
]

/** The boards of precision 5, of which chance picks one for each round. */
export const hardest: Board[] = [
  {
    rings: upwards,
    walls: {
      creat5_rectside: [
        [-402, 362],
        [402, 362],
      ],
    },
    pulsing: [{ wall: 'creat5_rectmd', at: [0, 362], to: [0.3, 0.5] }],
  },
  {
    rings: across,
    walls: {
      creat6_recttop: [
        [48, 56],
        [-48, 668],
      ],
      creat6_rectside: [
        [99, 128],
        [-99, 596],
      ],
    },
    pulsing: [{ wall: 'creat6_rectmd', at: [0, MIDDLE], to: [0.5, 0.3] }],
  },
  {
    rings: across,
    walls: {
      creat2_rect: [[0, MIDDLE]],
      creat7_rectlg: [
        [-294, 558],
        [294, 164],
      ],
      creat7_rectsm: [
        [-188, 164],
        [188, 558],
      ],
    },
  },
  {
    rings: upwards,
    walls: {
      creat8_rectside: [
        [-394, 426],
        [392, 298],
      ],
    },
    pulsing: [
      { wall: 'creat8_rectmd', at: [0, MIDDLE], to: [0.3, 0.5] },
      { wall: 'creat3_rectsm', at: [-292, 582], to: [0.5, 0.2] },
      { wall: 'creat3_rectsm', at: [292, 142], to: [0.5, 0.2] },
    ],
  },
]
