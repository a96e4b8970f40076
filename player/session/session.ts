import { reportCrash } from '../core/crash-reporter.ts'
import { games } from '../core/games.ts'
import { LMVHelper } from '../core/helper.ts'
import { type Configuration, postMessage, tester } from '../core/host.ts'
import { LMV } from '../core/lmv.ts'
import { pauseLayers, resumeLayers } from '../core/pause.ts'
import { closeDetails } from '../core/report.ts'
import { insist, reopen } from '../page/connection.ts'
import { click, element, hide, show, write } from '../page/elements.ts'
import { loadNextGradeIcon, loadSpecialGradeApng, showGrade } from '../page/grade-panels.ts'
import { closeMenu, initColourChoice, initGameName, initMenu, selectTile } from '../page/menu.ts'
import { init3d, initDebug, initGameBg, initLang, releaseKeys, showCountdown, showPictures } from '../page/page.ts'
import { LMVPattern } from '../patterns/framework/pattern.ts'
import { patterns } from '../patterns/index.ts'
import { Layer } from '../stage/layer.ts'
import { PatternLayer } from '../stage/pattern-layer.ts'
import { isTest, readConfig } from './config.ts'
import { exitFull } from './full-screen.ts'
import { isKnown, loadCode } from './game-code.ts'
import { Preloader } from './preloader.ts'

const HALF_OVER = 'half over'
const HIDDEN = 'hidden'

/** A game or a pattern that fails mustn't take the session and its score with it. */
function attempt(step: () => void) {
  try {
    step()
  } catch (error) {
    reportCrash(error)
  }
}

/** Why the session can't begin, in a sentence for the patient, if a half has nothing to train with. */
export function obstacle() {
  const { no_game, no_pattern } = LMV.lang[LMV.game_lang]
  const halves = [0, 1].slice(LMV.train_index, LMV.train_count)
  if (!LMV.type.family || !halves.every(half => LMV.game_filename[half].some(isKnown))) return no_game
  if (LMV.type.pattern && !halves.every(half => LMV.pattern_filename[half].length)) return no_pattern
}

/** Starts the session, or says why there is none. */
export async function initConfig(config: Configuration) {
  try {
    await begin(config)
  } catch (error) {
    reportCrash(error)
    sayWhyNot(LMV.lang[LMV.game_lang].failed)
  }
}

async function begin(config: Configuration) {
  readConfig(config)
  LMV.game = new Layer(element('game'), {
    width: LMV.game_width,
    height: LMV.game_height,
    // Computers with a small display load smaller files.
    artHeight: LMV.touchDevice ? 1536 : 768 * LMV.game_ratio,
    assetsRoot: LMV.assetsRoot,
    halves: LMV.game_3d === 1 && LMV.type.binocular === true,
  })
  preparePage()
  await start()
}

function preparePage() {
  initLang()
  initColourChoice()
  init3d()
  show('pattern', LMVHelper.isP(LMV.train_type))
  show('log', LMV.debug)
  show('debug', isTest())
  element('debug').classList.toggle('visible', LMV.debug)
  LMV.showGrade = showGrade
  loadSpecialGradeApng()
  loadNextGradeIcon()
}

async function start() {
  const pictures = showPictures()
  const reason = obstacle()
  // Waits for the pictures: until they're loaded, messages about the connection could replace the reason.
  if (reason) return pictures.then(() => sayWhyNot(reason))
  startPattern(0)
  initDebug()
  await Promise.all([loadGame(), pictures])
  LMV.game!.start('Preloader')
  LMV.load_time = LMVHelper.msec()
  LMV.loading_t = setInterval(startWhenLoaded, 100)
}

function sayWhyNot(reason: string) {
  write('.loading-text', reason)
  show('loading')
}

function startWhenLoaded() {
  if (!LMV.game_loaded || LMVHelper.msec() <= LMV.load_time) return
  clearInterval(LMV.loading_t)
  LMV.training = true
  LMV.train_starttime = LMV.train_uploadlasttime = LMVHelper.msec()
  startTiming()
  hide('loading')
  // Until this frame has the focus, keys go to the page around it.
  focus()
  postMessage({ action: 'loaded', content: 'ok' })
}

/**
 * Runs the half's pattern at `index`, if the training type has patterns. A pattern that can't be painted, because it's
 * far too large for example, leaves its time to the others.
 */
function startPattern(index: number) {
  if (!LMVHelper.isP(LMV.train_type)) return
  LMV.pattern_index = index
  initDebug()
  // An even width: no column of pixels reaches from one eye's half into the other's.
  const layer = (LMV.pattern ??= new PatternLayer(element('pattern'), 2 * Math.round((384 * LMV.sW) / LMV.sH), 768))
  const ids = LMV.pattern_filename[LMV.train_index]
  const parameters = LMV.pattern_para_arr[LMV.train_index]
  const id = ids[index]
  LMV.pattern_para[id] = parameters[index]
  try {
    layer.run(new LMVPattern(id, patterns[id], layer))
  } catch (error) {
    reportCrash(error)
    ids.splice(index, 1)
    parameters.splice(index, 1)
    if (ids.length) startPattern(Math.min(index, ids.length - 1))
  }
  LMVHelper.log(JSON.stringify(LMV.pattern_para[id], null, 4))
}

/** Brings the code of the session's games and makes each a state of the layer, which `startGame` starts by name. */
async function loadGame() {
  const halves = LMV.game_filename.slice(0, LMV.train_count)
  await Promise.all([...new Set(halves.flat().filter(Boolean))].map(bringCode))
  LMV.game!.add('Preloader', new Preloader(startGame))
  halves.forEach((ids, half) => {
    ids.forEach((id, index) => {
      if (games[id]) LMV.game!.add(`game${half}${index}`, new games[id].game(id))
    })
  })
  chooseFirstGame()
}

