import dayjs from 'dayjs'
import type { Notice } from '../core/loginRecord.ts'
import { RichText } from '../core/RichText.tsx'
import { useTexts } from '../core/texts/index.ts'
import './dialogs.css'

/** A notice from the clinic, as a dialog shows it. */
export function NoticeArticle({ notice, links }: { notice: Notice; links?: 'dead' | 'outside' }) {
  const texts = useTexts()
  return (
    <article className="notice-article">
      <h2>{notice.title}</h2>
      <p>
        {dayjs.unix(Number(notice.addtime)).format('YYYY-MM-DD HH:mm:ss')} {texts.baike.from}
      </p>
      <RichText html={notice.content} links={links} />
    </article>
  )
}
