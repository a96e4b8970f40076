/** Where the fox's eyes and mouth are, from the middle of its picture, in design pixels: they are drawn apart. */
export const fox = {
  width: 190,
  height: 190,
  eyes: { x: 24, y: -38 },
  mouth: { x: 22, y: -8 },
}
