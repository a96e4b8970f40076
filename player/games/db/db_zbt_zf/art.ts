import { answerSounds } from '../../shared/answer-sounds.ts'

export default answerSounds('db_zbt_zf', 6)
