import { message } from 'antd'
import type { HostMessage, Score } from '../../../player/core/host.ts'
import { fullScreen, hasFullScreen } from '../../core/fullScreen.ts'
import { mayStart, NEW, type Recipe } from '../../core/loginRecord.ts'
import { PlatformInfo } from '../../core/platform.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { shell } from '../../core/shell.ts'
import { quietMusic } from '../../core/sound.ts'
import { useStore } from '../../core/store.ts'
import { currentTexts } from '../../core/texts/index.ts'
import { loadingOverlay } from '../../core/view.ts'
import { reportScore, sendScores, uploadScore } from '../scores.ts'
import { closePlayer, isPlayer, loadPlayer, namePlayer, obstacleTo, showPlayer, tellPlayer } from './player.ts'
import { initConfig } from './playerConfig.ts'
import { isOfAnotherDay, isOld, isReminded, reloadPage, whatIsOffered } from './prescription.ts'
import { closeVoice, type Result, startAfresh, useHome } from './state.ts'

const isWeb = PlatformInfo.platform === 'web'

const checkFull = () =>
  !!document.fullscreenElement || Math.min(screen.width, screen.height) <= document.documentElement.clientHeight

/** A key can take the desktop's window out of the full screen, which would squeeze the pattern. */
function stayFull() {
  if (useStore.getState().training && !document.hidden && !checkFull()) shell?.fullScreen()
}

/** The player waits for the full screen. In a browser that has none, it goes on at once. */
const askForFullScreen = () => (hasFullScreen() ? useHome.setState({ needsFullScreen: true }) : fullScreenForGame())

export function fullScreenForGame() {
  tellPlayer('fullscreen', {})
  fullScreen()
  useHome.setState({ needsFullScreen: false })
}

const currentRecipe = () => useStore.getState().userInfo.recipe

/** The prescription that the player couldn't begin with. Fetched anew, it may be mended. */
let refused: Recipe | undefined

export async function startGame({ restart = false } = {}) {
  if (useHome.getState().start) return
  const start = Symbol()
  const hasLeft = () => useHome.getState().start !== start
  const offered = currentRecipe()
  useHome.setState({ start })
  if (!checkFull()) isWeb ? fullScreen() : shell?.fullScreen()
  loadingOverlay.show()
  // An unfinished session may have been finished meanwhile, in another window or on a phone.
  const isFresh = offered.status === NEW && !isOld() && offered !== refused
  const isCurrent = (isFresh || (await reloadPage())) && (await sendScores())
  if (hasLeft()) return

  // If what can be trained has changed meanwhile, or there's a new reminder, the page shows that first.
  const recipe = currentRecipe()
  const isNews =
    whatIsOffered(recipe) !== whatIsOffered(offered) || isReminded(recipe.content, useStore.getState().given)
  if (!isCurrent || isNews) {
    loadingOverlay.hide()
    return useHome.setState({ start: undefined })
  }
  const config = initConfig({ restart })
  trainee = useStore.getState().userInfo.username
  useHome.setState({ asksToContinue: false })
  useStore.getState().setTraining(true)
  loadingOverlay.show() // it was hidden when the service answered

  const isLoaded = await loadPlayer()
  if (hasLeft()) return
  loadingOverlay.hide()
  const obstacle = isLoaded ? obstacleTo(config) : currentTexts().netError
  if (obstacle) {
    message.error(obstacle, 5)
    refused = recipe
  }
  const accepted = !obstacle && (recipe.status !== NEW || (await ApiClient.startTraining().catch(() => false)))
  if (hasLeft()) return
  useHome.setState({ start: undefined })
  if (!accepted) return useStore.getState().setTraining(false)

  showPlayer(true)
  closeVoice()
  letMusicPlay = quietMusic()
  tellPlayer('start', config)
}

/** The account that began the session, and gets its score. */
let trainee = ''

/** Lets the background music play again, after a session and its result. */
let letMusicPlay = () => {}

const levelOf = (rank: number) => Math.min(5, Math.max(1, Math.floor(rank / 20) + 1))

async function finish(content: Score) {
  closePlayer()
  const result: Result = {
    score: content.score,
    rank: Math.round(40 + 20 * Math.random()),
    rankLevel: 3,
    hit_egg: false,
  }
  useHome.setState({ fresh: false, asksToContinue: false, needsFullScreen: false, result })
  const answer = uploadScore(trainee, content)
  useStore.getState().setTraining(false)

  const { is_hit_egg, win } = await answer
  if (useHome.getState().result !== result) return
  const rank = Math.max(result.rank, Math.floor(win))
  useHome.setState({ result: { ...result, rank, rankLevel: levelOf(rank), hit_egg: is_hit_egg === 1 } })
}

/** Sends waiting scores before it fetches the prescription: else the service would call the last session unfinished. */
export async function showPrescription() {
  useHome.setState({ failed: false })
  loadingOverlay.show()
  await sendScores()
  loadingOverlay.hide()
  const failed = !(await reloadPage())
  useHome.setState({ failed })
}

/** Fetches the prescription anew when a patient comes back, perhaps the next morning. */
function welcomeBack() {
  const { start, result } = useHome.getState()
  if (document.hidden || !isOld() || start || result || useStore.getState().training) return
  useHome.setState({ fresh: false })
  showPrescription()
}

/** If no session can start and the prescription is old, any click asks whether one can by now. */
const askWhenClicked = () => useHome.getState().fresh && !mayStart(currentRecipe()) && welcomeBack()

const hasFailed = () => useHome.getState().failed

/** Repeats what has failed, since the network or the service may be back. */
async function tryAgain() {
  if (hasFailed()) await sendScores()
  if (hasFailed()) await reloadPage()
}

/** A computer that wakes is online a moment before it can reach anything. */
const tryAgainSoon = () => setTimeout(tryAgain, 1000)

/** A window that is left open over night shows the new day by itself, even if the service is away at first. */
const askEachMinute = () => (hasFailed() ? tryAgain() : isOfAnotherDay() && welcomeBack())

export function closeTrainFinish() {
  useHome.setState({ result: undefined })
  letMusicPlay()
  showPrescription()
}

function getMessage({ source, data }: MessageEvent<HostMessage>) {
  if (!isPlayer(source) || !useStore.getState().training) return
  if (data.action === 'finish') finish(data.content)
  if (data.action === 'fullscreen') askForFullScreen()
  if (data.action === 'uploadScore') reportScore(data.content)
}

/** Keeps the page ready for sessions until the returned function is called. */
export function enterHome() {
  namePlayer(currentTexts().index.sider.index)
  window.addEventListener('message', getMessage)
  window.addEventListener('resize', stayFull)
  window.addEventListener('click', askWhenClicked)
  window.addEventListener('online', tryAgainSoon)
  document.addEventListener('visibilitychange', welcomeBack)
  const clock = setInterval(askEachMinute, 60_000)
  showPrescription()
  return () => {
    window.removeEventListener('message', getMessage)
    window.removeEventListener('resize', stayFull)
    window.removeEventListener('click', askWhenClicked)
    window.removeEventListener('online', tryAgainSoon)
    document.removeEventListener('visibilitychange', welcomeBack)
    clearInterval(clock)
    if (useHome.getState().start) loadingOverlay.hide()
    closePlayer()
    closeVoice()
    letMusicPlay()
    startAfresh()
    useStore.getState().setTraining(false)
  }
}
