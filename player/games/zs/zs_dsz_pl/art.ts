import { numberHuntArt } from '../../shared/number-hunt/pictures.ts'

export default numberHuntArt('zs_dsz_pl', 4)
