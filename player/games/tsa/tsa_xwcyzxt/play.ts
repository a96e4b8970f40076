import { playSamePicture } from '../same-picture.play.ts'

export default playSamePicture({ wanted: 10, seconds: 120, points: 60 })
