import { oddLetterArt } from '../../shared/odd-letter/pictures.ts'

export default oddLetterArt('zs_zmzbt_jy', 3)
