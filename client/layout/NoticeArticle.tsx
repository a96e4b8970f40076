import { parseTime } from '../core/parseTime.ts'
import { RichText } from '../core/RichText.tsx'
import type { Notice } from '../core/records.ts'
import { useTexts } from '../core/texts/index.ts'
import './dialogs.css'

interface Props {
  notice: Pick<Notice, 'addtime' | 'content'>
  links?: 'dead' | 'outside'
  /** Leaves out where the article comes from. */
  unsigned?: boolean
}

/** A notice or an article from the clinic, below its title. */
export function NoticeArticle({ notice, links, unsigned }: Props) {
  const texts = useTexts()
  return (
    <article className="notice-article">
      <p>
        {parseTime(notice.addtime)}
        {!unsigned && `\u00a0\u00a0${texts.baike.from}`}
      </p>
      <RichText html={notice.content} links={links} />
    </article>
  )
}
