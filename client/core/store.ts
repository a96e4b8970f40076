import { create } from 'zustand'
import { gradeIconNumber } from '../../player/core/grade-icons.ts'
import { type Language, languageCodes } from '../../player/core/languages.ts'
import type { ReportRecord } from '../../player/core/lmv.ts'
import { type LoginRecord, readLoginRecord } from './loginRecord.ts'
import { PlatformInfo } from './platform.ts'
import { isRecord } from './shape.ts'
import { inPalette } from './themes.ts'
import { VersionConfig } from './version.ts'

/** A session's final score that the service hasn't taken yet, and whose it is. */
export interface PendingScore {
  username: string
  /** When the session ended, in milliseconds; older versions didn't write it down. */
  finished?: number
  score: number
  precision: number
  report_data: Partial<ReportRecord>[]
}

/** The patient's settings, kept on this machine. */
export interface LMVInfo {
  username?: string
  /** Only in records of older versions; see rememberedPassword.ts. */
  password?: string
  gameLang?: Language
  game3d?: number
  gameIcon?: number
  gameMusic?: 0 | 1
  downMusic?: 'yes' | 'no'
  themecolor?: string
  caringModel?: 'yes' | 'no'
  current_assets_version?: string
  last_score?: PendingScore[]
}

type Place = 'localStorage' | 'sessionStorage'

const read = (place: Place, key: string) => {
  try {
    return JSON.parse(globalThis[place].getItem(key) ?? 'null') ?? undefined
  } catch {
    return undefined // the client works even if the record is damaged or the browser stores nothing
  }
}

/** Returns false if the storage refuses the record, which is then lost with the page: training goes on. */
function write(place: Place, key: string, record: object) {
  try {
    globalThis[place].setItem(key, JSON.stringify(record))
    return true
  } catch (failure) {
    console.warn(failure)
    return false
  }
}

export const isSameScore = (a: PendingScore, b: PendingScore) => a.username === b.username && a.finished === b.finished

function clearSession() {
  try {
    sessionStorage.clear()
  } catch {} // a browser that keeps nothing has nothing to clear
}

const isReport = (value: unknown) =>
  Array.isArray(value) && value.every(game => isRecord(game) && [game.details ?? []].flat().every(isRecord))

function readSettings(): LMVInfo | undefined {
  const record = read('localStorage', 'LMVInfo')
  if (!record) return
  // Older versions kept at most one score, without its owner, and not always with a report. A score counts even if its
  // report can't be read.
  const scores = [record.last_score].flat().filter(isRecord)
  const last_score = scores.map(score => ({
    ...score,
    username: String(score.username ?? record.username),
    report_data: isReport(score.report_data) ? score.report_data : [],
  }))
  return { ...record, last_score }
}

/** The record may come from an older version, which knew less of a patient. */
function readLogin() {
  try {
    return readLoginRecord(read('sessionStorage', 'userInfo'))
  } catch {
    return undefined // the record names nobody
  }
}

/** How `downMusic` and `caringModel` are written in the settings, and told to the player. */
export const yesNo = (on: boolean) => (on ? 'yes' : 'no')

interface State {
  isLogin: boolean
  /** No patient has logged in on this machine before: the training home shows its guide. */
  firstLogin: boolean
  /** The doctor's reminder that the patient has acknowledged since the login. */
  given: string
  /** The account and password that the login sent. After a reload the login record's `verifyKey` serves instead. */
  auth: { username: string; password: string } | ''
  /** Empty while nobody is logged in. */
  userInfo: LoginRecord
  /** A session is being started or runs in the player. Kept scores, and a login that ends, wait until it's over. */
  training: boolean

  themecolor: string
  caringModel: boolean
  game_lang: Language
  /** 0 red/blue glasses, 1 polarising glasses, 2 a 3-D display. */
  game_3d: number
  /** The icon's place in `gradeIcons`. */
  game_grade_icon: number
  music: HTMLAudioElement | undefined
  music_switch: 0 | 1
  down_music_switch: boolean
  current_assets_version: string
  LMVInfo: LMVInfo | undefined
  /** Scores in `LMVInfo` that the storage hasn't taken: they're lost when this page closes or reloads. */
  unkept: PendingScore[]
  /** Where the pages of the player and the test platform lie, and the files that `resource` names. */
  resourceUrl: string
}

