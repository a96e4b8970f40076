/** How far down the panel each number begins, as a share of the panel's height. */
export const panelLines = { level: 13 / 211, lives: 68 / 211, rest: 123 / 211, score: 178 / 211 }
