import { create } from 'zustand'

/** How a session went, as the patient sees it. */
export interface Result {
  score: number
  /** How many of a hundred patients the score beats: a guess, unless the service names a higher number. */
  rank: number
  /** 1 to 5 stars */
  rankLevel: number
  hit_egg: boolean
}

/** State of the training home that is forgotten when the patient leaves the page. */
interface Visit {
  /** The prescription is up to date. Else it isn't shown. */
  fresh: boolean
  /** The prescription couldn't be fetched. */
  failed: boolean
  /** Set while a session is being started. If the patient leaves the page, the start is over. */
  start?: symbol
  asksToContinue: boolean
  /** The advice is being read out. */
  voicePlay: boolean
  /** The player waits for the full screen that the patient has left. */
  needsFullScreen: boolean
  result?: Result
}

interface Home extends Visit {
  /** Seconds to the next session: they run on while other pages are open. */
  restTime: number
  /** Ids of notices that were closed in this login, even if the service doesn't count them as read. */
  closedNotices: string[]
}

const newVisit: Visit = {
  fresh: false,
  failed: false,
  start: undefined,
  asksToContinue: false,
  voicePlay: false,
  needsFullScreen: false,
  result: undefined,
}

/** State of the training home that isn't in the login record. */
export const useHome = create<Home>(() => ({ ...newVisit, restTime: 0, closedNotices: [] }))

export const startAfresh = () => useHome.setState(newVisit)

export const closeVoice = () => useHome.setState({ voicePlay: false })
