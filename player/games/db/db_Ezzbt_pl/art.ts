import { oddEArt } from '../../shared/odd-e/pictures.ts'

export default oddEArt('db_Ezzbt_pl', 3)
