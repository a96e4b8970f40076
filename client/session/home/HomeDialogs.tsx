import { Button } from 'antd'
import { UNFINISHED } from '../../core/loginRecord.ts'
import { RichText } from '../../core/RichText.tsx'
import { ApiClient } from '../../core/serviceClient.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { MascotModal } from '../../layout/MascotModal.tsx'
import { MyModal } from '../../layout/MyModal.tsx'
import { NoticeArticle } from '../../layout/NoticeArticle.tsx'
import { useUpdates } from '../startup/updates.ts'
import { Face } from './Face.tsx'
import { Guide } from './Guide.tsx'
import { isReminded, preparation } from './prescription.ts'
import { startGame } from './session.ts'
import { useHome } from './state.ts'

/** Dialogs that the patient has to answer before training, one after the other. */
export function HomeDialogs() {
  const texts = useTexts()
  const { firstLogin, game_3d, given, setGiven, userInfo } = useStore()
  const { asksToContinue, result, start } = useHome()
  const isUpdating = useUpdates(state => !!state.offer)
  const { notice, readNotices } = useNotices()
  const { status, content } = userInfo.recipe
  const { train_alert } = content

  const next = notice ? 'notice' : isReminded(content, given) ? 'reminder' : asksToContinue && 'continue'
  // While a session is being started, a new reminder may come from the service. It waits until the start has ended.
  const open = firstLogin ? 'guide' : !isUpdating && !result && !start && next

  const closeQuestion = () => useHome.setState({ asksToContinue: false })
  /** If going on and starting again train different eyes, each button shows which eye to cover. */
  const icon = (choice: 'goon' | 'restart') => {
    if (status !== UNFINISHED) return
    const prepare = { goon: preparation(content, game_3d), restart: preparation(content, game_3d, true) }
    return prepare.goon !== prepare.restart && <Face prepare={prepare[choice]} />
  }
  const getTreatment = (choice: 'goon' | 'restart') => {
    closeQuestion()
    startGame({ restart: choice === 'restart' })
  }

  return (
    <>
      {open === 'guide' && <Guide />}
      <MyModal showModal={open === 'notice'} title={notice?.title} width={820}>
        {notice && <NoticeArticle notice={notice} />}
        <div className="dialog-buttons">
          <Button type="primary" size="large" autoFocus onClick={readNotices}>
            {texts.iknow}
          </Button>
        </div>
      </MyModal>
      <MascotModal
        showModal={open === 'reminder'}
        title={texts.train.tipsTitle.modalTitle}
        buttons={
          <Button type="primary" size="large" autoFocus onClick={() => setGiven(train_alert)}>
            {texts.ok}
          </Button>
        }
      >
        {train_alert}
      </MascotModal>
      <MascotModal
        showModal={open === 'continue'}
        handleCancel={closeQuestion}
        title={texts.train.tipsTitle.modalTitle}
        buttons={
          <>
            <Button size="large" icon={icon('restart')} onClick={() => getTreatment('restart')}>
              {texts.train.tipsBtn.restart}
            </Button>
            <Button type="primary" size="large" autoFocus icon={icon('goon')} onClick={() => getTreatment('goon')}>
              {texts.train.tipsBtn.goon}
            </Button>
          </>
        }
      >
        <RichText html={userInfo.recipe.msg} />
      </MascotModal>
    </>
  )
}

/** Notices that the clinic wants read. If a notice can't be reported as read, it comes back at the next login. */
function useNotices() {
  const { userInfo, setUserInfo } = useStore()
  const { closedNotices } = useHome()
  const notice = userInfo.popup_notice.find(({ nid }) => !closedNotices.includes(nid))

  async function readNotices() {
    const { nid } = notice!
    // Closed before the service knows of it, since an answer that is under way may still list the notice.
    useHome.setState({ closedNotices: [...closedNotices, nid] })
    const isRead = await ApiClient.readNotice({ nid }).catch(() => false)
    const now = useStore.getState().userInfo
    if (isRead && now.username === userInfo.username)
      setUserInfo({ ...now, popup_notice: now.popup_notice.filter(other => other.nid !== nid) })
  }
  return { notice, readNotices }
}
