/** Where the score panel stands and its numbers, and the board's left upper corner, in design pixels: rules and drawings both go by it. */
export const corner = [-244, 33] as const
export const scores = { level: [-117, 54], rest: [117, 54], time: [253, 54], score: [438, 54] } as const
export const board = { corner: [-252, 150], length: 540, side: 8 } as const
