import type { Eye } from './actor.ts'

/** Pure colours: through red/blue glasses only one eye can tell each of them from the ground. */
export const eyeRed = '#ff0000'
export const eyeBlue = '#0000ff'
/** Like `eyeBlue` through the glasses, since no lens lets green through, but brighter on the screen. */
export const eyeCyan = '#00ffff'

/** The left eye has the blue lens, the right eye the red one. On black an eye sees what shines in its lens's colour. */
export const onBlack: Record<Eye, string> = { left: eyeBlue, right: eyeRed }

/** On magenta or white an eye sees what lacks its lens's colour, as something dark. */
export const onMagenta: Record<Eye, string> = { left: eyeRed, right: eyeBlue }

/** Like `onMagenta`, on a ground of #660066. */
export const onDarkMagenta: Record<Eye, string> = { left: '#660000', right: '#000066' }