async function bringCode(id: string) {
  try {
    if (!isKnown(id)) throw new Error(`There is no game ${id}`)
    await insist(() => loadCode(id))
  } catch (error) {
    reportCrash(error)
    // All errors of the connection are TypeErrors.
    if (error instanceof TypeError) await reopen()
  }
}

/** A half begins with its first game. Games that aren't there are passed over: they have no tile in the menu either. */
function chooseFirstGame() {
  const first = LMV.game_filename[LMV.train_index].findIndex(id => games[id])
  LMV.game_index = Math.max(first, 0)
  initGameName()
  selectTile(LMV.game_index)
}

/** In milliseconds. A longer gap between two frames, because the computer slept for example, isn't training. */
const LONGEST_ABSENCE = 5 * 60_000

/** The session's clock, read on each display frame. It goes on while the menu is open or full screen is lost. */
function startTiming() {
  if (!LMV.training) return
  const length = LMV.train_totaltime[LMV.train_index]
  const now = LMVHelper.msec()
  const sinceLastFrame = now - LMV.train_starttime - LMV.train_elapsed
  if (sinceLastFrame > LONGEST_ABSENCE) LMV.train_starttime += sinceLastFrame
  LMV.train_elapsed = Math.min(now - LMV.train_starttime, length)
  if (LMV.train_elapsed >= length) return endHalf()
  countdown(length - LMV.train_elapsed)
  requestAnimationFrame(startTiming)
  if (now - LMV.train_uploadlasttime > 1000 * LMV.train_uploadtime) {
    LMV.train_uploadlasttime = now
    postMessage({ action: 'uploadScore', content: score() })
  }
  LMV.game!.input.on = !LMV.game_paused
}

const score = () => ({ score: LMV.game_score, precision: LMV.game_precision })

function countdown(remaining: number) {
  if (LMVHelper.isP(LMV.train_type)) switchPattern(remaining)
  showCountdown(LMVHelper.clock(Math.ceil(remaining / 1000)))
}

/** One pattern runs until ten minutes are left, one until five, one to the end. If there are fewer, the last stays. */
function switchPattern(remaining: number) {
  const last = Math.max(LMV.pattern_filename[LMV.train_index].length - 1, 0)
  const index = Math.min(2 - Math.min(Math.floor(remaining / 300_000), 2), last)
  if (index !== LMV.pattern_index) startPattern(index)
}

function endHalf() {
  closeDetails(LMV.train_elapsed, Math.floor)
  LMV.game_data_details = {}
  hide('select-game')
  LMV.pattern_paused = LMV.game_paused = true
  attempt(() => pauseLayers(HALF_OVER))
  // A press that goes on now must score nothing when it ends.
  LMV.game!.input.reset()
  if (LMV.train_count - LMV.train_index === 2) {
    LMV.train_index = 1
    return show('train-guide')
  }
  if (LMV.source === 1 || LMV.source === 2) return postMessage({ action: 'finish', content: score() })
  if (LMV.source >= 4) return exitGame()
  show('train-over')
}

function startSecondHalf() {
  LMV.pattern_paused = LMV.game_paused = false
  resumeLayers(HALF_OVER)
  hide('train-guide')
  closeMenu()
  chooseFirstGame()
  LMV.pattern_index = 0
  LMV.train_elapsed = 0
  startGame()
  startPattern(0)
  LMV.train_starttime = LMVHelper.msec()
  startTiming()
}

/**
 * Starts the half's chosen game, with the ordinary cursor. A game that can't begin, because a picture is missing for
 * example, is dropped: the patient goes on with another.
 */
function startGame() {
  const ids = LMV.game_filename[LMV.train_index]
  initDebug()
  LMV.game!.cursor = 'default'
  try {
    LMV.game!.start(`game${LMV.train_index}${LMV.game_index}`)
    initGameBg(LMV.game_index)
  } catch (error) {
    reportCrash(error)
    delete games[ids[LMV.game_index]]
    if (!ids.some(id => games[id])) return sayWhyNot(LMV.lang[LMV.game_lang].no_game)
    chooseFirstGame()
    startGame()
  }
}

/** Ends the player for good and hands its result to the host. */
function exitGame() {
  LMV.training = false
  LMV.pattern?.destroy()
  attempt(() => LMV.game?.destroy())
  LMV.pattern = LMV.game = undefined
  document.body.style.backgroundColor = '#000000'
  if (!LMV.touchDevice && LMV.source < 4) exitFull()
  releaseKeys()
  clearInterval(LMV.loading_t)
  hide('loading', 'pattern', 'game', 'game-change', 'log', 'debug', 'train-over')
  if (LMV.source >= 4) {
    const report_data = LMV.report_data.filter(({ details }) => details.length).map(({ name, ...record }) => record)
    return postMessage({ action: 'finish', content: { ...score(), report_data } })
  }
  const platform = tester()
  if (!platform) return
  platform.closePlayer(LMV.game_score, LMV.game_precision)
  platform.report_data = LMV.report_data
}

export function initSession() {
  initMenu(startGame)
  // A hidden page gets no frames, so the games stand still. Sounds that go on and on must stop as well.
  document.addEventListener('visibilitychange', () => (document.hidden ? pauseLayers : resumeLayers)(HIDDEN))
  click('#second, #second2', startSecondHalf)
  click('#over, #over2', exitGame)
  click('#debug', exitGame)
}
