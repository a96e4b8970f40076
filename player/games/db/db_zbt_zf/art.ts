import { answerSounds } from '../../shared/answers.art.ts'

export default answerSounds('db_zbt_zf', 6)
