import { Button } from 'antd'
import { createPortal } from 'react-dom'
import { texts } from '../../player/core/texts.ts'
import { useStore } from '../core/store.ts'

/** A button over the player or the test platform, whose frame lies in the element with the id `ground`. */
export function RestoreFullScreen({ ground, onClick }: { ground: 'play' | 'test'; onClick(): void }) {
  const language = useStore(state => state.game_lang)
  return createPortal(
    <Button type="primary" size="large" onClick={onClick}>
      {texts[language].fullscreen}
    </Button>,
    document.getElementById(ground)!,
  )
}
