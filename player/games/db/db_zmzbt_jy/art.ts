import { letterArt } from '../../shared/letter-art.ts'

export default letterArt('db_zmzbt_jy', 0)
