import { oddLetterArt } from '../../shared/odd-letter/pictures.ts'

export default oddLetterArt('db_zmzbt_pl', 1)
