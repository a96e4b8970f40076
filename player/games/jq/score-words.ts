import { type Brush, image, type Moment } from '../../../art/drawing.ts'
import { emoji } from '../../../art/figures.ts'
import { type Lettering, text } from '../../../art/text.ts'
import { chineseOf } from '../../core/assets.ts'

const words = {
  level: { icon: 'bar-chart', cn: '精度', tw: '精度' },
  right: { icon: 'check-mark-button', cn: '正确', tw: '正確' },
  wrong: { icon: 'cross-mark', cn: '错误', tw: '錯誤' },
  chances: { icon: 'red-heart', cn: '机会', tw: '機會' },
  time: { icon: 'alarm-clock', cn: '时间', tw: '時間' },
  score: { icon: 'star', cn: '积分', tw: '積分' },
}

/**
 * Says what a number of a score panel means, around a point. There are files in simplified and in traditional Chinese; the
 * icon is for those who read neither.
 */
export function scoreWord(
  g: Brush,
  { lang }: Moment,
  word: keyof typeof words,
  [x, y]: readonly [number, number],
  size: number,
  lettering?: Lettering,
) {
  emoji(g, words[word].icon, x - size * 1.1, y, size * 1.2)
  text(g, words[word][chineseOf(lang)], x + size * 0.75, y, size, lettering)
}

/** Words in a line, for numbers that stand 100, 300, 470 and 650 to the right of its beginning. */
export const scoreLine = (...line: (keyof typeof words)[]) =>
  image(
    700,
    32,
    (g, moment) => {
      for (const [k, x] of [42, 234, 396, 566].entries()) scoreWord(g, moment, line[k], [x, 15], 24)
    },
    { scale: 2 },
  )
