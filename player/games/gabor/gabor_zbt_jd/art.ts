import { answerSounds } from '../../shared/answer-sounds.ts'

export default answerSounds('gabor_zbt_jd', 0)
