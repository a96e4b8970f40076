import type { Asset, AtlasFrames, Outlines, PackedFrame } from '../core/assets.ts'
import { insist } from '../core/connection.ts'
import { stamped } from '../core/stamped.ts'
import { cut, type Frame, frame, type Picture, painted, turnedBack } from './frame.ts'
import type { Sounds } from './sounds.ts'
import { packed, unpacked } from './unpack.ts'

type Sheet = Extract<Asset, { kind: 'sheet' }>

/** The loaded files of all games of the session, by their keys. */
export class Files {
  private readonly sheets = new Map<string, Frame[]>()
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

  /** The named frames of an atlas, in the order of its file. */
  atlas(key: string): Readonly<Record<string, Frame>> {
    return this.atlases.get(key) ?? {}
  }

  data<T>(key: string) {
    return this.values.get(key) as T
  }

  private async read(asset: Asset) {
    const response = await this.fetch(asset.file)
    if (asset.kind === 'sound') return this.sounds.load(asset.key, await response.arrayBuffer())
    if (asset.kind === 'data') return void this.values.set(asset.key, await response.json())
    if (asset.kind === 'outline') return void this.values.set(asset.key, this.outlines(await response.json(), asset))
    const file = await response.blob()
    const frames = (cut: (image: Picture) => Frame[]) => this.unpack(asset, file, cut)
    if (asset.kind === 'image') this.sheets.set(asset.key, await frames(image => [frame(image)]))
    if (asset.kind === 'sheet') this.sheets.set(asset.key, await frames(image => cutSheet(image, asset)))
    if (asset.kind === 'atlas') {
      const { frames: list } = (await (await this.fetch(asset.data)).json()) as AtlasFrames
      const places = Array.isArray(list) ? list.map(place => [place.filename, place] as const) : Object.entries(list)
      const parts = await frames(image => places.map(([, place]) => cutOut(image, place)))
      this.atlases.set(asset.key, Object.fromEntries(places.map(([name, place], i) => [name, whole(parts[i], place)])))
    }
  }

  private unpack(asset: Asset, file: Blob, cut: (image: Picture) => Frame[]) {
    const content = JSON.stringify({ ...asset, key: undefined })
    const known = this.unpacked.get(content)
    if (known) return known
    const isHalved = asset.kind === 'sheet' && asset.halved
    const shown = isHalved ? Math.min(this.shown, 0.5) : this.shown
    const frames = asset.packed ? packed(file).then(cut) : unpacked(file, shown, cut)
    this.unpacked.set(content, frames)
    frames.catch(() => this.unpacked.delete(content))
    return frames
  }

  private async fetch(file: string) {
    const response = await fetch(stamped(`${this.root}/${file}`))
    if (!response.ok) throw new Error(`${response.status} ${response.statusText}`)
    return response
  }

  private outlines(outlines: Outlines, { scale, shapes }: { scale: number; shapes?: string[] }): Outlines {
    const factor = this.layerHeight * scale
    const resize = (parts: { shape: number[] }[]) => parts.map(({ shape }) => ({ shape: shape.map(v => v * factor) }))
    const wanted = Object.entries(outlines).filter(([name]) => !shapes || shapes.includes(name))
    return Object.fromEntries(wanted.map(([name, parts]) => [name, resize(parts)]))
  }
}

function cutSheet(image: Picture, { width, height, frames: count, shown, halved }: Sheet) {
  const inSize = (share: number) => cut(image, share * width, share * height, { count, scale: shown / (share * width) })
  const frames = inSize(1)
  return halved && frames.length < count! ? inSize(0.5) : frames
}

const cutOut = (image: Picture, { rotated, frame: { x, y, w, h } }: PackedFrame) =>
  rotated ? frame(image, x, y, h, w) : frame(image, x, y, w, h)

/** Upright, and with the margins that were cut off. */
function whole(part: Frame, { rotated, spriteSourceSize: { x, y }, sourceSize: { w, h } }: PackedFrame): Frame {
  const upright = rotated ? turnedBack(part) : part
  return { ...upright, left: upright.left + x, top: upright.top + y, width: w, height: h }
}

const nothing = () => painted(1, 1, () => {})
