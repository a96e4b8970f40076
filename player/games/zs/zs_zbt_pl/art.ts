import { answerSounds } from '../../shared/answer-sounds.ts'

export default answerSounds('zs_zbt_pl', 2)
