import type { Recipe } from '../../core/loginRecord.ts'
import { RichText } from '../../core/RichText.tsx'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import trophy from '../../pictures/trophy.svg'
import clock from './pictures/alarm-clock.svg'
import { DONE, WAITING } from './prescription.ts'
import { useHome } from './state.ts'

/** Tells why no session can start now, and when the next one can. */
export function TipsPanel({ recipe: { status, msg, next_train_time } }: { recipe: Recipe }) {
  const { finishTitle, time } = useTexts().train.tipsTitle
  const isEnglish = useStore(state => state.game_lang === 'en')
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: so that it can be scrolled with the keyboard
    <section className="card tips" tabIndex={0}>
      {status === WAITING && next_train_time > 0 && <Countdown />}
      <img src={status === DONE ? trophy : clock} alt="" />
      <h2>{status === DONE ? finishTitle : time}</h2>
      <RichText html={isEnglish ? msg : msg.replace('\r\n', '')} />
    </section>
  )
}

function Countdown() {
  const title = useTexts().train.tipsTitle.timer
  const seconds = useHome(state => state.restTime)
  const boxes = (part: number) =>
    Array.from([...String(part).padStart(2, '0')].entries(), ([place, digit]) => <b key={place}>{digit}</b>)
  return (
    <div className="countdown" role="timer">
      {title}
      <div>
        {boxes(Math.floor(seconds / 60))}:{boxes(seconds % 60)}
      </div>
    </div>
  )
}
