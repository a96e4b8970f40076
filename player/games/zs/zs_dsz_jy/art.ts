import { numberHuntArt } from '../../shared/number-hunt/pictures.ts'

export default numberHuntArt('zs_dsz_jy', 3)
