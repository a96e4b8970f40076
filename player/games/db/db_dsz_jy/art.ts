import { numberHuntArt } from '../../shared/number-hunt/number-hunt.art.ts'

export default numberHuntArt('db_dsz_jy', 1)
