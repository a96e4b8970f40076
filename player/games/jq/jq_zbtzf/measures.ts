/** The panel, in design pixels: its middle, from the middle line and the top, and its size. */
export const panel = { middle: [-14, 46], width: 520, height: 76 } as const
/** Where the panel shows the character that is there many times, in design pixels from the middle line and the top. */
export const common = [-46, 48] as const
/** Where the panel shows the character to be found, in design pixels from the middle line and the top. */
export const wanted = [158, 48] as const
/** In design pixels: how far from the middle line, and how near to the layer's edges, characters may lie. */
export const area = { aside: 442, top: 90, bottom: 90 } as const
