import { CloseOutlined, MinusOutlined } from '@ant-design/icons'
import { useState } from 'react'
import { type Shell, shell } from '../core/shell.ts'
import { useStore } from '../core/store.ts'
import { useTexts } from '../core/texts/index.ts'
import { ExitDialog } from './ExitDialog.tsx'
import { PatientTools } from './PatientTools.tsx'
import './title-bar.css'

/** The strip across the top: the patient's tools and, in the desktop program, the window's buttons. */
export function MyBar() {
  const isLogin = useStore(state => state.isLogin)
  return (
    <header className="title-bar">
      {isLogin && <PatientTools />}
      {shell && <WindowButtons shell={shell} />}
    </header>
  )
}

function WindowButtons({ shell }: { shell: Shell }) {
  const { bar } = useTexts()
  const [leaving, setLeaving] = useState(false)
  return (
    <div className="window-buttons">
      <button
        type="button"
        className="tool"
        title={bar.minusTitle}
        aria-label={bar.minusTitle}
        onClick={() => shell.minimise()}
      >
        <MinusOutlined />
      </button>
      <button type="button" className="tool" title={bar.exit} aria-label={bar.exit} onClick={() => setLeaving(true)}>
        <CloseOutlined />
      </button>
      <ExitDialog open={leaving} onClose={() => setLeaving(false)} />
    </div>
  )
}
