/** Where things are on the machine's picture, in its own pixels: rules and drawing both go by them. */
export const machine = {
  width: 1400,
  height: 640,
  wheels: { x: [545, 935, 1324], y: 285 },
  light: { x: 254, y: 106 },
  belt: { x: 310, y: 80 },
}

/** The same for the crate's picture: how far below its upper edge the planks begin. */
export const crate = { width: 280, height: 220, planks: 22 }
