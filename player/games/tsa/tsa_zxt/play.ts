import { playSamePicture } from '../same-picture.play.ts'

export default playSamePicture({ wanted: 5, seconds: 60, points: 50 })
