import type { ComponentProps } from 'react'
import { NoticeArticle } from './NoticeArticle.tsx'
import './article.css'

interface Props extends Omit<ComponentProps<typeof NoticeArticle>, 'links'> {
  title: string
}

/** An article that has a page for itself. */
export const Article = ({ title, ...article }: Props) => (
  <div className="article">
    <h2>{title}</h2>
    <NoticeArticle {...article} links="dead" />
  </div>
)
