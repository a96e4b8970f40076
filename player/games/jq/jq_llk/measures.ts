/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-244, 57] as const
/** The panel's numbers are low enough to be clear of the menu's button, in the right upper corner of phones. */
export const scores = { level: [-117, 78], rest: [117, 78], time: [253, 78], score: [438, 78] } as const
/** The board with the fruits, in design pixels from the middle line and the top. */
export const board = { corner: [-252, 150], length: 540, side: 8, kinds: 7, size: 65 } as const
