import { answerSounds } from '../../shared/answer-sounds.ts'

export default answerSounds('gabor_ssjd', 2)
