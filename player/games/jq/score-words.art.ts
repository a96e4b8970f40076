import { type Brush, image, type Moment } from '../../../art/drawing.ts'
import { emoji } from '../../../art/figures.ts'
import { type Lettering, text } from '../../../art/text.ts'
import { chineseOf } from '../../core/assets.ts'

/** `room` is the way from the word's end to the middle of its number: some numbers grow longer than others. */
const words = {
  level: { icon: 'bar-chart', cn: '精度', tw: '精度', room: 16 },
  right: { icon: 'check-mark-button', cn: '正确', tw: '正確', room: 24 },
  wrong: { icon: 'cross-mark', cn: '错误', tw: '錯誤', room: 24 },
  chances: { icon: 'red-heart', cn: '机会', tw: '機會', room: 24 },
  time: { icon: 'alarm-clock', cn: '时间', tw: '時間', room: 32 },
  score: { icon: 'star', cn: '积分', tw: '積分', room: 42 },
  rest: { icon: 'hourglass-not-done', cn: '剩余', tw: '剩餘', room: 24 },
  target: { icon: 'bullseye', cn: '目标', tw: '目標', room: 24 },
  lives: { icon: 'red-heart', cn: '生命', tw: '生命', room: 24 },
  growth: { icon: 'seedling', cn: '成长', tw: '成長', room: 46 },
}

type Word = keyof typeof words
type Place = readonly [across: number, down: number]

/**
 * An icon and a word for a number of a score panel. The word is in simplified or traditional Chinese; the icon is for
 * patients who read neither.
 */
export function scoreWord(g: Brush, { lang }: Moment, word: Word, [x, y]: Place, size: number, lettering?: Lettering) {
  emoji(g, words[word].icon, x - size * 1.1, y, size * 1.2)
  text(g, words[word][chineseOf(lang)], x + size * 0.75, y, size, lettering)
}

/**
 * The words of a score panel, each on the left of its number. `places` are those that the game gives to `numbers`;
 * `corner` or `middle` is where the game puts the picture. All are design pixels.
 */
export function scorePanel(
  area: ({ corner: Place } | { middle: Place }) & { width: number; height: number; size?: number },
  places: Partial<Record<Word, Place>>,
  lettering?: Lettering,
) {
  const { width, height, size = 24 } = area
  const [left, top] = 'corner' in area ? area.corner : [area.middle[0] - width / 2, area.middle[1] - height / 2]
  const paint = (g: Brush, moment: Moment) => {
    for (const [word, [across, down]] of Object.entries(places) as [Word, Place][]) {
      const x = across - left - words[word].room - 1.75 * size
      scoreWord(g, moment, word, [x, down - top], size, lettering)
    }
  }
  return image(width, height, paint, { scale: 2 })
}
