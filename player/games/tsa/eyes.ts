import { LMV } from '../../core/lmv.ts'
import type { Eye, Pose } from '../../stage/actor.ts'
import { onMagenta } from '../../stage/glasses.ts'

/** Whether the patient has hidden the pattern. Only then are there things for one eye alone. */
export const parted = () => LMV.game_color_mode === 1

/** Whether a thing's colour decides which eye sees it. If each eye has a half of the screen, colours are free. */
export const partedByColour = () => parted() && !LMV.game!.halves

/** For things that only this eye sees once the pattern is hidden. `darken` leaves no gap in what the other eye sees. */
export const seenBy = (eye: Eye): Pose => (parted() ? { eye, blend: partedByColour() ? 'darken' : undefined } : {})

/** Colours for the left and the right eye's things while the pattern shows, when the other eye sees them, too. */
export const overPattern: Record<Eye, string> = { left: '#ffff33', right: '#00ae00' }

/**
 * Rims that set the colours of `overPattern` off from light and dark patterns, through either lens. Yellow has a blue
 * rim: through the red lens yellow is light and blue is dark, through the blue lens it's the other way round.
 */
const rims = { left: ['#2038ff'], right: ['#ffffff'] }

/** How to draw or write a thing that only this eye sees once the pattern is hidden. */
export const lookFor = (eye: Eye) =>
  parted() ? { colour: onMagenta[eye], eye } : { colour: overPattern[eye], rim: rims[eye] }
