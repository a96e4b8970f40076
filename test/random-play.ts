import { expect, type Page } from '@playwright/test'
import type { LMV } from '../player/core/lmv.ts'
import type { Actor, Eye, Group } from '../player/stage/actor.ts'
import type { Scope } from '../player/stage/scope.ts'
import { startGame, waysToPlay } from './play-game.ts'
import { dice } from './player.ts'

type State = typeof LMV

/** Milliseconds, by the game's time, that are played at random. */
const LENGTH = 60_000

/** Presses, drags and types at random, in any mode, and fails if that breaks anything. */
export async function playAtRandom(page: Page, game: string, seed: number) {
  const random = dice(seed)
  const pick = <T>(list: T[]) => list[Math.floor(random() * list.length)]
  const way = pick(Object.values(waysToPlay(game)))
  const session = { game_precision: pick([1, 2, 3, 4, 5]), game_fcfk: pick([0, 1]), eyesight_l: pick([3, 5, 7]) }
  const player = await startGame(page, game, way, session)
  await player.loadDice(seed)

  for (let time = 0; time < LENGTH; ) {
    const { kind, from, to, eye, key, wait } = await player.state(anyMove)
    if (kind === 'press') await player.press(from, { eye })
    if (kind === 'drag') await player.drag(from, to, eye)
    if (kind === 'key') await page.keyboard.down(key)
    await player.run(wait)
    if (kind === 'key') await page.keyboard.up(key)
    time += wait
    const found = await player.state(faults)
    if (found.length) throw new Error(`${found} after ${time} ms with ${JSON.stringify({ ...way, ...session })}`)
  }

  const belongings: ReturnType<typeof countBelongings>[] = []
  for (let restart = 0; restart < 6; restart++) {
    await player.run(4100)
    await player.loadDice()
    await player.state(loseRound)
    await player.run(2100)
    belongings.push(await player.state(countBelongings))
  }
  for (const kind of Object.keys(belongings[0]) as (keyof (typeof belongings)[0])[]) {
    const counts = belongings.map(one => one[kind])
    const isLeft = Math.min(...counts.slice(3)) > Math.max(...counts.slice(0, 3))
    expect(isLeft && counts, `${kind} after each restart`).toBe(false)
  }
}

/** Makes up a move, mostly where an actor takes presses. Runs in the page, like the functions below. */
function anyMove({ game }: State) {
  const { input, width, height } = game!
  const pick = <T>(list: T[]) => list[Math.floor(Math.random() * list.length)]
  const eye = pick<Eye>(['left', 'right'])
  const place = () => {
    const places = Array.from({ length: 9 }, () => ({ x: Math.random() * width, y: Math.random() * height }))
    return places.find(({ x, y }) => input.actorAt({ x, y, eye })) ?? places[0]
  }
  return {
    kind: pick(['press', 'press', 'press', 'press', 'drag', 'key']),
    from: place(),
    to: place(),
    eye,
    key: pick(['ArrowLeft', 'ArrowRight', 'ArrowUp', 'ArrowDown', 'Space']),
    wait: pick([50, 200, 500, 1500]),
  }
}

function faults({ game_data_details, game_score, game_paused, report_data: [{ details, upgrade, downgrade }] }: State) {
  const counters = Object.entries({ ...game_data_details, game_score })
  const wrong = counters.filter(([, value]) => typeof value === 'number' && !(value >= 0))
  const graded = upgrade.length + downgrade.length
  return [
    ...wrong.map(([name, value]) => `${name} is ${value}`),
    ...(graded > details.length + (game_paused ? 1 : 0) ? ['a round was graded twice'] : []),
  ]
}

function loseRound(LMV: State) {
  // A lost round can't lower a precision of 1, so all rounds that are compared have the same.
  LMV.game_precision = 1
  const { round } = LMV.game!.running as unknown as { round: { lose(): void } }
  round.lose()
}

/** Counts all that a round makes, and must clear away when it ends. */
function countBelongings({ game }: State) {
  type Open = Record<'timers' | 'steps' | 'sheets' | 'leaving', unknown[]> & { parts: Open[] }
  const { scene, visit, input, sounds } = game as unknown as {
    scene: Group
    visit: Open
    input: Record<'presses' | 'releases' | 'drags', { scope: Scope }[]>
    sounds: { loops: Set<unknown> }
  }
  const within = (scope: Open): Open[] => [scope, ...scope.parts.flatMap(within)]
  const scopes = within(visit)
  const standing = (actor: Actor): number =>
    1 + ((actor as Group).actors ?? []).reduce((sum, one) => sum + standing(one), 0)
  const handlers = [...input.presses, ...input.releases, ...input.drags].filter(({ scope }) => scope.live)
  return {
    scopes: scopes.length,
    timers: scopes.flatMap(({ timers }) => timers).length,
    steps: scopes.flatMap(({ steps }) => steps).length,
    sheets: scopes.flatMap(({ sheets }) => sheets).length,
    leaving: scopes.flatMap(({ leaving }) => leaving).length,
    actors: standing(scene),
    handlers: handlers.length,
    sounds: sounds.loops.size,
  }
}
