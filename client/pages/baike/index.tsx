import { useEffect, useRef, useState } from 'react'
import { EmptyList } from '../../core/EmptyList.tsx'
import { parseTime } from '../../core/parseTime.ts'
import type { ArticleEntry, ArticleRecord } from '../../core/records.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { settings } from '../../core/settings.ts'
import { useTexts } from '../../core/texts/index.ts'
import { Article } from '../../layout/Article.tsx'
import { EndlessList } from '../../layout/EndlessList.tsx'
import { PageWithDetail, useDetail } from '../../layout/PageWithDetail.tsx'
import trophy from '../../pictures/trophy.svg'
import './articles.css'
import carrot from './pictures/carrot.svg'
import glasses from './pictures/glasses.svg'
import lightBulb from './pictures/light-bulb.svg'
import microscope from './pictures/microscope.svg'
import plaster from './pictures/plaster.svg'

/** `category` is the service's number for the theme. */
const themes = [
  { name: 'changshi', category: 6, picture: lightBulb },
  { name: 'zhiliao', category: 7, picture: plaster },
  { name: 'baojian', category: 19, picture: carrot },
  { name: 'peijing', category: 8, picture: glasses },
  { name: 'yanjiu', category: 20, picture: microscope },
  { name: 'bingli', category: 21, picture: trophy },
] as const

export default function ArticlesPage() {
  const { index, baike } = useTexts()
  const [category, setCategory] = useState<number>(themes[0].category)
  const [article, show] = useDetail<ArticleRecord>()
  /** The article or theme that was pressed last. Articles that arrive after another press aren't opened. */
  const pressed = useRef<unknown>(undefined)

  async function open(entry: ArticleEntry) {
    pressed.current = entry
    const answer = await ApiClient.getBaikeContent({ aid: entry.aid }).catch(() => undefined)
    if (!answer || pressed.current !== entry) return
    pressed.current = undefined
    show(answer.data)
  }

  function choose(theme: number) {
    pressed.current = theme
    setCategory(theme)
  }

  // An article that arrives after the patient has left the page isn't opened.
  useEffect(() => () => void (pressed.current = undefined), [])

  return (
    <PageWithDetail
      title={index.sider.baike}
      detail={article && (article.content ? <Article title={article.title} notice={article} /> : <EmptyList />)}
      className="articles"
    >
      <div className="themes">
        {themes.map(({ name, category: theme, picture }) => (
          <button key={name} type="button" aria-pressed={theme === category} onClick={() => choose(theme)}>
            <img src={picture} alt="" />
            <b>{baike.title[name].title}</b>
            <small>{baike.title[name].subtitle}</small>
          </button>
        ))}
      </div>
      <EndlessList key={category} loadPage={page => ApiClient.getBaikeList({ category, page })}>
        {entry => (
          <button type="button" className="panel" onClick={() => open(entry)}>
            <img src={entry.image || settings.articlePicture} alt="" />
            <h3>{entry.title}</h3>
            <time>{parseTime(entry.addtime, '{y}-{m}-{d}')}</time>
          </button>
        )}
      </EndlessList>
    </PageWithDetail>
  )
}
