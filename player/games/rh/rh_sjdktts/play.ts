import { playExercise } from '../dots/exercise.play.ts'

export default playExercise
