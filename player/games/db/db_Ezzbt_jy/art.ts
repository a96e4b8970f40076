import { oddEArt } from '../../shared/odd-e/odd-e.art.ts'

export default oddEArt('db_Ezzbt_jy', 2)
