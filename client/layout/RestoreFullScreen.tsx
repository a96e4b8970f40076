import { Button } from 'antd'
import { createPortal } from 'react-dom'
import { texts } from '../../player/core/texts.ts'
import { useStore } from '../core/store.ts'

/** Lies over the player or the test platform, whose frame is in `ground`, until it's pressed. */
export function RestoreFullScreen({ ground, onClick }: { ground: 'play' | 'test'; onClick(): void }) {
  const language = useStore(state => state.game_lang)
  return createPortal(
    <Button type="primary" size="large" onClick={onClick}>
      {texts[language].fullscreen}
    </Button>,
    document.getElementById(ground)!,
  )
}
