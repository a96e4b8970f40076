/** Instruments of the synthesiser. With "wind" a note is the pitch of the noise. */
export type Instrument = 'bell' | 'marimba' | 'pluck' | 'flute' | 'horn' | 'bass' | 'drum' | 'wind' | 'buzz'

export interface Voice {
  instrument: Instrument
  /**
   * Notes one after the other: "C5 E5 G5:2" holds the last for two beats, "-" is a rest, "C5+E5" sound together,
   * "C4>C6" slides.
   */
  notes: string
  /** Seconds of a beat, and when the voice begins. */
  beat: number
  at: number
  volume: number
}

export interface Sound {
  kind: 'sound'
  voices: Voice[]
  /** Semitones by which all of it is moved. */
  pitch: number
}

/** English words, read out by a voice. */
export interface Speech {
  kind: 'speech'
  words: string
}

export const speech = (words: string): Speech => ({ kind: 'speech', words })

const note = '[A-G][#b]?\\d'
const word = new RegExp(`^(-|${note}(\\+${note})*|${note}>${note})(:\\d*\\.?\\d+)?$`)

export function voice(
  instrument: Instrument,
  notes: string,
  { beat = 0.1, at = 0, volume = 1 }: Partial<Voice> = {},
): Voice {
  const wrong = notes.split(' ').find(part => !word.test(part))
  if (wrong !== undefined) throw new Error(`"${wrong}" is no note`)
  return { instrument, notes, beat, at, volume }
}

export const sound = (voices: Voice[], pitch = 0): Sound => ({ kind: 'sound', voices, pitch })

/** Ready-made sounds. Each takes semitones, so that games, or the hits of a run, differ: `right(4)`. */
const ready =
  (...voices: Voice[]) =>
  (pitch = 0) =>
    sound(voices, pitch)

/** The answers to what the patient does. */
export const right = ready(
  voice('marimba', 'G5 C6:3', { beat: 0.08 }),
  voice('bell', '- C6:4', { beat: 0.08, volume: 0.4 }),
)
export const wrong = ready(
  voice('marimba', 'E4 C4:3', { beat: 0.12 }),
  voice('bass', 'E3 C3:2', { beat: 0.12, volume: 0.5 }),
)
export const win = ready(
  voice('marimba', 'C5 E5 G5 C6:2 G5 C6:4', { beat: 0.11 }),
  voice('horn', '-:3 C4+E4+G4:2 - C4+E4+G4:4', { beat: 0.11, volume: 0.35 }),
  voice('bell', '-:6 C6+E6:5', { beat: 0.11, volume: 0.4 }),
)
export const lose = ready(
  voice('flute', 'G4:2 E4:2 C4:4', { beat: 0.12 }),
  voice('pluck', 'G3:2 E3:2 C3:4', { beat: 0.12, volume: 0.6 }),
)

/** Touching, moving, picking up. */
export const click = ready(voice('marimba', 'C6:0.6'))
export const pop = ready(voice('drum', 'C5>C6:0.7', { beat: 0.1 }), voice('wind', 'C7:0.2', { volume: 0.2 }))
export const whoosh = ready(voice('wind', 'C4>C6:1.5 C6>G4:2', { beat: 0.1 }))
export const slide = ready(voice('flute', 'C4>C5:2', { beat: 0.12 }))
export const coin = ready(voice('bell', 'B5 E6:4', { beat: 0.07 }))
export const sparkle = ready(voice('bell', 'C6 E6 G6 B6 D7 G7:3', { beat: 0.05, volume: 0.8 }))
export const bite = ready(
  voice('wind', 'C6:0.3 - G5:0.4', { beat: 0.08 }),
  voice('drum', 'G4>C4:0.5 - E4>A3:0.6', { beat: 0.08, volume: 0.6 }),
)

/** Moving things. */
export const jump = ready(
  voice('pluck', 'C4>A4:1.2', { beat: 0.12 }),
  voice('flute', 'C5>A5:1', { beat: 0.12, volume: 0.3 }),
)
export const bounce = ready(voice('drum', 'G4>C4:1', { beat: 0.12 }), voice('marimba', 'C5', { volume: 0.4 }))
export const drop = ready(voice('flute', 'C6>C4:3', { beat: 0.12 }), voice('drum', '-:3 C3>C2:1.5', { beat: 0.12 }))
export const boom = ready(voice('drum', 'C3>C1:4', { beat: 0.1 }), voice('wind', 'C5>C3:5', { beat: 0.1, volume: 0.8 }))
export const shot = ready(
  voice('buzz', 'C6>C4:1', { beat: 0.12, volume: 0.5 }),
  voice('wind', 'C6>C4:1', { beat: 0.12 }),
)
export const hit = ready(voice('drum', 'E4>E2:1.5'), voice('wind', 'G5:0.4', { volume: 0.6 }))
export const splash = ready(
  voice('wind', 'C5>C7:1 C7>C6:3', { beat: 0.09 }),
  voice('drum', 'C4>C5:0.6 - E4>E5:0.6 G4>G5:0.6', { beat: 0.08, volume: 0.5 }),
)
export const flap = ready(voice('wind', 'G3>C5:0.6 C4>G3:0.8', { beat: 0.09 }))

/** Telling that something begins or ends. */
export const tick = ready(voice('marimba', 'A5:0.5', { volume: 0.8 }))
export const start = ready(voice('marimba', 'C5 - C5 - G5:4', { beat: 0.13 }))
export const alarm = ready(voice('bell', 'A5 E5 A5 E5:2', { beat: 0.12 }))
export const squeak = ready(voice('flute', 'E6>A6:0.8 A6>E6:0.9', { beat: 0.08 }))
