/** Where the banks are, in design pixels: across from the layer's middle line, down from its top. */

/** The dog can stand on all of the near bank, and on the lower part of the far one's picture. */
export const nearBank = { x: -306, y: 634, width: 110, height: 74 }
/** The dog's middle when a round begins: at the near bank's upper end. */
export const firstPlace = { x: nearBank.x, y: 591.5 }
export const farBank = { x: 319, y: 192.5, width: 132, height: 171 }
export const landing = { x: 319.5, y: 235.5, width: 104, height: 46 }
