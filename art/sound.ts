/** Instruments of the synthesiser. With "wind" a note is the pitch of the noise. */
export type Instrument = 'bell' | 'marimba' | 'pluck' | 'flute' | 'horn' | 'bass' | 'drum' | 'wind' | 'buzz'

export interface Voice {
  instrument: Instrument
  /**
   * Notes one after the other: "C5 E5 G5:2" holds the last for two beats, "-" is a rest, "C5+E5" sound together,
   * "C4>C6" slides.
   */
  notes: string
  /** Seconds that a beat lasts. */
  beat: number
  /** Seconds after which the voice begins. */
  at: number
  volume: number
}

export interface Sound {
  kind: 'sound'
  voices: Voice[]
  /** Semitones by which the whole sound is raised. */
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

/** Ready-made sounds. Each takes semitones, so that games, or several hits in a row, sound different: `right(4)`. */
const ready =
  (...voices: Voice[]) =>
  (pitch = 0) =>
    sound(voices, pitch)

/** Sounds for right and wrong answers. */
export const right = ready(
  voice('marimba', 'G5 C6:3', { beat: 0.08 }),
  voice('bell', '- C6:4', { beat: 0.08, volume: 0.4 }),
)
export const wrong = ready(
  voice('marimba', 'E4 C4:3', { beat: 0.12 }),
  voice('bass', 'E3 C3:2', { beat: 0.12, volume: 0.5 }),
)

/** Sounds for touching, moving and picking up. */
export const click = ready(voice('marimba', 'C6:0.6'))
export const pop = ready(voice('drum', 'C5>C6:0.7', { beat: 0.1 }), voice('wind', 'C7:0.2', { volume: 0.2 }))
export const coin = ready(voice('bell', 'B5 E6:4', { beat: 0.07 }))
export const sparkle = ready(voice('bell', 'C6 E6 G6 B6 D7 G7:3', { beat: 0.05, volume: 0.8 }))

/** Sounds of things that jump, fall and collide. */
export const bounce = ready(voice('drum', 'G4>C4:1', { beat: 0.12 }), voice('marimba', 'C5', { volume: 0.4 }))
export const drop = ready(voice('flute', 'C6>C4:3', { beat: 0.12 }), voice('drum', '-:3 C3>C2:1.5', { beat: 0.12 }))
export const hit = ready(voice('drum', 'E4>E2:1.5'), voice('wind', 'G5:0.4', { volume: 0.6 }))
