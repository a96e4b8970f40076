/** A disc in a stack that zooms without end. The stack is in drawing order: the last disc lies on top. */
interface ZoomingDisc {
  diameter: number
}

export const diameters = (discs: ZoomingDisc[]) => discs.map(disc => disc.diameter)

/** The disc starts anew on top of all others. */
export function toTop<Disc extends ZoomingDisc>(discs: Disc[], disc: Disc, diameter: number) {
  discs.splice(discs.indexOf(disc), 1)
  discs.push(Object.assign(disc, { diameter }))
}

/** The disc starts anew behind all others. */
export function toBottom<Disc extends ZoomingDisc>(discs: Disc[], disc: Disc, diameter: number) {
  discs.splice(discs.indexOf(disc), 1)
  discs.unshift(Object.assign(disc, { diameter }))
}

/** Once `enough` discs have grown to `full`, one starts anew inside the smallest disc, `ring` pixels from its rim. */
export function renewGrown<Disc extends ZoomingDisc>(discs: Disc[], full: number, ring: number, enough: number) {
  const grown = discs.filter(disc => disc.diameter >= full)
  if (grown.length < enough) return
  toTop(discs, grown[0], Math.min(full, ...diameters(discs)) - 2 * ring)
}
