interface TrainingType {
  /** Its games lie in the folder of this name, and their ids begin with it. */
  family: string
  /** Each eye sees its own part, through glasses or on a display that does without them. */
  binocular?: true
  /** What runs beneath the games: a pattern for the eye that trains, or one with a part for each eye. */
  pattern?: 'whole' | 'split'
  /** By this switch the clinic lets the patient choose how it's shown. */
  choice?: 'tsa_pattern_switch' | 'rh_switch'
  /** The page behind the games, where it isn't black. */
  ground?: string
  /** The grade-down panel has a green box; else a dark one. */
  green?: true
  /** Its games fill 4:3: a squarer screen stretches them a little, as a phone does, and nothing is cut off. */
  fills?: true
}

/** By the numbers that clinics prescribe. Their names stand where they're shown: `tsc` says where one is missing. */
export const trainingTypes = {
  1: { family: 'jx', pattern: 'whole', green: true },
  2: { family: 'jq', fills: true },
  3: { family: 'tsa', binocular: true, pattern: 'split', choice: 'tsa_pattern_switch', ground: '#ff00ff', green: true },
  4: { family: 'tsb', binocular: true },
  5: { family: 'rh', binocular: true, choice: 'rh_switch', ground: '#ff00ff', green: true },
  6: { family: 'lt', binocular: true },
  7: { family: 'gabor' },
  8: { family: 'db', pattern: 'whole', green: true },
  9: { family: 'zs', pattern: 'whole', green: true },
} satisfies Record<number, TrainingType>

/** Seconds of a half, whichever type it trains. */
export const HALF = 900

export type TrainingNumber = keyof typeof trainingTypes

/** A number that isn't in the table has nothing of all that. */
export const trainingType = (number: number | string): Partial<TrainingType> =>
  (trainingTypes as Record<number | string, TrainingType>)[number] ?? {}
