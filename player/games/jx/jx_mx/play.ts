import { eraseAll } from '../erase/play.ts'

export default eraseAll(500)
