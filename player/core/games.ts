import { insist } from './connection.ts'
import type { LMVGame } from './game.ts'
import type { GameInfo } from './game-info.ts'

type GameClass = new (id: string) => LMVGame

const infos = import.meta.glob<GameInfo>('../games/*/*/info.ts', { import: 'default' })
const classes = import.meta.glob<GameClass>('../games/*/*/game.ts', { import: 'default' })

/** The games of this session, by their ids. */
export const games: Record<string, { info: GameInfo; game: GameClass }> = {}

const folderOf = (id: string) => `../games/${id.split('_')[0]}/${id}`

/** A prescription may name games that this version doesn't have. */
export const isKnown = (id: string) => `${folderOf(id)}/game.ts` in classes

export async function loadCode(id: string) {
  const folder = folderOf(id)
  const [info, game] = [infos[`${folder}/info.ts`], classes[`${folder}/game.ts`]]
  if (!info || !game) throw new Error(`There is no game ${id}`)
  games[id] = await insist(async () => ({ info: await info(), game: await game() }))
}
