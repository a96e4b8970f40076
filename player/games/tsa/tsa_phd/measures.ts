/** The net's pictures, and the square around its hoop in them: it catches there and is drawn there. */
export const FRAME = { width: 421, height: 365 }
export const HOOP = { left: 220, top: 80, size: 120 }
