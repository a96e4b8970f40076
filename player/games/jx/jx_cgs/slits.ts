/** How high the slit is at each precision, in design pixels. */
export const slits = [100, 88, 68, 68, 68]
/** Design pixels by which the wall gets thicker with each precision. */
export const THICKER = 20
