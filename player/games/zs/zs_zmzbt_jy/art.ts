import { letterArt } from '../../shared/letters.art.ts'

export default letterArt('zs_zmzbt_jy', 3)
