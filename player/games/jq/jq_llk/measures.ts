/** Where the score panel, its numbers and the board stand, in design pixels from the middle line and the top. */
export const corner = [-244, 57] as const
/** Low enough to be clear of the menu's button, which on phones covers the right upper corner. */
export const scores = { level: [-117, 78], rest: [117, 78], time: [253, 78], score: [438, 78] } as const
export const board = { corner: [-252, 150], length: 540, side: 8, kinds: 7, size: 65 } as const
