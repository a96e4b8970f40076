/** In design pixels: across from the layer's middle line, down from its top. */
export const sizes = {
  panel: { x: -21, y: 387, width: 651, height: 746 },
  score: { x: -2, top: 18 },
  /** Apples fly between its sides. */
  box: { left: -290, top: 66, width: 578 },
  /** `height` is that of all rows. An apple that comes to rest beneath them may lose the round. */
  rows: { count: 11, top: 71, height: 560 },
  /** The next apple's middle. */
  muzzle: { x: -1, y: 706 },
  apple: 55,
  launcher: { width: 65, height: 95, y: 696 },
  base: { left: -53, width: 247, height: 51 },
  /** The dots that show a shot's way: how large, and how far apart. The first is `from` + `apart` from the muzzle. */
  dots: { size: 16, apart: 28, from: 57.5 },
}
