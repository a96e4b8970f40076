import { OWN_FILE, stamped } from './addresses.ts'
import { ANY_NAME, type AtlasFrames, cutOut, framesOf, whole } from './atlas.ts'
import { cut, type Frame, frame, type Picture, painted } from './frame.ts'
import type { Sounds } from './sounds.ts'
import { packed, unpacked } from './unpack.ts'

/** A file that the stage can load, and the key under which it's found. */
export type Asset = { key: string; file: string; packed?: boolean } & (
  | { kind: 'image' }
  | { kind: 'sheet'; width: number; height: number; frames?: number; shown: number; halved?: boolean }
  | { kind: 'sound' }
  | { kind: 'atlas' | 'series'; data: string }
  | { kind: 'data' }
  | { kind: 'outline'; scale: number }
)

/** An outline file: for each shape its polygons, as x and y in turn, in pixels of the shape's picture. */
export type Outlines = Record<string, { shape: number[] }[]>

type Sheet = Extract<Asset, { kind: 'sheet' }>

/** The loaded files of all games of the session, by their keys. */
export class Files {
  private readonly sheets = new Map<string, readonly Frame[]>()
  private readonly atlases = new Map<string, Record<string, Frame>>()
  private readonly counted = new Map<string, readonly Frame[]>()
  private readonly values = new Map<string, unknown>()
  /** Several games may cut the same frames from a file, each under a key of its own: the file is unpacked once. */
  private readonly unpacked = new Map<string, Promise<Frame[]>>()

  constructor(
    private readonly root: string,
    private readonly layerHeight: number,
    /** How large the layer shows pictures: 1 is full size. */
    private readonly shown: number,
    private readonly sounds: Sounds,
  ) {}

  /** The frames of a sheet, or the single one of an image. If the file is missing, the game goes on without it. */
  frames(key: string): readonly Frame[] {
    if (!this.sheets.has(key)) {
      complain(key)
      this.sheets.set(key, [nothing()])
    }
    return this.sheets.get(key)!
  }

  frame(key: string, index = 0): Frame {
    return this.frames(key)[index] ?? nothing()
  }

  /** Frames by their names. */
  atlas(key: string): Readonly<Record<string, Frame>> {
    const get = (frames: Record<string, Frame>, name: string) => frames[name] ?? complain(`${key} ${name}`)
    return new Proxy(this.atlases.get(key) ?? {}, { get })
  }

  /** Frames in the order of their names: 2 comes before 10. */
  series(key: string): readonly Frame[] {
    if (!this.counted.has(key)) complain(key)
    return this.counted.get(key) ?? []
  }

  data<T>(key: string) {
    return this.values.get(key) as T
  }

  /**
   * If one file from an asset package is broken, the program's own files replace all that are loaded with it: they may
   * belong together, as pictures for the two eyes do, or a puzzle and its solution.
   */
  async load(...assets: Asset[]) {
    const files = assets.map(asset => {
      const names = 'data' in asset ? [asset.file, asset.data] : [asset.file]
      return Promise.all(names.map(name => fetched(stamped(`${this.root}/${name}`))))
    })
    try {
      await this.takeAll(assets, files)
    } catch (error) {
      const responses = await Promise.all(files)
      if (!responses.flat().some(({ headers }) => headers.has(OWN_FILE))) throw error
      console.error('The program’s own stands in:', error)
      const own = ({ headers, url }: Response) => fetched(headers.get(OWN_FILE) ?? url)
      const ownFiles = responses.map(of => Promise.all(of.map(own)))
      await this.takeAll(assets, ownFiles)
    }
  }

  /** Fails if a file can't be used, but only once all others have been taken. */
  private async takeAll(assets: Asset[], files: Promise<Response[]>[]) {
    const taken = assets.map(async (asset, i) => {
      try {
        await this.take(asset, await files[i])
      } catch (error) {
        throw new Error(`${asset.file} can't be used: ${error}`)
      }
    })
    await Promise.allSettled(taken)
    await Promise.all(taken)
  }

  private async take(asset: Asset, files: Response[]) {
    const [file, description] = files
    if (asset.kind === 'sound') return this.sounds.load(asset.key, await file.arrayBuffer())
    if (asset.kind === 'data') return void this.values.set(asset.key, await file.json())
    if (asset.kind === 'outline') return void this.values.set(asset.key, this.outlines(await file.json(), asset))
    const frames = (cut: (image: Picture) => Frame[]) => this.unpack(asset, files, cut)
    if (asset.kind === 'image') return void this.sheets.set(asset.key, await frames(image => [frame(image)]))
    if (asset.kind === 'sheet') return void this.sheets.set(asset.key, await frames(image => cutSheet(image, asset)))

    const packing = (await description.json()) as AtlasFrames
    const list = framesOf(packing)
    if (asset.kind === 'atlas') await expectNames(list, description.headers.get(OWN_FILE))
    const parts = await frames(image => cutOut(image, list, packing))
    const series = parts.map((part, i) => whole(part, list[i]))
    if (asset.kind === 'series') this.counted.set(asset.key, series)
    else this.atlases.set(asset.key, Object.fromEntries(series.map((frame, i) => [list[i].name, frame])))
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

/** Throws if a package's atlas lacks a name of the program's own atlas. Any new name will do for `ANY_NAME`. */
async function expectNames(frames: { name: string }[], ownDescription: string | null) {
  if (!ownDescription) return
  const own: AtlasFrames = await (await fetched(ownDescription)).json()
  const [names, ownNames] = [frames, framesOf(own)].map(list => list.map(({ name }) => name))
  if (names.some(name => !ownNames.includes(name))) names.push(ANY_NAME)
  const missing = ownNames.filter(name => !names.includes(name))
  if (missing.length) throw new Error(`it has no frame "${missing.join('", "')}"`)
}

async function fetched(address: string) {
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

/** Most often the picture's name is misspelt. The game's tests fail on this message. */
const complain = (picture: string) => console.error(`There is no picture "${picture}"`)

const nothing = () => painted(1, 1, () => {})
