import { type GradeIcon, gradeIcons } from '../../player/core/grade-icons.ts'
import cherryBlossom from '../pictures/cherry-blossom.svg'
import gemStone from '../pictures/gem-stone.svg'
import redHeart from '../pictures/red-heart.svg'
import star from '../pictures/star.svg'

interface RewardIcon {
  picture: string
  /** An emoji: screen readers know what it's called. */
  name: string
  /** In a row of icons, those at the sides are tilted towards the middle. */
  leans?: true
}

const looks: Record<GradeIcon, RewardIcon> = {
  star: { picture: star, name: '⭐', leans: true },
  heart: { picture: redHeart, name: '❤️' },
  flower: { picture: cherryBlossom, name: '🌸', leans: true },
  diamond: { picture: gemStone, name: '💎' },
}

export const rewardIcons = gradeIcons.map(icon => looks[icon])
