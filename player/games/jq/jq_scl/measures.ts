/** In design pixels from the middle line and the top. */
export const cards = { corner: [-340, 175], across: 157, down: 132 } as const
export const wanted = [383, 138] as const
export const corner = [353, 278] as const
export const scores = { level: [463, 297], score: [463, 390] } as const
export const clock = [-510, 113] as const
export const seconds = [-450, 175] as const
export const dog = [348, 670] as const
