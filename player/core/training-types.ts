interface TrainingType {
  /** Its games lie in the folder of this name, and their ids begin with it. */
  family: string
  /** Each eye sees its own part, through glasses or on a display that does without them. */
  binocular?: true
  /** The pattern beneath the games: the same for both eyes, or one that shows each eye something else. */
  pattern?: 'whole' | 'split'
  /** The clinic's switch for a choice in the menu: to hide the pattern, or which way the eyes turn. */
  choice?: 'tsa_pattern_switch' | 'rh_switch'
  /** Colour of the page behind the games, if it isn't black. A game's `info.ts` may have another. */
  ground?: string
  /** The panel after a lost round is green, else dark. A game's `info.ts` may have the other colour. */
  green?: true
  /** On screens squarer than 4:3 the type's games are stretched in height, so that nothing is cut off at the sides. */
  fills?: true
}

/** By the numbers that clinics prescribe. `tsc` says where a new type still lacks a name. */
export const trainingTypes = {
  // Fine stimulation
  1: { family: 'jx', pattern: 'whole', green: true },
  // Visual skills
  2: { family: 'jq', fills: true },
  // Simultaneous vision A and B
  3: { family: 'tsa', binocular: true, pattern: 'split', choice: 'tsa_pattern_switch', ground: '#ff00ff', green: true },
  4: { family: 'tsb', binocular: true },
  // Fusion
  5: { family: 'rh', binocular: true, choice: 'rh_switch', ground: '#ff00ff', green: true },
  // Stereo vision
  6: { family: 'lt', binocular: true },
  7: { family: 'gabor' },
  // Contrast sensitivity
  8: { family: 'db', pattern: 'whole', green: true },
  // Information extraction
  9: { family: 'zs', pattern: 'whole', green: true },
} satisfies Record<number, TrainingType>

/** Seconds that each half of a session lasts, unless the host says otherwise. */
export const HALF = 900

export type TrainingNumber = keyof typeof trainingTypes

/** The row of a training type; an empty one for a number that isn't in the table. */
export const trainingType = (number: number | string): Partial<TrainingType> =>
  (trainingTypes as Record<number | string, TrainingType>)[number] ?? {}
