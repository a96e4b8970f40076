import { Converter } from 'opencc-js/cn2t'
import type { Texts } from '../player/core/game-info.ts'
import { languageCodes, languages } from '../player/core/languages.ts'

const convert = Converter({ from: 'cn', to: 'tw' })

/** Words that the converter mistakes for others, and words that are different in Taiwan. */
const corrections = {
  並聯系: '並聯繫',
  屏幕: '螢幕',
  鼠標: '滑鼠',
  釐米: '公分',
  '6米': '6公尺',
  英寸: '吋',
  信息: '資訊',
  窗口: '視窗',
}

const traditional = (text: string) =>
  Object.entries(corrections).reduce((text, [wrong, right]) => text.replaceAll(wrong, right), convert(text))

/** The clinic writes in simplified Chinese and English; traditional characters are made from the simplified ones. */
export const texts = (cn: string, en: string): Texts => ({ cn, tw: traditional(cn), en })

/** The language of a request, which has a tag such as "zh-TW". Simplified Chinese for any unknown tag. */
export const languageFromTag = (tag: unknown) => languageCodes.find(code => languages[code] === tag) ?? 'cn'

/** Refuses a call, and tells the patient why. `ret` 3 ends the login. */
export class Refusal extends Error {
  constructor(
    readonly texts: Texts,
    readonly ret = 1,
  ) {
    super(texts.en)
  }
}

/** An answer without data, only with a text for the patient. The call still counts as a success. */
export class Remark {
  constructor(readonly texts: Texts) {}
}
