import { RichText } from '../core/RichText.tsx'
import { useTexts } from '../core/texts/index.ts'
import './product-data.css'

interface Row {
  title: string
  info: string
}

/** The data that the maker of a medical product has to show, and below it the rows of `more`. */
export function ProductData({ more = [] }: { more?: Row[] }) {
  const { content } = useTexts().sysInfo
  return (
    <dl className="product-data">
      {[...content, ...more].map(({ title, info }) => (
        <div key={title}>
          <dt>{title}</dt>
          <dd>
            <RichText html={info} />
          </dd>
        </div>
      ))}
    </dl>
  )
}
