import { answerSounds } from '../../shared/answers.art.ts'

export default answerSounds('zs_zbt_jy', 1)
