import { numberHuntArt } from '../../shared/number-hunt/pictures.ts'

export default numberHuntArt('db_dsz_pl', 2)