interface Mutations {
  setUserInfo(record: LoginRecord | ''): void
  setAuth(auth: State['auth']): void
  setFirstLogin(first: boolean): void
  setGiven(reminder: string): void
  setTraining(running: boolean): void
  setBgm(music: HTMLAudioElement): void

  setLMVInfo(record: LMVInfo): void
  setLan(language: Language): void
  set3d(mode: number): void
  setThemeColor(color: string): void
  setCaringModel(on: boolean): void
  setGradeIcon(icon: number): void
  setMusic(on: boolean): void
  setDownMusic(on: boolean): void
  setCurrentAssetsVersion(version: string): void
}

const noRecord = {} as LoginRecord

export const useStore = create<State & Mutations>()((set, get) => {
  const settings = readSettings()
  const userInfo = readLogin()
  const caringModel = settings?.caringModel !== 'no'

  const save = (change: LMVInfo) => get().setLMVInfo({ ...get().LMVInfo, ...change })
  /** Colour and caring mode are only remembered for someone who has logged in on this machine. */
  const saveLook = (change: LMVInfo) => get().LMVInfo && save(change)

  return {
    isLogin: !!userInfo,
    firstLogin: false,
    given: '',
    auth: '',
    userInfo: userInfo ?? noRecord,
    training: false,
    themecolor: inPalette(settings?.themecolor ?? '#00823B', caringModel),
    caringModel,
    game_lang: languageCodes.find(language => language === settings?.gameLang) ?? PlatformInfo.lang,
    game_3d: Number(settings?.game3d) || 0,
    game_grade_icon: gradeIconNumber(settings?.gameIcon),
    music: undefined,
    music_switch: Number(settings?.gameMusic) === 1 ? 1 : 0,
    down_music_switch: (settings?.downMusic || 'yes') === 'yes',
    current_assets_version: settings?.current_assets_version || VersionConfig.current_assets_version,
    LMVInfo: settings,
    unkept: [],
    resourceUrl: '.',

    setUserInfo(record) {
      if (record) write('sessionStorage', 'userInfo', record)
      else clearSession()
      set(record ? { isLogin: true, userInfo: record } : { isLogin: false, userInfo: noRecord, auth: '' })
    },
    setAuth: auth => set({ auth }),
    setFirstLogin: firstLogin => set({ firstLogin }),
    setGiven: given => set({ given }),
    setTraining: training => set({ training }),
    setBgm: music => set({ music }),

    setLMVInfo(LMVInfo) {
      const isKept = write('localStorage', 'LMVInfo', LMVInfo)
      const kept = isKept ? LMVInfo.last_score : readSettings()?.last_score
      const unkept = LMVInfo.last_score?.filter(score => !kept?.some(other => isSameScore(score, other))) ?? []
      set({ LMVInfo, unkept })
    },
    setLan(game_lang) {
      set({ game_lang })
      save({ gameLang: game_lang })
    },
    set3d(game_3d) {
      set({ game_3d })
      save({ game3d: game_3d })
    },
    setThemeColor(themecolor) {
      set({ themecolor })
      saveLook({ themecolor })
    },
    setCaringModel(caringModel) {
      set({ caringModel })
      saveLook({ caringModel: yesNo(caringModel) })
    },
    setGradeIcon(game_grade_icon) {
      set({ game_grade_icon })
      save({ gameIcon: game_grade_icon })
    },
    setMusic(on) {
      set({ music_switch: on ? 1 : 0 })
      save({ gameMusic: get().music_switch })
    },
    setDownMusic(down_music_switch) {
      set({ down_music_switch })
      save({ downMusic: yesNo(down_music_switch) })
    },
    setCurrentAssetsVersion(current_assets_version) {
      set({ current_assets_version })
      save({ current_assets_version })
    },
  }
})

// Another window has changed the settings: go on from its record, never from an older copy. Scores that only this
// window has are added.
window.addEventListener('storage', event => {
  if (event.key !== 'LMVInfo') return
  const LMVInfo = readSettings()
  const { unkept } = useStore.getState()
  useStore.setState({
    LMVInfo: unkept.length ? { ...LMVInfo, last_score: [...(LMVInfo?.last_score ?? []), ...unkept] } : LMVInfo,
  })
})
