/** In design pixels: the first card's left upper corner, from the middle line and the top, and the way to the next. */
export const cards = { corner: [-340, 175], across: 157, down: 132 } as const
/** Left upper corner of the place for the wanted food, in design pixels from the middle line and the top. */
export const wanted = [383, 138] as const
/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [353, 278] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [463, 297], score: [463, 390] } as const
/** Left upper corner of the clock, in design pixels from the middle line and the top. */
export const clock = [-510, 113] as const
/** The middle of the number on the clock, in design pixels from the middle line and the top. */
export const seconds = [-450, 175] as const
/** Left upper corner of the dog's picture, in design pixels from the middle line and the top. */
export const dog = [348, 670] as const
