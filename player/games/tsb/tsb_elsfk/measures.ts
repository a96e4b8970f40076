/** On the panel beside the well, in design pixels from the middle line and from the top: rules and drawing both go by it. */
export const next = { across: 290, down: 334 }
export const rows = { level: 90, score: 180 }
/** Where the numbers end. Each has a background of its own. */
export const numberEnd = { glasses: 347, halves: 326 }
