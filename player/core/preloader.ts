import type { State } from '../stage/layer.ts'
import { type Asset, AssetList } from './assets.ts'
import { games } from './games.ts'
import { LMV } from './lmv.ts'
import { openReport } from './report.ts'

const gradeSounds = [
  ...['down1', 'down2', 'down3', 'down4', 'bad', 'improve'].map(kind => `grade_down_${kind}`),
  ...[0, 1, 2, 3, 4, 5].map(praise => `grade_up_${praise}`),
]

/** The layer's first state: opens the report, loads the files of all games of the session, then starts the first one. */
export class Preloader implements State {
  private process = 0

  constructor(private readonly startGame: () => void) {}

  create() {
    const halves = LMV.game_filename.slice(0, LMV.train_count)
    const ids = halves.flat().filter(id => games[id])
    openReport(ids)
    LMV.game!.files.load(this.initAssets(ids), percent => {
      this.process = percent
    })
  }

  update() {
    if (this.process === 100) this.startGame()
  }

  private initAssets(ids: string[]): Asset[] {
    const files = new AssetList()
    for (const row of new Set(ids.map(id => games[id].info.assets))) row(files, LMV)
    for (const key of gradeSounds) files.sound(key, `img/grade_music/${key}.mp3`)
    return files.assets
  }
}
