import type { AssetList } from '../../core/assets.ts'
import type { Language } from '../../core/languages.ts'

/** The ticks and the cross, and the game's own sounds for a right and a wrong answer. */
export function answerFiles(files: AssetList, id: string, lang: Language) {
  files.feedback(id, lang)
  for (const answer of ['right', 'wrong']) files.sound(`${id}_${answer}`, `${id}/${id}_${answer}.mp3`)
}
