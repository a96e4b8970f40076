import type { Notice } from '../core/loginRecord.ts'
import { parseTime } from '../core/parseTime.ts'
import { RichText } from '../core/RichText.tsx'
import { useTexts } from '../core/texts/index.ts'
import './dialogs.css'

/** A notice from the clinic, as a dialog shows it. */
export function NoticeArticle({ notice, links }: { notice: Notice; links?: 'dead' | 'outside' }) {
  const texts = useTexts()
  return (
    <article className="notice-article">
      <p>
        {parseTime(notice.addtime)} {texts.baike.from}
      </p>
      <RichText html={notice.content} links={links} />
    </article>
  )
}
