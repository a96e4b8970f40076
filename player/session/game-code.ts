import type { GameInfo } from '../core/game-info.ts'
import { type GameClass, games } from '../core/games.ts'

const infos = import.meta.glob<GameInfo>('../games/*/*/info.ts', { import: 'default' })
const classes = import.meta.glob<GameClass>('../games/*/*/game.ts', { import: 'default' })

const folderOf = (id: string) => `../games/${id.split('_')[0]}/${id}`

/** A prescription may name games that this version doesn't have. */
export const isKnown = (id: string) => `${folderOf(id)}/game.ts` in classes

export async function loadCode(id: string) {
  const folder = folderOf(id)
  games[id] = { info: await infos[`${folder}/info.ts`](), game: await classes[`${folder}/game.ts`]() }
}
