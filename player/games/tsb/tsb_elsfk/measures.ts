/** On the panel beside the well, in design pixels from the middle line and the top. */
export const next = { across: 290, down: 334 }
export const rows = { level: 90, score: 180 }
/** Where the numbers end, on the backgrounds for glasses and for halves. */
export const numberEnd = { glasses: 347, halves: 326 }
