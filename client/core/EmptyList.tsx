import picture from '../pictures/empty-list.svg'
import { useTexts } from './texts/index.ts'

/** What stands in place of a list without entries. */
export function EmptyList({ text }: { text?: string }) {
  const texts = useTexts()
  return (
    <div className="empty-list">
      <img src={picture} alt="" />
      {text ?? texts.empty.nodatas}
    </div>
  )
}
