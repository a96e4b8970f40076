import { readdirSync } from 'node:fs'
import { basename, extname, join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { AssetList, type AssetRow, type Language, type Variant } from '../player/core/assets.ts'
import type { GameInfo } from '../player/core/game-info.ts'
import type { Art, Drawing } from './drawing.ts'
import { digest, Fingerprints, root } from './fingerprint.ts'
import { pageFiles } from './shared/page-files.ts'

/** What a game's asset row says of a sheet. */
export interface Frames {
  width: number
  height: number
  frames?: number
}

/** A file to be made. */
export interface Order {
  /** The module whose table has the drawing, and its name there. */
  module: string
  name: string
  /** "png", "json", "mp3" and so on. */
  format: string
  sheet?: Frames
  /** "@2x" files and those for large layers have twice the pixels. */
  scale: number
  lang: Language
  /** Orders with the same key make the same file. */
  key: string
}

export interface Catalogue {
  /** By the file's name below "assets". */
  orders: Map<string, Order>
  /** Files without a drawing, and what else can't be right. */
  faults: Map<string, string>
  /** All sources that the catalogue and the drawings stand on. */
  sources: Set<string>
}

const trees = [
  { tree: 'pcAssets', touchDevice: false },
  { tree: 'mobileAssets', touchDevice: true },
]

const variants: Omit<Variant, 'touchDevice'>[] = (['cn', 'tw', 'en'] as const).flatMap(game_lang =>
  [1, 2].flatMap(game_ratio => [0, 1].map(game_3d => ({ game_lang, game_ratio, game_3d, ratioRoot: '@2x' }))),
)

const modules = (folder: string, isWanted: (name: string) => boolean) =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter(path => isWanted(basename(path)))
    .map(path => join(root, folder, path))

const load = async <T>(module: string): Promise<T> =>
  (await import(/* @vite-ignore */ pathToFileURL(module).href)).default as T

/** Finds out what the games and the page can ask for, in every language, size and mode, and who draws it. */
export async function takeStock(): Promise<Catalogue> {
  const prints = new Fingerprints()
  const orders = new Map<string, Order>()
  const faults = new Map<string, string>()

  const infos = modules('player/games', name => name === 'info.ts')
  for (const info of infos) prints.of(info)
  const rows = await Promise.all(infos.map(async info => (await load<GameInfo>(info)).assets))

  const drawings = new Map<string, { module: string; drawing: Drawing }>()
  for (const module of [
    ...modules('player/games', name => name === 'art.ts'),
    ...modules('art/shared', name => name.endsWith('.art.ts')),
  ]) {
    for (const [name, drawing] of Object.entries(await load<Art>(module))) {
      if (drawings.has(name)) faults.set(name, `is drawn in ${drawings.get(name)?.module} and in ${module}`)
      drawings.set(name, { module, drawing })
    }
  }

  function order(file: string, sheet?: Frames): Order | undefined {
    const plain = file.replace('@2x.', '.')
    const sharp = plain === file ? 1 : 2
    const candidates: [name: string, scale: number][] = [
      [file, 1],
      [plain, sharp],
      [plain.replace(/_(cn|tw|en)\./, '.'), sharp],
      [plain.replace(/_[12]\./, '_{ratio}.'), plain.includes('_2.') ? 2 : 1],
      [plain.replace('.json', '.png'), 1],
    ]
    const found = candidates.find(([name]) => drawings.has(name))
    if (!found) return
    const [name, scale] = found
    const { module, drawing } = drawings.get(name)!
    const lang = (/_(tw|en)[@.]/.exec(file)?.[1] ?? 'cn') as Language
    const content = { name, format: extname(file).slice(1), sheet, scale, lang }
    const basis =
      drawing.kind === 'sound'
        ? [JSON.stringify(drawing), prints.of(join(root, 'art/synth.ts'))]
        : [JSON.stringify(content), prints.of(module), prints.of(join(root, 'art/paint.ts'))]
    return { ...content, module, key: `${digest(...basis)}.${content.format}` }
  }

  for (const { tree, touchDevice } of trees) {
    const wanted = new Map<string, Frames | undefined>(pageFiles.map(file => [file, undefined]))
    const want = (file: string, frames?: Frames) => {
      const isOther = wanted.has(file) && JSON.stringify(wanted.get(file)) !== JSON.stringify(frames)
      if (isOther) faults.set(`${tree}/${file}`, 'is asked for with frames of different sizes or counts')
      wanted.set(file, frames)
    }
    for (const asset of rows.flatMap(row => variants.flatMap(variant => list(row, { ...variant, touchDevice })))) {
      want(
        asset.file,
        asset.kind === 'sheet' ? { width: asset.width, height: asset.height, frames: asset.frames } : undefined,
      )
      if (asset.kind === 'atlas') want(asset.data)
    }
    for (const [file, frames] of wanted) {
      const found = order(file, frames)
      if (found) orders.set(`${tree}/${file}`, found)
      else faults.set(`${tree}/${file}`, 'has no drawing')
    }
  }
  return { orders, faults, sources: prints.sources }
}

function list(row: AssetRow, variant: Variant) {
  const files = new AssetList()
  row(files, variant)
  return files.assets
}
