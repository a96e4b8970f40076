import { letterArt } from '../../shared/letters.art.ts'

export default letterArt('db_zmzbt_jy', 0)
