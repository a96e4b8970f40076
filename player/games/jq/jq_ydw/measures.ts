/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-497, 137] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-352, 160], right: [-352, 231], wrong: [-352, 303], score: [-352, 375] } as const
/** The middles of the lanes, in design pixels from the middle line. */
export const lanes = [-197, 48, 273] as const
/** The animals at the ends of the lanes. `up` is how far an animal's middle is above the layer's bottom. */
export const animals = [
  { name: 'dog', up: 100, food: ['bone', 'meat', 'milk'] },
  { name: 'monkey', up: 110, food: ['banana', 'maize', 'peach'] },
  { name: 'panda', up: 110, food: ['bamboo'] },
] as const
