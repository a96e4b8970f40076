// The picture is part of the code, since it must also show without a connection.
import picture from '../pictures/empty-list.svg?inline'
import { useTexts } from './texts/index.ts'

interface Props {
  text?: string
  /** A second line, which says more. */
  more?: string
}

/** Stands in place of a list that has no entries, or couldn't be fetched. */
export function EmptyList({ text, more }: Props) {
  const texts = useTexts()
  return (
    <div className="empty-list">
      <img src={picture} alt="" />
      {text ?? texts.empty.nodatas}
      {more && <small>{more}</small>}
    </div>
  )
}
