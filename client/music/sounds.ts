// Plays the sounds of a session's result into public/music: npx tsx client/music/sounds.ts
import { writeFileSync } from 'node:fs'
import { hit, type Sound, sound, sparkle, voice } from '../../art/sound.ts'
import { synthesise, toMp3 } from '../../art/workshop/synth.ts'

const later = ({ voices }: Sound, seconds: number) => voices.map(one => ({ ...one, at: one.at + seconds }))

const sounds = {
  finish: sound([
    voice('horn', 'C4+E4+G4:2 - C4+E4+G4 F4+A4+C5:3 G4+B4+D5:3 C5+E5+G5:8', { beat: 0.13, volume: 0.4 }),
    voice('marimba', 'G5:2 - G5 A5:3 B5:3 C6 G5 E5 G5 C6:4', { beat: 0.13 }),
    voice('bell', '-:10 C6 E6 G6 C7:5', { beat: 0.13, volume: 0.5 }),
  ]),
  // Two strokes of the hammer, then the egg opens.
  breakegg: sound([...later(hit(), 0.03), ...later(hit(3), 0.45), ...later(sparkle(), 0.73)]),
}

for (const [name, one] of Object.entries(sounds)) {
  writeFileSync(`public/music/${name}.mp3`, await toMp3(synthesise(one)))
}
