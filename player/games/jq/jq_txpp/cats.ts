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
/** How many frames show a cat at rest. */
export const idle = 9
/** How many frames show a cat's smile. They come after those at rest. */
export const smile = 6
