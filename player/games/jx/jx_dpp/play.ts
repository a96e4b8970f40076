import { pressAll } from '../crossing/crossing.play.ts'

export default pressAll(10)
