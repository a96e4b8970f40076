import { answerSounds } from '../../shared/answers.art.ts'

export default answerSounds('gabor_zbt_xw', 1)
