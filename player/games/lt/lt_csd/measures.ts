/** The machine's picture, in its own pixels: its size, and where its parts have their top left corners. */
export const machine = {
  width: 1400,
  height: 640,
  wheels: { x: [545, 935, 1324], y: 285 },
  light: { x: 254, y: 106 },
  belt: { x: 310, y: 80 },
}

/** The crate's picture, in its own pixels. The planks begin `planks` below its upper edge. */
export const crate = { width: 280, height: 220, planks: 22 }
