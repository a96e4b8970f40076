import { numberHuntArt } from '../../shared/number-hunt/number-hunt.art.ts'

export default numberHuntArt('zs_dsz_jy', 3)
