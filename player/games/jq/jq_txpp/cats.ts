/** What the cats wear, by which their shadows differ. */
export const cats = [
  'crown',
  'top-hat',
  'graduation-cap',
  'womans-hat',
  'tulip',
  'mushroom',
  'red-heart',
  'pineapple',
  'umbrella',
  'cactus',
  'wrapped-gift',
  'carrot',
  'trophy',
  'teapot',
  'butterfly',
]
/** Frames of a cat at rest, then of its smile. */
export const idle = 9
export const smile = 6
