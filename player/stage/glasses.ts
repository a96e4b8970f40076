import type { Eye } from './actor.ts'

/** Pure colours: through red/blue glasses only one eye can tell each of them from the ground. */
export const eyeRed = '#ff0000'
export const eyeBlue = '#0000ff'
/** As good as blue, and brighter: no lens lets green through. */
export const eyeCyan = '#00ffff'

/** The blue lens is before the left eye, the red one before the right. On black an eye sees what shines in its lens's colour. */
export const onBlack: Record<Eye, string> = { left: eyeBlue, right: eyeRed }

/** On magenta or white an eye sees what lacks its lens's colour, as something dark. */
export const onMagenta: Record<Eye, string> = { left: eyeRed, right: eyeBlue }

/** Like `onMagenta`, on a ground of #660066. */
export const onDarkMagenta: Record<Eye, string> = { left: '#660000', right: '#000066' }
