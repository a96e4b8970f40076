import { eraseAll } from '../erase/erase.play.ts'

export default eraseAll(500)
