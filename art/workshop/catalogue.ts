import { readdirSync } from 'node:fs'
import { basename, extname, join, relative } from 'node:path'
import { pathToFileURL } from 'node:url'
import { AssetList, type AssetRow, type Variant } from '../../player/core/assets.ts'
import type { GameInfo } from '../../player/core/game-info.ts'
import { type Language, languageCodes } from '../../player/core/languages.ts'
import type { Art, Drawing } from '../drawing.ts'
import { pageFiles } from '../shared/page-files.ts'
import { digest, Fingerprints, root } from './fingerprint.ts'

/** What a game's asset row says of a sheet. */
export interface Frames {
  width: number
  height: number
  frames?: number
}

/** A file to be made. */
export interface Order {
  /** The module whose table has the drawing, and the drawing's `name` there. */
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
  /** Faults by the file's name: nobody makes it, for example, or nobody needs it. */
  faults: Map<string, string>
  /** When one of these files changes, the catalogue must be made anew. */
  sources: Set<string>
}

const trees = [
  { tree: 'pcAssets', touchDevice: false },
  { tree: 'mobileAssets', touchDevice: true },
]

const variants: Omit<Variant, 'touchDevice'>[] = languageCodes.flatMap(game_lang =>
  [1, 2].flatMap(game_ratio =>
    [0, 1].flatMap(game_3d =>
      [0, 1, 2].map(bad_eye => ({ game_lang, game_ratio, game_3d, bad_eye, ratioRoot: '@2x' })),
    ),
  ),
)

export const modules = (folder: string, ending: string) =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter(path => `/${basename(path)}`.endsWith(ending))
    .map(path => join(root, folder, path))

/** Finds out what the games and the page can ask for, in every language, size and mode, and who draws it. */
export async function takeStock(): Promise<Catalogue> {
  const orders = new Map<string, Order>()
  const faults = new Map<string, string>()
  const prints = new Fingerprints()
  const making = prints.of(join(root, 'art/workshop/make.ts'))

  /** Passes the modules' default exports to `use`. A broken game mustn't stop the others. */
  async function load<T, Result>(paths: string[], use: (content: T) => Result) {
    const loaded = paths.map(async module => {
      try {
        prints.of(module)
        const { default: content } = await import(/* @vite-ignore */ pathToFileURL(module).href)
        return [{ module, content: use(content) }]
      } catch (error) {
        faults.set(relative(root, module), `can't be used: ${error}`)
        return []
      }
    })
    return (await Promise.all(loaded)).flat()
  }

  const rows = await load(modules('player/games', '/info.ts'), ({ assets }: GameInfo) =>
    trees.map(({ touchDevice }) => variants.flatMap(variant => filesOf(assets, { ...variant, touchDevice }))),
  )
  const arts = await load(
    [...modules('player/games', '/art.ts'), ...modules('art/shared', '.art.ts')],
    (art: Art = {}) => Object.entries(art),
  )

  const drawings = new Map<string, { module: string; drawing: Drawing }>()
  for (const { module, content } of arts) {
    for (const [name, drawing] of content) {
      const other = drawings.get(name)?.module
      if (other) faults.set(name, `is made in ${relative(root, other)} and in ${relative(root, module)}`)
      drawings.set(name, { module, drawing })
    }
  }

  for (const [k, { tree }] of trees.entries()) {
    const wanted = new Map<string, Frames | undefined>(pageFiles.map(file => [file, undefined]))
    for (const { file, frames } of rows.flatMap(({ content }) => content[k])) {
      const isOther = wanted.has(file) && JSON.stringify(wanted.get(file)) !== JSON.stringify(frames)
      if (isOther) faults.set(`${tree}/${file}`, 'is asked for with frames of different sizes or counts')
      wanted.set(file, frames)
    }
    for (const [file, frames] of wanted) {
      const found = findDrawing(file, name => drawings.has(name))
      if (!found) {
        faults.set(`${tree}/${file}`, 'is asked for, but made in no art.ts')
        continue
      }
      const { module, drawing } = drawings.get(found.name)!
      if ((drawing.kind === 'sheet') !== !!frames) faults.set(`${tree}/${file}`, `is drawn as ${drawing.kind}`)
      const content = { ...found, format: extname(file).slice(1), sheet: frames }
      const isSound = drawing.kind === 'sound' || drawing.kind === 'speech'
      const basis = isSound ? [JSON.stringify(drawing)] : [JSON.stringify(content), prints.of(module)]
      orders.set(`${tree}/${file}`, { ...content, module, key: `${digest(making, ...basis)}.${content.format}` })
    }
  }
  const used = new Set([...orders.values()].map(({ name }) => name))
  for (const [name, { module }] of drawings) {
    if (!used.has(name)) faults.set(name, `is made in ${relative(root, module)}, but nothing asks for it`)
  }
  return { orders, faults, sources: prints.sources }
}

export function filesOf(row: AssetRow, variant: Variant): { file: string; frames?: Frames }[] {
  const files = new AssetList()
  row(files, variant)
  return files.assets.flatMap(asset => {
    if ('data' in asset) return [{ file: asset.file }, { file: asset.data }]
    if (asset.kind !== 'sheet') return { file: asset.file }
    const { file, width, height, frames, halved } = asset
    const size = halved ? 0.5 : 1
    return { file, frames: { width: size * width, height: size * height, frames } }
  })
}

const languageEnding = new RegExp(`_(${languageCodes.join('|')})\\.`)

/** The file's own drawing, else one for several files: other sizes and languages, or an atlas and its description. */
function findDrawing(file: string, exists: (name: string) => boolean) {
  const plain = file.replace('@2x.', '.')
  const sharp = plain === file ? 1 : 2
  const lang = (languageEnding.exec(plain)?.[1] ?? 'cn') as Language
  return [
    { name: file, scale: 1, lang },
    { name: plain, scale: sharp, lang },
    { name: plain.replace(languageEnding, '.'), scale: sharp, lang },
    { name: plain.replace(/_[12]\./, '_{ratio}.'), scale: plain.includes('_2.') ? 2 : 1, lang },
    { name: plain.replace('.json', '.png'), scale: 1, lang },
  ].find(({ name }) => exists(name))
}
