import { LMV } from './lmv.ts'
import { trainingType } from './training-types.ts'

export const LMVHelper = {
  /** Writes to the console and into the page's log panel, in debug mode only. */
  log(text: string) {
    if (!LMV.debug) return
    console.log(text)
    document.getElementById('log')?.prepend(text, document.createElement('br'))
  },

  time: () => Math.floor(Date.now() / 1000),
  /** Unlike `Date.now()` it doesn't jump when the computer's clock is set: a session would end early, or never. */
  msec: () => Math.round(performance.timeOrigin + performance.now()),

  /** Seconds as 01:05. */
  clock(seconds: number) {
    const twoDigits = (value: number) => String(value).padStart(2, '0')
    return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`
  },

  lmvColor: (text: string) => text.replace('0x', '#'),

  /** Whether a pattern runs beneath the games of this training type. */
  isP: (type: number | string) => trainingType(type).pattern !== undefined,

  /** Eyesight code of the eye that trains now; in a session with a single half, of the weaker eye. */
  eyesight() {
    if (LMV.train_count === 1) return Math.min(LMV.eyesight_r, LMV.eyesight_l)
    return LMV.train_index === 1 ? LMV.eyesight_l : LMV.eyesight_r
  },

  shuffle<T>(list: readonly T[]): T[] {
    const shuffled: T[] = []
    list.forEach((item, a) => {
      const j = LMVHelper.rnd(0, a)
      if (j !== a) shuffled[a] = shuffled[j]
      shuffled[j] = item
    })
    return shuffled
  },

  /** A whole number from `low` to `high`, both included. */
  rnd: (low: number, high: number) => Math.floor(Math.random() * (high - low + 1) + low),

  pick<T>(list: readonly T[]): T {
    return list[LMVHelper.rnd(0, list.length - 1)]
  },
}
