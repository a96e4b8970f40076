import { readdirSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'
import { expect, type Page } from '@playwright/test'
import type { Configuration } from '../player/core/host.ts'
import { trainingTypes } from '../player/core/training-types.ts'
import { lookWithEachEye, nearness, seenBy } from './eyes.ts'
import type { Play } from './play.ts'
import { Player } from './player.ts'
import { prescription } from './prescriptions.ts'

const folder = join(import.meta.dirname, '../player/games')

/** Wherever there's an `info.ts` there is a game, and it can be played. */
export const games = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  .filter(file => basename(file) === 'info.ts')
  .map(file => basename(dirname(file)))

export interface Way {
  game_3d?: number
  /** Training type 3 over its pattern: all things are for both eyes. */
  overPattern?: boolean
}

const isForTwoEyes = (game: string) =>
  Object.values<{ family: string; binocular?: true }>(trainingTypes).some(
    ({ family, binocular }) => binocular && game.startsWith(`${family}_`),
  )

/** Ways in which a patient can play a game, each by the title of its test. */
export function waysToPlay(game: string): Record<string, Way> {
  const ways: Record<string, Way> = { [game]: {} }
  if (isForTwoEyes(game)) ways[`${game} in halves`] = { game_3d: 1 }
  if (!game.startsWith('tsa')) return ways
  return {
    ...ways,
    [`${game} over the pattern`]: { overPattern: true },
    [`${game} over the pattern in halves`]: { overPattern: true, game_3d: 1 },
  }
}

export function errorsOf(page: Page) {
  const errors: string[] = []
  page.on('pageerror', error => errors.push(String(error)))
  page.on('console', message => message.type() === 'error' && errors.push(message.text()))
  return errors
}

/** Errors in the page fail the test. They're listed even if the test can't go on because of them. */
export async function withoutErrors(page: Page, test: () => Promise<void>) {
  const errors = errorsOf(page)
  try {
    await test()
  } finally {
    expect.soft([...new Set(errors)]).toEqual([])
  }
}

/** Starts a game. The menu has it twice, so that a test can leave it and come back. */
export async function startGame(
  page: Page,
  game: string,
  { game_3d = 0, overPattern = false }: Way,
  config: Partial<Configuration> = {},
) {
  const player = await Player.start(page, { ...prescription(game, game), game_3d, ...config }, { fps: 0.2 })
  if (game.startsWith('tsa') && !overPattern) await player.hidePattern()
  return player
}

/** Loses a round and wins one as the game's `play.ts` says, reads the report, leaves the game and comes back. */
export async function playGame(page: Page, game: string, way: Way) {
  const { default: play } = (await import(join(folder, game.split('_')[0], game, 'play.ts'))) as { default: Play }
  if (isForTwoEyes(game)) expect(play.eyes, 'its play.ts says who sees what').toBeDefined()
  const player = await startGame(page, game, way)

  if ('lose' in play) {
    await play.lose(player)
    await player.untilGraded()
    await player.run(2100)
  }
  if (play.eyes && !way.overPattern) {
    const seen = await lookWithEachEye(player, play.eyes)
    expect(seen.left.map(seenBy)).toEqual(seen.left.map(() => 'left'))
    expect(seen.right.map(seenBy)).toEqual(seen.right.map(() => 'right'))
    expect(seen.both.map(seenBy)).toEqual(seen.both.map(() => 'left right'))
    const depths = seen.nearestFirst.map(nearness)
    expect(depths).toEqual([...new Set(depths)].sort((a, b) => b - a))
  }
  if ('win' in play) {
    await play.win(player)
    await player.untilGraded()
    await player.run(4100)
  } else {
    await play.practise(player)
    await player.choose(1)
  }

  const [{ details, upgrade, downgrade }] = await player.state(({ report_data }) => report_data)
  const reports = [...('lose' in play ? [play.lost] : []), 'win' in play ? play.won : play.practised]
  expect(details.slice(-reports.length)).toMatchObject(reports)
  expect(downgrade.at(-1)?.[1]).toBe('lose' in play ? '1-1' : undefined)
  expect(upgrade.at(-1)?.[1]).toBe('win' in play ? '1-2' : undefined)

  // Leaves the game and comes back.
  for (const index of [1, 0]) {
    await player.choose(index)
    await player.run(1000)
  }
}
