// Reads the advice out into public/recipe, with Debian's espeak-ng and sox: npx tsx service/speak.ts
import { execFileSync } from 'node:child_process'
import { mkdirSync } from 'node:fs'
import { advice } from './advice.ts'

const voices = { cn: ['-v', 'cmn-latn-pinyin+f3', '-s', '165'], en: ['-v', 'en-gb+f3', '-s', '145'] }

mkdirSync('public/recipe', { recursive: true })
for (const [id, lines] of Object.entries(advice)) {
  for (const language of ['cn', 'en'] as const) {
    const text = lines[language].replaceAll('●', '')
    const speech = execFileSync('espeak-ng', [...voices[language], '--stdout', text], { maxBuffer: 1e8 })
    const form = ['-r', '16000', '-e', 'mu-law', `public/recipe/${id}_${language}.wav`]
    execFileSync('sox', ['-t', 'wav', '--ignore-length', '-', ...form, 'norm', '-3'], { input: speech })
  }
}
