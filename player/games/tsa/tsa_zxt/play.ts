import { playSamePicture } from '../play-same-picture.ts'

export default playSamePicture({ wanted: 5, seconds: 60, points: 50 })
