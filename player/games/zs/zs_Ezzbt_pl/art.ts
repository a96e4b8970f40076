import { oddEArt } from '../../shared/odd-e/odd-e.art.ts'

export default oddEArt('zs_Ezzbt_pl', 5)
