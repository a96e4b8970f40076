import { useEffect, useState } from 'react'
import { create } from 'zustand'
import type { Answer, Ask } from './service.ts'

/** Both are listed by name, and known to the player by `sname`. */
interface Entry {
  sname: string
  lname: string
}

export interface Game extends Entry {
  /** How it's played: markup, which the player cleans. */
  help: string
}

export interface Pattern extends Entry {
  pid: string
  parameter_json: string
}

export interface Catalogue<Item = Entry> {
  items: Item[]
  /** Three of them, or fewer where there are no more. */
  chosen: Item[]
  choose(place: number, index: number): void
}

/** A list of the catalogue. A new `load` fetches it anew. */
export function useCatalogue<Item>(load: () => Promise<Answer<Item[]> | undefined>): Catalogue<Item> {
  const [{ items, chosen }, set] = useState<{ items: Item[]; chosen: Item[] }>({ items: [], chosen: [] })

  useEffect(() => {
    let isWanted = true
    load().then(answer => {
      if (answer && isWanted) set({ items: answer.data, chosen: answer.data.slice(0, 3) })
    })
    return () => {
      isWanted = false
    }
  }, [load])

  /** The first brings the two that follow it in the list, as far as there are any. */
  function choose(place: number, index: number) {
    const following = place === 0 ? items.slice(index) : []
    set({ items, chosen: chosen.map((old, k) => following[k] ?? (k === place ? items[index] : old)) })
  }

  return { items, chosen, choose }
}

/** How fast and how fine a pattern is, for each code of eyesight from 1. */
export type Parameters = { timerate: string; spatialrate: string }[]

/** By the patterns' numbers. Each is fetched once. */
const useFetched = create<Record<string, Parameters>>(() => ({}))

/** The parameters of these patterns, as far as they have come. */
export function useParameters(ask: Ask, patterns: Pattern[]) {
  const fetched = useFetched()
  useEffect(() => {
    for (const { pid } of patterns) {
      if (useFetched.getState()[pid]) continue
      ask<Parameters>('parameter', { pid }).then(answer => answer && useFetched.setState({ [pid]: answer.data }))
    }
  }, [ask, patterns])
  return patterns.map(({ pid }): Parameters | undefined => fetched[pid])
}
