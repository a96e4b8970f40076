import { oddEArt } from '../../shared/odd-e/pictures.ts'

export default oddEArt('zs_Ezzbt_jy', 4)
