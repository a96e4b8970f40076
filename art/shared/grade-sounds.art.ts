import type { Art } from '../drawing.ts'
import { sound, voice } from '../sound.ts'

const beat = 0.13

/** A short fanfare: a tune, a harmony below and bells at its end. */
const fanfare = (tune: string, chords: string, bells: string) =>
  sound([
    voice('marimba', tune, { beat }),
    voice('flute', tune, { beat, volume: 0.35 }),
    voice('horn', chords, { beat, volume: 0.22 }),
    voice('bell', bells, { beat: beat / 2, at: beat * 8, volume: 0.4 }),
  ])

/** Soft and kind: the tune ends no lower than it began. */
const comfort = (tune: string, chords: string) =>
  sound([voice('pluck', tune, { beat: 0.17 }), voice('flute', chords, { beat: 0.17, volume: 0.25 })])

const folder = 'img/grade_music'

export default {
  [`${folder}/grade_up_0.mp3`]: fanfare('C5 E5 G5 C6:2 G5 C6:5', 'C4+E4:3 F4+A4:2 G4+B4 C4+E4+G4:5', 'C6 E6 G6 C7:4'),
  [`${folder}/grade_up_1.mp3`]: fanfare(
    'G5 G5 G5 C6:3 E6 D6 C6:5',
    'C4+G4:3 E4+G4:3 G4+B4:2 C4+E4+G4:5',
    'G6 E6 G6 C7:4',
  ),
  [`${folder}/grade_up_2.mp3`]: fanfare(
    'E5 G5 A5 C6:2 A5 G5 C6:5',
    'A3+E4:3 F4+A4:2 G4+B4:2 C4+E4+G4:5',
    'E6 G6 A6 C7:4',
  ),
  [`${folder}/grade_up_3.mp3`]: fanfare(
    'C6 B5 C6 G5:2 A5 B5 C6:5',
    'C4+E4:3 E4+G4:2 F4+A4 G4+B4 C4+E4+G4:5',
    'C7 B6 G6 C7:4',
  ),
  [`${folder}/grade_up_4.mp3`]: fanfare('G5 C6 E6 D6:2 B5 C6:5', 'C4+E4:3 G4+B4:3 C4+E4+G4:5', 'E6 D6 G6 C7:4'),
  [`${folder}/grade_up_5.mp3`]: fanfare(
    'C5 D5 E5 G5 A5 B5 C6:5',
    'C4+E4:2 F4+A4:2 G4+B4:2 C4+E4+G4:5',
    'C6 D6 G6 C7:4',
  ),
  [`${folder}/grade_down_down1.mp3`]: comfort('G4 E4 F4 G4:3', 'C4+E4:3 E4+G4:3'),
  [`${folder}/grade_down_down2.mp3`]: comfort('E4 D4 E4 G4:3', 'C4+G4:3 C4+E4:3'),
  [`${folder}/grade_down_down3.mp3`]: comfort('A4 G4 E4 A4:3', 'F4+A4:3 C4+E4:3'),
  [`${folder}/grade_down_down4.mp3`]: comfort('C5 A4 G4 C5:3', 'F4+A4:2 G4+B4 C4+E4:3'),
  [`${folder}/grade_down_bad.mp3`]: comfort('E4:2 C4 D4 E4:3', 'C4+E4:4 C4+G4:3'),
  [`${folder}/grade_down_improve.mp3`]: comfort('C4 E4 G4 B4 C5:4', 'C4+E4:4 E4+G4:4'),
} satisfies Art
