import { letterArt } from '../../shared/letter-art.ts'

export default letterArt('zs_zmzbt_jy', 3)
