/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-212, 37] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-112, 52], right: [88, 53], wrong: [258, 53], score: [438, 52] } as const

/** `at` is the left upper corner of a key's picture, in design pixels from that of the layer's 4:3 part. */
export const keys = [
  { at: [319, 522], colour: '#760312', animal: 'cat-face', note: 'C5' },
  { at: [371, 519], colour: '#0000ff', animal: 'dog-face', note: 'D5' },
  { at: [424, 514], colour: '#cccc00', animal: 'rabbit-face', note: 'E5' },
  { at: [474, 511], colour: '#006600', animal: 'frog', note: 'F5' },
  { at: [522, 509], colour: '#3366ff', animal: 'pig-face', note: 'G5' },
  { at: [575, 506], colour: '#cc3300', animal: 'bear', note: 'A5' },
  { at: [622, 503], colour: '#660066', animal: 'chicken', note: 'B5' },
] as const

/** The keys' edges at the height `middle`. They slant: two pixels further down they lie one further to the left. */
export const edges = [390, 430, 485, 540, 585, 630, 685, 730]
export const middle = 567
export const foot = 690

/** At these heights a press between a key's edges counts even if it's beside the key's face. */
export const band = { top: 544, bottom: 590 }

export const edgeAt = (edge: number, down: number) => edges[edge] - (down - middle) / 2
