import { gradeIcons } from '../../player/core/grade-icons.ts'
import { languageCodes } from '../../player/core/languages.ts'
import { frameNumber } from './celebration.ts'

const count = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, k) => from + k)

const levelUpFrames = count(0, 47).map(frame => `up_${frameNumber(frame)}`)

const iconFrames = [...gradeIcons.keys()].flatMap(style =>
  count(1, 5).flatMap(level => count(4, 47).map(frame => `${style}_${level}_${frameNumber(frame)}`)),
)

const gradeSounds = [
  ...count(0, 5).map(k => `grade_up_${k}`),
  ...['down1', 'down2', 'down3', 'down4', 'bad', 'improve'].map(kind => `grade_down_${kind}`),
]

const pictures = ['grade-down', 'glasses', 'smiling', 'loading', 'border1', 'border1-1', 'border2', 'border2-1']

/** Files that the page itself loads, whatever the games. */
export const pageFiles = [
  ...['00000', ...levelUpFrames, ...iconFrames].map(name => `img/sp_enter/${name}.png`),
  ...gradeSounds.map(name => `img/grade_music/${name}.mp3`),
  ...[...pictures, ...languageCodes.map(lang => `change-item_${lang}`)].map(name => `img/${name}.png`),
]
