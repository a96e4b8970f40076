import { create } from 'zustand'

/** How a session went, as the patient sees it. */
export interface Result {
  score: number
  /** How many of a hundred patients it beat: a guess until the service answers. */
  rank: number
  /** 1 to 5 stars */
  rankLevel: number
  hit_egg: boolean
}

interface Home {
  /** The prescription is fresh, so that it may be shown. */
  fresh: boolean
  /** Seconds to the next session */
  restTime: number
  asksToContinue: boolean
  /** The advice is being read out. */
  voicePlay: boolean
  /** The player waits for the full screen that the patient has left. */
  needsFullScreen: boolean
  result?: Result
  /** Shown once in this login, though the service doesn't count them as read. */
  closedNotices: (number | string)[]
}

const atFirst: Home = {
  fresh: false,
  restTime: 0,
  asksToContinue: false,
  voicePlay: false,
  needsFullScreen: false,
  result: undefined,
  closedNotices: [],
}

/** What the training home shows beside the login record. */
export const useHome = create(() => atFirst)

/** For the next visit to the page. */
export const startAfresh = () => useHome.setState(({ closedNotices }) => ({ ...atFirst, closedNotices }))

export const closeVoice = () => useHome.setState({ voicePlay: false })
