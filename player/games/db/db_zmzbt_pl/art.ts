import { letterArt } from '../../shared/letter-art.ts'

export default letterArt('db_zmzbt_pl', 1)
