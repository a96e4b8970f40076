import { playSamePicture } from '../play-same-picture.ts'

export default playSamePicture({ wanted: 10, seconds: 120, points: 60 })
