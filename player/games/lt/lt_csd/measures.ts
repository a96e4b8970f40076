/** Where things are on the machine's picture, in its own pixels: rules and drawing both go by them. */
export const machine = {
  width: 1400,
  height: 640,
  wheels: { x: [545, 935, 1324], y: 285 },
  light: { x: 254, y: 106 },
  belt: { x: 310, y: 80 },
}
