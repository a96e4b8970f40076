/** Points of the path from one bead to the next when they lie close together. */
export const SPACING = 9
/** Milliseconds in which the chain closes up. */
export const CLOSES = 100

export interface Bead {
  colour: number
  /** How far the bead has come, in points of the path. */
  place: number
  /** The place to which a bead is pulled, and the milliseconds that are left for it. */
  pull?: { to: number; left: number }
}

/** Moves beads for `ms` milliseconds: pulled ones towards `to`, others by a point of the path every `pace` ms. */
export function creep(beads: readonly Bead[], ms: number, pace: number, last: number) {
  for (const bead of beads) {
    if (bead.pull) {
      const { to, left } = bead.pull
      bead.place += ((to - bead.place) * Math.min(ms, left)) / left
      bead.pull.left -= ms
      if (bead.pull.left <= 0) {
        bead.place = to
        bead.pull = undefined
      }
    } else bead.place = Math.min(bead.place + ms / pace, last)
  }
}

/** All beads close up to the last one. */
export function closeUp(beads: readonly Bead[]) {
  const tail = beads.at(-1)
  if (!tail) return
  beads.forEach((bead, k) => {
    const to = Math.max(tail.place + SPACING * (beads.length - 1 - k), 0)
    bead.pull = { to, left: CLOSES }
  })
}

/** All beads in rows of three or more of one colour. */
export function matches<B extends Bead>(beads: readonly B[]) {
  const runs: B[][] = []
  for (const [k, bead] of beads.entries()) {
    if (bead.colour === beads[k - 1]?.colour) runs.at(-1)!.push(bead)
    else runs.push([bead])
  }
  return runs.filter(run => run.length >= 3).flat()
}
