/** Where the banks are, for rules and drawings: design pixels, from the middle of the screen across and from its top down. */

/** The dog can stand on all of the near bank, and on the lower part of the far one's picture. */
export const nearBank = { x: -306, y: 634, width: 110, height: 74 }
/** A round begins with the dog's middle at its upper end. */
export const firstPlace = { x: nearBank.x, y: 591.5 }
export const farBank = { x: 319, y: 192.5, width: 132, height: 171 }
export const landing = { x: 319.5, y: 235.5, width: 104, height: 46 }
