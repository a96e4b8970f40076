import { playExercise } from '../dots/play-exercise.ts'

export default playExercise
