import { useEffect } from 'react'
import { Failure } from '../../core/Failure.tsx'
import { mayStart } from '../../core/loginRecord.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useIsVip } from '../../layout/Patient.tsx'
import { RestoreFullScreen } from '../../layout/RestoreFullScreen.tsx'
import { UpdateDialog } from '../startup/UpdateDialog.tsx'
import { HomeDialogs } from './HomeDialogs.tsx'
import { DONE } from './prescription.ts'
import { StartDialog } from './StartDialog.tsx'
import { enterHome, fullScreenForGame, showPrescription } from './session.ts'
import { useHome } from './state.ts'
import { TipsPanel } from './TipsPanel.tsx'
import { TrainFinish } from './TrainFinish.tsx'
import './home.css'

/** Where a patient lands after the login: today's prescription, and the way into the session. */
export default function Home() {
  useEffect(enterHome, [])
  const texts = useTexts()
  const isVip = useIsVip()
  const { isLogin, userInfo } = useStore()
  const { fresh, failed, needsFullScreen, result } = useHome()
  if (!isLogin) return null

  const { realname, recipe } = userInfo
  const ready = mayStart(recipe)
  const { finish, time } = texts.train.tipsTitle
  const info = ready ? recipe.content.train_summary : recipe.status === DONE ? finish : time
  return (
    <div className="home">
      <header>
        <h1>
          {isVip && <span className="vip">VIP</span>}
          Hi，{realname}
        </h1>
        {fresh && <p>{info}</p>}
      </header>
      {!fresh && failed && <Failure tryAgain={showPrescription} />}
      {fresh && (ready ? <StartDialog recipe={recipe} /> : <TipsPanel recipe={recipe} />)}
      <UpdateDialog />
      <HomeDialogs />
      {result && <TrainFinish result={result} />}
      {needsFullScreen && <RestoreFullScreen ground="play" onClick={fullScreenForGame} />}
    </div>
  )
}
