import { answerSounds } from '../../shared/answers.art.ts'

export default answerSounds('gabor_wxjd', 3)
