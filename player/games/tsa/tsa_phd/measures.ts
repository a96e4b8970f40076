/** Size of the net's pictures, and the square around the hoop in them, in pixels of the art. */
export const FRAME = { width: 421, height: 365 }
export const HOOP = { left: 220, top: 80, size: 120 }
