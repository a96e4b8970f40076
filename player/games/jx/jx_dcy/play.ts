import { pressAll } from '../crossing/press-all.ts'

export default pressAll(9)
