import { letterHuntArt } from '../../shared/letter-hunt/pictures.ts'

export default letterHuntArt('zs_zxt_pl', 5)
