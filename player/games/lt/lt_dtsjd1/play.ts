import { playWhichWay } from '../dots/which-way.play.ts'

export default playWhichWay(45)
