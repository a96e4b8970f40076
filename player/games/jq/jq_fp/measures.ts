/** The left upper corner of the scores' words, in design pixels from the middle line and the top. */
export const title = [-292, 37] as const
/** Where the scores stand, in design pixels from the middle line and the top. */
export const scores = { level: [-180, 52], score: [33, 52] } as const
/** The time bar, in design pixels from the middle line and the top. */
export const timeBar = { corner: [-212, 725], width: 424, height: 24 } as const
/** The first card's left upper corner, from the middle line and the top, and the way from one card to the next. */
export const cards = { corner: [-472, 110], across: 124, down: 150 } as const
/** The picture beside the cards, in design pixels from the middle line and the top. */
export const view = { corner: [149, 103], width: 320, height: 592 } as const
/** The part of the picture beside the cards in which clouds pass. */
export const air = { corner: [150, 100], width: 318, height: 300 } as const
