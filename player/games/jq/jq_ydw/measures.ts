/** Where the score panel and its numbers stand, in design pixels. */
export const corner = [-497, 137] as const
export const scores = { level: [-352, 160], right: [-352, 231], wrong: [-352, 303], score: [-352, 375] } as const
/** The middles of the lanes, and of the animals at their ends, these counted from the bottom. */
export const lanes = [-197, 48, 273] as const
export const animals = [
  { name: 'dog', up: 100, food: ['bone', 'meat', 'milk'] },
  { name: 'monkey', up: 110, food: ['banana', 'maize', 'peach'] },
  { name: 'panda', up: 110, food: ['bamboo'] },
] as const
