/** In design pixels. Down from its top: the middles of the parts (`tray`) and of the pipe, and where flowers stand. */
export const board = { width: 960, height: 698, tray: 107, pipe: 380, ground: 641 }

/** On a layer this high sharp files aren't scaled. Parts and pipes are measured in their pixels. */
export const ART_HEIGHT = 2160

export const THICKNESS = 54

/** The corners of each part, from the end that the water reaches first. */
export const parts = {
  3: { width: 238, height: 300, line: '27,300 27,150 211,150 211,0' },
  8: { width: 238, height: 236, line: '27,0 27,209 211,209 211,0' },
  9: { width: 238, height: 170, line: '27,170 27,27 211,27 211,170' },
  10: { width: 330, height: 250, line: '27,250 27,27 303,27 303,250' },
  11: { width: 260, height: 290, line: '260,27 27,27 27,263 260,263' },
  12: { width: 228, height: 238, line: '228,27 27,27 27,211 228,211' },
  13: { width: 300, height: 236, line: '27,236 27,27 300,27' },
  14: { width: 300, height: 236, line: '27,0 27,209 300,209' },
}

export interface Pipe {
  size: { width: number; height: number }
  part: keyof typeof parts
  /** Where the part's top left corner belongs. */
  gap: { x: number; y: number }
  /** It lies (0) or stands (1). `x` and `y` are its picture's top left corner. */
  valve: { kind: 0 | 1; x: number; y: number }
  outlet: { x: number; y: number }
  /** The pipe's corners from the valve to the gap. */
  before: string
  /** The pipe's corners from the gap to the outlet. */
  after: string
}

export const pipes: Pipe[] = [
  {
    size: { width: 1484, height: 420 },
    part: 12,
    gap: { x: -224, y: 92 },
    valve: { kind: 1, x: 665, y: -333 },
    outlet: { x: 1457, y: 417 },
    before: '720,0 720,119',
    after: '1457,303 1457,420',
  },
  {
    size: { width: 1774, height: 656 },
    part: 10,
    gap: { x: 1074, y: 0 },
    valve: { kind: 1, x: -28, y: -97 },
    outlet: { x: 1747, y: 653 },
    before: '27,0 27,450 1101,450',
    after: '1377,450 1747,450 1747,656',
  },
  {
    size: { width: 1781, height: 568 },
    part: 3,
    gap: { x: 329, y: 108 },
    valve: { kind: 1, x: -28, y: 0 },
    outlet: { x: 1754, y: 238 },
    before: '27,0 27,541 356,541',
    after: '540,27 900,27 900,400 1300,400 1300,27 1754,27 1754,241',
  },
  {
    size: { width: 1975, height: 800 },
    part: 14,
    gap: { x: 0, y: 564 },
    valve: { kind: 0, x: -26, y: -28 },
    outlet: { x: 1948, y: 469 },
    before: '0,27 900,27 900,330 27,330',
    after: '1400,773 1400,200 1948,200 1948,472',
  },
  {
    size: { width: 1705, height: 918 },
    part: 9,
    gap: { x: 417, y: 590 },
    valve: { kind: 0, x: -333, y: 747 },
    outlet: { x: 1678, y: 469 },
    before: '0,802 444,802',
    after: '628,891 1200,891 1200,27 1678,27 1678,472',
  },
  {
    size: { width: 1988, height: 472 },
    part: 8,
    gap: { x: 512, y: 236 },
    valve: { kind: 1, x: -27, y: -97 },
    outlet: { x: 1961, y: 468 },
    before: '27,0 27,445 283,445 283,27 539,27',
    after: '723,27 1300,27 1300,300 1961,300 1961,472',
  },
  {
    size: { width: 2061, height: 472 },
    part: 13,
    gap: { x: 184, y: 0 },
    valve: { kind: 1, x: -28, y: -97 },
    outlet: { x: 2034, y: 469 },
    before: '27,0 27,445 211,445',
    after: '1000,27 1000,445 1500,445 1500,27 2034,27 2034,472',
  },
  {
    size: { width: 1721, height: 657 },
    part: 11,
    gap: { x: 380, y: 236 },
    valve: { kind: 0, x: -333, y: -28 },
    outlet: { x: 1694, y: 654 },
    before: '0,27 1200,27 1200,263',
    after: '1694,499 1694,657',
  },
  {
    size: { width: 1594, height: 512 },
    part: 12,
    gap: { x: -224, y: 184 },
    valve: { kind: 0, x: -333, y: -28 },
    outlet: { x: 1567, y: 509 },
    before: '0,27 1000,27 1000,211',
    after: '1567,395 1567,512',
  },
  {
    size: { width: 1706, height: 512 },
    part: 9,
    gap: { x: 1076, y: 0 },
    valve: { kind: 1, x: -28, y: -97 },
    outlet: { x: 1679, y: 509 },
    before: '27,0 27,395 1103,395',
    after: '1287,395 1679,395 1679,512',
  },
]
