import { LMVHelper } from '../../../core/helper.ts'
import { way } from './measures.ts'

/** How far along a stretch of the way things lie, in pixels of the art. */
export interface Load {
  apples: number[]
  bomb?: number
}

export interface Rules {
  /** One of this many stretches has a bomb. If there are two numbers, chance picks one of them each time. */
  bombEvery: number[]
  mostApples: number
}

const APPLES = [672, 839, 1051, 1238, 1400]
/** If a stretch has no apples, its bomb lies at one of the distances in `BOMB` from here. */
const MIDDLE = 1040
/** How far a bomb lies from the apples: `before` the first one or `behind` the last one. */
const BOMB = { before: -287, behind: 285 }
/** The least distance between two bombs, so that the runner can land there and jump again. */
const ROOM = 700

/** Returns a function that says for one stretch after the other what lies on it. */
export function loader({ bombEvery, mostApples }: Rules): () => Load {
  let row: boolean[] = []
  // A round begins as if a bomb had just been passed, so that the first real bomb leaves time to jump.
  let lastBomb: number | undefined = APPLES.at(-1)! + BOMB.behind

  const nextHasBomb = () => {
    if (!row.length) {
      const length = LMVHelper.pick(bombEvery)
      const place = LMVHelper.rnd(0, length - 1)
      row = Array.from({ length }, (_, k) => k === place)
    }
    return row.shift()
  }

  const placeFor = (apples: number[]) => {
    const before = (apples[0] ?? MIDDLE) + BOMB.before
    const behind = (apples.at(-1) ?? MIDDLE) + BOMB.behind
    const isTooNear = lastBomb !== undefined && way.length - lastBomb + before < ROOM
    return isTooNear ? behind : LMVHelper.pick([before, behind])
  }

  return () => {
    const apples = APPLES.filter(() => LMVHelper.rnd(0, 1)).slice(0, mostApples)
    lastBomb = nextHasBomb() ? placeFor(apples) : undefined
    return { apples, bomb: lastBomb }
  }
}
