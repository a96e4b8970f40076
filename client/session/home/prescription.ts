import { HALF, trainingType } from '../../../player/core/training-types.ts'
import { mayStart, type Recipe, UNFINISHED } from '../../core/loginRecord.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useStore } from '../../core/store.ts'
import { useHome } from './state.ts'

export const DONE = 2
export const WAITING = 3

const isInSecondHalf = ({ is_normal, remaining }: Recipe['content']['last_train']) =>
  !is_normal && remaining > 0 && remaining <= HALF

/**
 * What the patient has to do with the eyes before the session. If they train one after the other, a session that was
 * left in its second half goes on there with the left eye, but with `restart` it begins with the right one.
 */
export function preparation(
  { train_type, train_eye, last_train }: Recipe['content'],
  game_3d: number,
  restart = false,
) {
  if (trainingType(train_type).binocular) return (['REDBLUE', 'POLAR', 'NORMAL'] as const)[game_3d]
  if (train_eye === 'RIGHT_THEN_LEFT') return !restart && isInSecondHalf(last_train) ? 'LEFT' : 'RIGHT'
  return train_eye === 'RIGHT' || train_eye === 'LEFT' ? train_eye : 'NORMAL'
}

/** Describes what the start button offers: to begin or to go on, and with which eyes. False if no session may start. */
export const whatIsOffered = (recipe: Recipe) =>
  mayStart(recipe) && `${recipe.status === UNFINISHED ? 'go on' : 'begin'}, ${preparation(recipe.content, 0)}`

/** Whether the patient must read a reminder before training. `given` is the last reminder that was acknowledged. */
export const isReminded = ({ train_alert }: Recipe['content'], given: string) => !!train_alert && train_alert !== given

const RECENT = 10 * 60_000
let fetchedAt = 0

/** Whether the prescription was fetched so long ago that the clinic may have changed it. */
export const isOld = () => Math.abs(Date.now() - fetchedAt) > RECENT

/** Whether the prescription is of another day, by the service's clock, whatever this computer's says. */
export function isOfAnotherDay() {
  const { nowtime } = useStore.getState().userInfo
  const [then, now] = [nowtime * 1000, nowtime * 1000 + Date.now() - fetchedAt].map(time => new Date(time))
  return then.toDateString() !== now.toDateString()
}

/** Fetches the prescription anew and shows what it says. False when that fails: what is shown stays. */
export async function reloadPage() {
  if (!useStore.getState().isLogin) return false
  const { failed } = useHome.getState() // the page shows the failure already: another one is no news
  const answer = await ApiClient.refreshCredentials({ silent: failed, toTrain: true }).catch(() => undefined)
  if (!answer) return false
  fetchedAt = Date.now()
  const { status } = answer.data.recipe
  useStore.getState().setUserInfo(answer.data)
  useHome.setState({ fresh: true, failed: false, asksToContinue: status === UNFINISHED })
  clearInterval(nextTreatTimer)
  if (status === WAITING) addTimer()
  return true
}

/** One countdown for the whole client: it goes on while other pages are open. */
let nextTreatTimer: ReturnType<typeof setInterval> | undefined

function addTimer() {
  const { recipe, nowtime } = useStore.getState().userInfo
  const seconds = recipe.next_train_time - nowtime
  if (!(seconds > 0)) return
  const end = Date.now() + seconds * 1000
  useHome.setState({ restTime: seconds })
  nextTreatTimer = setInterval(() => {
    const { restTime } = useHome.getState()
    if (restTime > 0) {
      // The computer may have slept, so its clock counts. If that is put back, nobody waits longer.
      const left = Math.min(restTime - 1, Math.round((end - Date.now()) / 1000))
      useHome.setState({ restTime: Math.max(0, left) })
    } else {
      clearInterval(nextTreatTimer)
      endCountdown()
    }
  }, 1000)
}

/** Fetches the new prescription. If the service can't be reached, the patient gets a button to ask again. */
async function endCountdown() {
  if (!(await reloadPage())) useHome.setState({ fresh: false, failed: true })
}

useStore.subscribe((now, before) => {
  if (now.isLogin || !before.isLogin) return
  clearInterval(nextTreatTimer)
  useHome.setState({ restTime: 0, closedNotices: [] })
})
