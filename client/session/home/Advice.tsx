import { PauseOutlined, SoundFilled } from '@ant-design/icons'
import { Button } from 'antd'
import { useEffect } from 'react'
import type { Recipe } from '../../core/loginRecord.ts'
import { resource } from '../../core/resource.ts'
import { quietMusic } from '../../core/sound.ts'
import { useTexts } from '../../core/texts/index.ts'
import { closeVoice, useHome } from './state.ts'

/** The advice on how to train, to read or to listen to. */
export function Advice({ prescription }: { prescription: Recipe['content'] }) {
  const texts = useTexts()
  const lines = prescription.train_advice.split('\n')
  const lastMarked = Math.max(0, lines.map(line => line.startsWith('●')).lastIndexOf(true))
  const points = lines
    .map((line, place) => ({ text: line.replaceAll('●', '').trim(), isWarning: place > lastMarked }))
    .filter(({ text }) => text)
  return (
    <div className="advice" id="advice">
      <h2>
        {texts.train.recipe.title} <Voice id={prescription.train_advice_id} />
      </h2>
      <ul>
        {Array.from(points.entries(), ([place, { text, isWarning }]) => (
          <li key={place} className={isWarning ? 'warning' : undefined}>
            {text}
          </li>
        ))}
      </ul>
    </div>
  )
}

/** `id` comes from the service, so it may only name a file in the advice folder. */
function Voice({ id }: { id: string }) {
  const title = useTexts().train.recipe.title
  const { voicePlay } = useHome()
  useEffect(() => {
    if (!voicePlay) return
    const letMusicPlay = quietMusic()
    const recipeVoice = new Audio(resource(`recipe/${id.replace(/[^\w-]/g, '')}.wav`))
    recipeVoice.addEventListener('ended', closeVoice)
    recipeVoice.play().catch(closeVoice)
    return () => {
      recipeVoice.pause()
      letMusicPlay()
    }
  }, [voicePlay, id])
  const voiceClick = () => useHome.setState({ voicePlay: !voicePlay })
  return (
    <Button
      shape="circle"
      type={voicePlay ? 'primary' : 'default'}
      icon={voicePlay ? <PauseOutlined /> : <SoundFilled />}
      aria-label={title}
      aria-pressed={voicePlay}
      onClick={voiceClick}
    />
  )
}
