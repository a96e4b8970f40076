import { useTexts } from '../core/texts/index.ts'
import eye from '../pictures/logo.svg'
import './logo.css'

export const Logo = () => (
  <div className="logo">
    <img src={eye} alt="" />
    {useTexts().title}
  </div>
)
