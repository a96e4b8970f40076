/** How high the slit is at each precision, in design pixels. */
export const slits = [100, 88, 68, 68, 68]
/** With each precision the wall is so much thicker. */
export const THICKER = 20
