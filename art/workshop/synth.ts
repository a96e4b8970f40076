import { createMp3Encoder } from 'wasm-media-encoders'
import type { Instrument, Sound, Voice } from '../sound.ts'

const rate = 44_100

interface Timbre {
  /** Pitch as a multiple of the note's, loudness, and seconds to almost die away; "held" lasts as long as the note. */
  partials: [ratio: number, volume: number, fade: number | 'held'][]
  attack: number
  /** A trembling of the pitch, in semitones. */
  vibrato?: number
  /** Noise around the pitch in place of tones. */
  noise?: boolean
}

const timbres: Record<Instrument, Timbre> = {
  bell: {
    partials: [
      [1, 1, 1.4],
      [2, 0.35, 0.9],
      [3.01, 0.2, 0.5],
      [5.4, 0.1, 0.25],
    ],
    attack: 0.002,
  },
  marimba: {
    partials: [
      [1, 1, 0.5],
      [4, 0.25, 0.12],
      [9.2, 0.08, 0.05],
    ],
    attack: 0.002,
  },
  pluck: {
    partials: [
      [1, 1, 0.7],
      [2, 0.5, 0.45],
      [3, 0.3, 0.3],
      [4, 0.15, 0.2],
      [5, 0.1, 0.15],
    ],
    attack: 0.003,
  },
  flute: {
    partials: [
      [1, 1, 'held'],
      [2, 0.2, 'held'],
      [3, 0.08, 'held'],
    ],
    attack: 0.03,
    vibrato: 0.12,
  },
  horn: {
    partials: [
      [1, 1, 'held'],
      [2, 0.6, 'held'],
      [3, 0.4, 'held'],
      [4, 0.2, 'held'],
      [5, 0.1, 'held'],
    ],
    attack: 0.03,
  },
  bass: {
    partials: [
      [1, 1, 0.6],
      [2, 0.4, 0.4],
      [3, 0.1, 0.2],
    ],
    attack: 0.005,
  },
  drum: { partials: [[1, 1, 0.3]], attack: 0.002 },
  buzz: {
    partials: [
      [1, 1, 'held'],
      [3, 0.33, 'held'],
      [5, 0.2, 'held'],
      [7, 0.14, 'held'],
    ],
    attack: 0.003,
  },
  wind: { partials: [[1, 1, 'held']], attack: 0.02, noise: true },
}

const steps = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 }

/** "A4" is 440 Hz; "C#5" and "Eb4" work too. */
function frequency(note: string, pitch: number) {
  const sign = note.includes('#') ? 1 : note.includes('b') ? -1 : 0
  const step = steps[note[0] as keyof typeof steps] + sign
  return 440 * 2 ** ((step - 9 + (Number(note.at(-1)) - 4) * 12 + pitch) / 12)
}

function play(samples: Float32Array, { instrument, notes, beat, at, volume }: Voice, pitch: number) {
  let time = at
  for (const word of notes.split(' ')) {
    const [tones, beats = '1'] = word.split(':')
    const length = Number(beats) * beat
    if (tones !== '-') {
      for (const tone of tones.split('+')) {
        const [from, to = from] = tone.split('>').map(note => frequency(note, pitch))
        addTone(samples, timbres[instrument], { from, to, time, length, volume })
      }
    }
    time += length
  }
}

interface Tone {
  from: number
  to: number
  time: number
  length: number
  volume: number
}

function addTone(samples: Float32Array, timbre: Timbre, { from, to, time, length, volume }: Tone) {
  const start = Math.round(time * rate)
  for (const [ratio, loudness, fade] of timbre.partials) {
    const lasts = fade === 'held' ? length + 0.08 : Math.max(fade, length)
    const count = Math.min(Math.round(lasts * rate), samples.length - start)
    const band = timbre.noise && noiseBand()
    let phase = 0
    for (let k = 0; k < count; k++) {
      const t = k / rate
      const bend = timbre.vibrato ? 2 ** ((timbre.vibrato * Math.sin(t * 36)) / 12) : 1
      const hertz = from * (to / from) ** Math.min(1, t / length) * ratio * bend
      phase += (2 * Math.PI * hertz) / rate
      const swell = Math.min(1, t / timbre.attack)
      const wane = fade === 'held' ? Math.min(1, (lasts - t) / 0.08) : Math.exp((-5 * t) / fade)
      const wave = band ? band(hertz) : Math.sin(phase)
      samples[start + k] += wave * swell * wane * loudness * volume
    }
  }
}

/** White noise through a resonant filter; always the same, so that a sound is the same each time it's made. */
function noiseBand() {
  let seed = 1
  let low = 0
  let band = 0
  return (hertz: number) => {
    seed = (seed * 48_271) % 2_147_483_647
    const f = 2 * Math.sin((Math.PI * Math.min(hertz, rate / 7)) / rate)
    low += f * band
    band += f * (seed / 1_073_741_823 - 1 - low - 0.5 * band)
    return band
  }
}

/** Adds the echo of a small room, so that nothing sounds dry. */
function addRoom(samples: Float32Array) {
  for (const [delay, volume] of [
    [0.029, 0.18],
    [0.043, 0.14],
    [0.067, 0.1],
  ]) {
    const lag = Math.round(delay * rate)
    for (let k = lag; k < samples.length; k++) samples[k] += samples[k - lag] * volume
  }
}

const lengthOf = ({ notes, beat, at }: Voice) =>
  at + beat * notes.split(' ').reduce((sum, word) => sum + Number(word.split(':')[1] ?? 1), 0)

export function synthesise({ voices, pitch }: Sound) {
  const samples = new Float32Array(Math.ceil((Math.max(...voices.map(lengthOf)) + 1.2) * rate))
  for (const voice of voices) play(samples, voice, pitch)
  addRoom(samples)
  return level(trim(samples))
}

/** Makes sounds about equally loud: long tones are turned down further than those that ring out. */
export function level(samples: Float32Array) {
  const peak = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0)
  const power = Math.sqrt(samples.reduce((sum, sample) => sum + sample ** 2, 0) / samples.length)
  const factor = Math.min(0.85 / peak, 0.17 / power)
  return samples.map(sample => sample * factor)
}

/** Cuts off the silence at the end, which would only take time to load. */
export function trim(samples: Float32Array) {
  let end = samples.length
  while (end > 0 && Math.abs(samples[end - 1]) <= 0.004) end--
  const fade = Math.min(1_000, end)
  for (let k = 0; k < fade; k++) samples[end - 1 - k] *= k / fade
  return samples.subarray(0, end)
}

/** Files named ".m4a" and ".wav" are MP3, too: browsers go by the content. */
export async function toMp3(samples: Float32Array, sampleRate = rate) {
  const encoder = await createMp3Encoder()
  encoder.configure({ sampleRate, channels: 1, vbrQuality: 4 })
  return Buffer.concat([Buffer.from(encoder.encode([samples])), Buffer.from(encoder.finalize())])
}
