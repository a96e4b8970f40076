import type { SKRSContext2D } from '@napi-rs/canvas'
import type { Language } from '../player/core/languages.ts'
import type { Sound, Speech } from './sound.ts'

/** A canvas context in the drawing's own units, whatever the size of the file. */
export type Brush = SKRSContext2D

export interface Moment {
  /** The frame to paint, from 0. The sheet has `frames` in all. */
  frame: number
  frames: number
  lang: Language
}

export type Paint = (g: Brush, moment: Moment) => void

export interface Image {
  kind: 'image'
  width: number
  height: number
  /** Pixels of the file for a unit of the drawing; "@2x" files have twice as many. */
  scale: number
  paint: Paint
  fewColours?: boolean
}

/** Frames in one file, drawn in units of their own: the game's `info.ts` says how large they are in the file. */
export interface Sheet {
  kind: 'sheet'
  width: number
  height: number
  frames?: number
  paint: Paint
  fewColours?: boolean
}

export interface Atlas {
  kind: 'atlas'
  frames: Record<string, Image>
}

export interface Data {
  kind: 'data'
  value: () => unknown
}

export type Drawing = Image | Sheet | Atlas | Data | Sound | Speech

/** What a game's `art.ts` exports: its files below the asset root, and what is in them. */
export type Art = Record<string, Drawing>

/** `fewColours` gives the file 256 colours and a third of the size: not for noise, and never for art for one eye. */
export const image = (
  width: number,
  height: number,
  paint: Paint,
  { scale = 1, fewColours }: { scale?: number; fewColours?: boolean } = {},
): Image => ({ kind: 'image', width, height, scale, paint, fewColours })

/** Give `frames` only if the game's `info.ts` doesn't say how many there are. */
export const sheet = (
  width: number,
  height: number,
  paint: Paint,
  { frames, fewColours }: { frames?: number; fewColours?: boolean } = {},
): Sheet => ({ kind: 'sheet', width, height, frames, paint, fewColours })

/**
 * Named images in one file; their description in the ".json" beside it comes by itself. Games that find images by
 * number count in the order of the names. If a game finds them by name, a clinic's own file must have all names: add
 * none that isn't shown.
 */
export const atlas = (frames: Record<string, Image>): Atlas => ({ kind: 'atlas', frames })

/** A file with JSON of any content. */
export const data = (value: () => unknown): Data => ({ kind: 'data', value })

export type Point = [x: number, y: number]

/** A table for files that differ by a number or a name: `each([1, 2, 3], n => [`ball${n}.png`, ball(n)])`. */
export const each = <Key, Value>(
  keys: Iterable<Key>,
  entry: (key: Key, index: number) => [string, Value],
): Record<string, Value> => Object.fromEntries([...keys].map(entry))
