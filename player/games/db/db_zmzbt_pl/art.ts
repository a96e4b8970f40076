import { letterArt } from '../../shared/letters.art.ts'

export default letterArt('db_zmzbt_pl', 1)
