import { type Asset, type AtlasFrames, type Outlines, OWN_FILE } from '../core/assets.ts'
import { insist } from '../core/connection.ts'
import { stamped } from '../core/stamped.ts'
import { cutOut, framesOf, whole } from './atlas.ts'
import { cut, type Frame, frame, type Picture, painted } from './frame.ts'
import type { Sounds } from './sounds.ts'
import { packed, unpacked } from './unpack.ts'

type Sheet = Extract<Asset, { kind: 'sheet' }>

/** The loaded files of all games of the session, by their keys. */
export class Files {
  private readonly sheets = new Map<string, readonly Frame[]>()
  private readonly atlases = new Map<string, Record<string, Frame>>()
  private readonly values = new Map<string, unknown>()
  /** Games of a session ask for some files under keys of their own; each is unpacked once. */
  private readonly unpacked = new Map<string, Promise<Frame[]>>()

  constructor(
    private readonly root: string,
    private readonly layerHeight: number,
    /** How large the layer shows art. */
    private readonly shown: number,
    private readonly sounds: Sounds,
  ) {}

  /** Loads them side by side and tells after each how many per cent are there. One that fails is reported and left out. */
  async load(assets: Asset[], progress: (percent: number) => void) {
    let done = 0
    const one = async (asset: Asset) => {
      await insist(() => this.read(asset)).catch(error => console.error(`${asset.file} can't be used:`, error))
      progress((++done / assets.length) * 100)
    }
    await Promise.all(assets.map(one))
  }

  /** Without such a picture the game goes on, with nothing to be seen there. */
  frames(key: string): readonly Frame[] {
    if (!this.sheets.has(key)) {
      console.warn(`There is no picture "${key}"`)
      this.sheets.set(key, [nothing()])
    }
    return this.sheets.get(key)!
  }

  frame(key: string, index = 0): Frame {
    return this.frames(key)[index] ?? nothing()
  }

  /** The frames of an atlas by their names. */
  atlas(key: string): Readonly<Record<string, Frame>> {
    return this.atlases.get(key) ?? {}
  }

  /** The same in the order of their names, in which numbers count as numbers. */
  series(key: string): readonly Frame[] {
    return this.sheets.get(key) ?? []
  }

  data<T>(key: string) {
    return this.values.get(key) as T
  }

  /** In place of a package's broken file the program's own is used, an atlas together with its description. */
  private async read(asset: Asset) {
    const names = asset.kind === 'atlas' ? [asset.file, asset.data] : [asset.file]
    const files = await Promise.all(names.map(name => load(stamped(`${this.root}/${name}`))))
    try {
      await this.use(asset, files)
    } catch (error) {
      if (!files.some(({ headers }) => headers.has(OWN_FILE))) throw error
      console.error(`${asset.file} is broken in the package:`, error)
      const own = files.map(({ headers, url }) => load(headers.get(OWN_FILE) ?? url))
      await this.use(asset, await Promise.all(own))
    }
  }

  private async use(asset: Asset, files: Response[]) {
    const [file, description] = files
    if (asset.kind === 'sound') return this.sounds.load(asset.key, await file.arrayBuffer())
    if (asset.kind === 'data') return void this.values.set(asset.key, await file.json())
    if (asset.kind === 'outline') return void this.values.set(asset.key, this.outlines(await file.json(), asset))
    const frames = (cut: (image: Picture) => Frame[]) => this.unpack(asset, files, cut)
    if (asset.kind === 'image') this.sheets.set(asset.key, await frames(image => [frame(image)]))
    if (asset.kind === 'sheet') this.sheets.set(asset.key, await frames(image => cutSheet(image, asset)))
    if (asset.kind === 'atlas') {
      const packing = (await description.json()) as AtlasFrames
      const list = framesOf(packing)
      const parts = await frames(image => cutOut(image, list, packing))
      const series = parts.map((part, i) => whole(part, list[i]))
      this.sheets.set(asset.key, series)
      this.atlases.set(asset.key, Object.fromEntries(series.map((frame, i) => [list[i].name, frame])))
    }
  }

  private async unpack(asset: Asset, files: Response[], cut: (image: Picture) => Frame[]) {
    const file = await files[0].blob()
    const content = JSON.stringify([{ ...asset, key: undefined }, files.map(({ url }) => url)])
    const known = this.unpacked.get(content)
    if (known) return known
    const isHalved = asset.kind === 'sheet' && asset.halved
    const shown = isHalved ? Math.min(this.shown, 0.5) : this.shown
    const frames = asset.packed ? packed(file).then(cut) : unpacked(file, shown, cut)
    this.unpacked.set(content, frames)
    frames.catch(() => this.unpacked.delete(content))
    return frames
  }

  private outlines(outlines: Outlines, { scale }: { scale: number }): Outlines {
    const factor = this.layerHeight * scale
    const resize = (parts: { shape: number[] }[]) => parts.map(({ shape }) => ({ shape: shape.map(v => v * factor) }))
    return Object.fromEntries(Object.entries(outlines).map(([name, parts]) => [name, resize(parts)]))
  }
}

async function load(address: string) {
  const response = await fetch(address)
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`)
  return response
}

function cutSheet(image: Picture, { width, height, frames: count, shown, halved }: Sheet) {
  const inSize = (share: number) => cut(image, share * width, share * height, { count, scale: shown / (share * width) })
  const fits = (frames: Frame[]) => frames.length >= (count ?? 1)
  const frames = [1, ...(halved ? [0.5] : [])].map(inSize).find(fits)
  if (!frames) throw new Error(`it's too small for ${count ?? 1} frames of ${width} × ${height}`)
  return frames
}

const nothing = () => painted(1, 1, () => {})
