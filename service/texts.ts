import { Converter } from 'opencc-js/cn2t'
import type { Language } from '../player/core/assets.ts'
import type { Texts } from '../player/core/game-info.ts'

const traditional = Converter({ from: 'cn', to: 'tw' })

/** The clinic writes its texts in simplified Chinese and English; the traditional characters follow from the former. */
export const texts = (cn: string, en: string): Texts => ({ cn, tw: traditional(cn), en })

/** The language as a request names it. */
export const languageOf = (field: unknown): Language => (field === 'en' ? 'en' : field === 'zh-TW' ? 'tw' : 'cn')

/** Said to the patient. `ret` 3 ends the login. */
export class Refusal extends Error {
  constructor(
    readonly texts: Texts,
    readonly ret = 1,
  ) {
    super(texts.en)
  }
}

/** The whole answer to a request that was taken, but leads to nothing: said to the patient as well. */
export class Remark {
  constructor(readonly texts: Texts) {}
}
