import { LeftOutlined } from '@ant-design/icons'
import { Button } from 'antd'
import type { ReactNode } from 'react'
import { useTexts } from '../core/texts/index.ts'
import './page.css'

interface Props {
  title: string
  /** Called by an arrow beside the title; without this there is no arrow. */
  onBack?(): void
  /** Beside the title, and always in sight with it. */
  tools?: ReactNode
  className?: string
  children?: ReactNode
}

/** A page inside the frame: its title line and, below, all else. */
export function Page({ title, onBack, tools, className = '', children }: Props) {
  const { back } = useTexts().bar
  return (
    <>
      <header className="page-title">
        {onBack && (
          <Button type="text" size="large" shape="circle" aria-label={back} icon={<LeftOutlined />} onClick={onBack} />
        )}
        <h1>{title}</h1>
        {tools}
      </header>
      <div className={`page ${className}`}>{children}</div>
    </>
  )
}
