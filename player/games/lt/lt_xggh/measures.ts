/** Where the banks are, in design pixels: across from the layer's middle line, down from its top. */

/** The near bank, on all of which the dog can stand. */
export const nearBank = { x: -306, y: 634, width: 110, height: 74 }
/** The dog's middle when a round begins: at the near bank's upper end. */
export const firstPlace = { x: nearBank.x, y: 591.5 }
export const farBank = { x: 319, y: 192.5, width: 132, height: 171 }
/** The lower part of the far bank's picture: the dog can stand only there. */
export const landing = { x: 319.5, y: 235.5, width: 104, height: 46 }
