// Plays the background music into public/music: npx tsx client/music/compose.ts
import { mkdirSync, writeFileSync } from 'node:fs'
import { type Instrument, sound, voice } from '../../art/sound.ts'
import { synthesise, toMp3 } from '../../art/workshop/synth.ts'

/** Bass note, and the three tones above it. */
const chords: Record<string, [string, ...string[]]> = {
  C: ['C3', 'C4', 'E4', 'G4'],
  Dm: ['D3', 'D4', 'F4', 'A4'],
  Em: ['E3', 'E4', 'G4', 'B4'],
  F: ['F2', 'F4', 'A4', 'C5'],
  G: ['G2', 'D4', 'G4', 'B4'],
  Am: ['A2', 'C4', 'E4', 'A4'],
}

interface Tune {
  /** Seconds of a quarter note. */
  beat: number
  /** Semitones by which the tune sounds higher than it's written. */
  pitch: number
  leads: [Instrument, Instrument]
  /** Which tone of the chord is plucked on each eighth of a bar. */
  pattern: string
  /** The chord and the melody of each bar. */
  bars: [chord: string, melody: string][]
}

const tunes: Tune[] = [
  {
    beat: 0.46,
    pitch: 0,
    leads: ['flute', 'marimba'],
    pattern: '13231323',
    bars: [
      ['C', 'E5:2 G5 E5'],
      ['Am', 'C5:3 D5'],
      ['F', 'C5 D5 C5 A4'],
      ['G', 'B4:3 -'],
      ['C', 'E5:2 G5 C6'],
      ['Am', 'A5:3 G5'],
      ['F', 'F5 A5 G5 F5'],
      ['C', 'E5:3 -'],
    ],
  },
  {
    beat: 0.4,
    pitch: 5,
    leads: ['marimba', 'bell'],
    pattern: '12321232',
    bars: [
      ['C', 'G4 C5 E5:2'],
      ['F', 'F5 E5 C5:2'],
      ['Dm', 'D5 F5 A5:2'],
      ['G', 'G5 F5 D5:2'],
      ['Em', 'E5 G5 B5:2'],
      ['Am', 'A5 G5 E5:2'],
      ['F', 'F5 E5 D5 C5'],
      ['G', 'D5:3 -'],
    ],
  },
  {
    beat: 0.55,
    pitch: -3,
    leads: ['flute', 'bell'],
    pattern: '12312312',
    bars: [
      ['Am', 'E5:3 C5'],
      ['F', 'A4:2 C5:2'],
      ['C', 'G5:3 E5'],
      ['G', 'D5:4'],
      ['Am', 'E5:2 A5:2'],
      ['F', 'F5:3 E5'],
      ['G', 'D5:2 B4:2'],
      ['C', 'C5:4'],
    ],
  },
  {
    beat: 0.43,
    pitch: 2,
    leads: ['pluck', 'flute'],
    pattern: '31213121',
    bars: [
      ['C', 'C5 E5 G5 E5'],
      ['G', 'D5:2 B4:2'],
      ['Am', 'C5 E5 A5 E5'],
      ['Em', 'B4:2 G4:2'],
      ['F', 'A4 C5 F5 C5'],
      ['C', 'E5:2 C5:2'],
      ['Dm', 'D5 F5 E5 D5'],
      ['G', 'G5:3 -'],
    ],
  },
  {
    beat: 0.5,
    pitch: -5,
    leads: ['bell', 'marimba'],
    pattern: '13213213',
    bars: [
      ['F', 'A5:2 C6 A5'],
      ['C', 'G5:3 -'],
      ['Dm', 'F5:2 A5 F5'],
      ['Am', 'E5:3 -'],
      ['F', 'C5 F5 A5 G5'],
      ['G', 'B5:2 G5:2'],
      ['C', 'E5 G5 E5 C5'],
      ['C', 'C5:3 -'],
    ],
  },
]

/** The accompaniment alone, under the first lead, under the second, then alone again. */
function compose({ beat, pitch, leads, pattern, bars }: Tune) {
  const pass = bars.length * 4 * beat
  const bass = bars.map(([chord]) => `${chords[chord][0]}:2 ${chords[chord][3].replace(/\d/, '3')}:2`).join(' ')
  const plucked = bars.map(([chord]) => [...pattern].map(tone => chords[chord][Number(tone)]).join(' ')).join(' ')
  const melody = bars.map(([, notes]) => notes).join(' ')
  return sound(
    [0, 1, 2, 3].flatMap(k => [
      voice('bass', bass, { beat, at: k * pass, volume: 0.5 }),
      voice('pluck', plucked, { beat: beat / 2, at: k * pass, volume: 0.22 }),
      ...(k === 1 || k === 2 ? [voice(leads[k - 1], melody, { beat, at: k * pass, volume: 0.5 })] : []),
    ]),
    pitch,
  )
}

const folder = new URL('../../public/music/', import.meta.url)
mkdirSync(folder, { recursive: true })
for (const [n, tune] of tunes.entries()) {
  writeFileSync(new URL(`music_${n}.mp3`, folder), await toMp3(synthesise(compose(tune))))
}
