import { letterArt } from '../../shared/letters.art.ts'

export default letterArt('zs_zxt_pl', 5)
