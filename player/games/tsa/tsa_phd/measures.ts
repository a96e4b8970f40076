/** Size of the net's pictures, in pixels of the art. */
export const FRAME = { width: 421, height: 365 }
/** The square around the hoop in the net's pictures, in pixels of the art. */
export const HOOP = { left: 220, top: 80, size: 120 }
