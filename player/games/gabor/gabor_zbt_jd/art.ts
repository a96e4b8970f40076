import { answerSounds } from '../../shared/answers.art.ts'

export default answerSounds('gabor_zbt_jd', 0)
