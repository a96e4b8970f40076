import { LMV } from '../../core/lmv.ts'
import type { Eye, Pose } from '../../stage/actor.ts'
import { onMagenta } from '../../stage/glasses.ts'

/** Over the pattern both eyes see everything. Once the patient has hidden it, each thing is for one eye. */
export const parted = () => LMV.game_color_mode === 1

/** Through glasses a thing's colour says whose it is. Where each eye has a half of the layer, colours are free. */
export const partedByColour = () => parted() && !LMV.game!.halves

/** How a thing for this eye stands. By colour, it leaves no gap in what the other eye sees beneath it. */
export const seenBy = (eye: Eye): Pose => (parted() ? { eye, blend: partedByColour() ? 'darken' : undefined } : {})

/** Over the pattern these only tell whose a thing is without it. */
export const overPattern: Record<Eye, string> = { left: '#ffff33', right: '#00ae00' }

/**
 * Set these colours off from light and dark patterns, for either eye. Around yellow it's blue, which is dark through the red
 * lens, where yellow is light, and light through the blue one, where yellow is dark.
 */
const rims = { left: ['#2038ff'], right: ['#ffffff'] }

/** How things are drawn or written that are for this eye without the pattern. */
export const lookFor = (eye: Eye) =>
  parted() ? { colour: onMagenta[eye], eye } : { colour: overPattern[eye], rim: rims[eye] }
