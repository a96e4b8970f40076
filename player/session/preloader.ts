import { AssetList } from '../core/assets.ts'
import { games } from '../core/games.ts'
import { LMV } from '../core/lmv.ts'
import { openReport } from '../core/report.ts'
import { insist } from '../page/connection.ts'
import type { Asset } from '../stage/files.ts'
import type { State } from '../stage/layer.ts'

const gradeSounds = [
  ...['down1', 'down2', 'down3', 'down4', 'bad', 'improve'].map(kind => `grade_down_${kind}`),
  ...[0, 1, 2, 3, 4, 5].map(praise => `grade_up_${praise}`),
]

/** Each file is loaded alone, but atlases that lie in one folder together. */
function setsOf(assets: Asset[]) {
  const sets = new Map<Asset | string, Asset[]>()
  for (const asset of assets) {
    const set = 'data' in asset ? asset.file.slice(0, asset.file.lastIndexOf('/')) : asset
    sets.set(set, [...(sets.get(set) ?? []), asset])
  }
  return [...sets.values()]
}

/** The layer's first state: opens the report, loads the files of all the session's games, then starts the first. */
export class Preloader implements State {
  /** How many per cent of the files have been loaded. */
  private process = 0

  constructor(private readonly startGame: () => void) {}

  create() {
    const halves = LMV.game_filename.slice(0, LMV.train_count)
    const ids = halves.flat().filter(id => games[id])
    openReport(ids)
    this.load(this.initAssets(ids))
  }

  update() {
    if (this.process === 100) this.startGame()
  }

  /** Loads the files side by side. One that can't be used is reported and left out. */
  private async load(assets: Asset[]) {
    const { files } = LMV.game!
    let done = 0
    const together = async (set: Asset[]) => {
      await insist(() => files.load(...set)).catch(console.error)
      done += set.length
      this.process = (done / assets.length) * 100
    }
    await Promise.all(setsOf(assets).map(together))
  }

  private initAssets(ids: string[]): Asset[] {
    const files = new AssetList()
    for (const row of new Set(ids.map(id => games[id].info.assets))) row(files, LMV)
    for (const key of gradeSounds) files.sound(key, `img/grade_music/${key}.mp3`)
    return files.assets
  }
}
