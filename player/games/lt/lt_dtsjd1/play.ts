import { playWhichWay } from '../dots/play-which-way.ts'

export default playWhichWay(45)
