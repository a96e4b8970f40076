import type { Art } from '../../../../art/drawing.ts'
import { click, sound, sparkle, voice } from '../../../../art/sound.ts'

const tune = { beat: 0.24, volume: 0.3 }

export default {
  'tsa_elsfk/tsa_elsfk_bg.mp3': sound([
    voice('marimba', 'F4 A4 C5:2 D5 C5 A4:2 G4 A4 D5:2 C5 A4 G4:2 F4 G4 A4:2 C5 D5 F5:2 D5 C5 A4 G4 F4:4', tune),
    voice('bass', 'F3:4 D3:4 G3:4 C3:4 F3:4 D3:4 C3:4 F3:4', tune),
  ]),
  'tsa_elsfk/tsa_elsfk_direct.mp3': click(-5),
  'tsa_elsfk/tsa_elsfk_rotate.mp3': click(4),
  'tsa_elsfk/tsa_elsfk_dropdown.mp3': sound([voice('drum', 'G3>G2:1.5'), voice('marimba', 'G4', { volume: 0.4 })]),
  'tsa_elsfk/tsa_elsfk_disBlock.mp3': sparkle(-5),
} satisfies Art
