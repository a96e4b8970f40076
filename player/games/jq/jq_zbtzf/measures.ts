/** The panel that shows both characters, in design pixels. */
export const panel = { middle: [-14, 46], width: 520, height: 76 } as const
export const common = [-46, 48] as const
export const wanted = [158, 48] as const
/** The middles of the characters lie in here; its lower edge is counted from the layer's. */
export const area = { aside: 442, top: 90, bottom: 90 } as const
