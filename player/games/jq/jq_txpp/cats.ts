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
/** How many frames show a cat at rest, and how many its smile after them. */
export const idle = 9
export const smile = 6
