import { letterArt } from '../../shared/letter-art.ts'

export default letterArt('zs_zxt_pl', 5)
