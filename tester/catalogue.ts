import { useEffect, useRef, useState } from 'react'
import { create } from 'zustand'
import { type Ask, askList } from './service.ts'

/** A game or a pattern. The lists show `lname`, the player knows it by `sname`. */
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
  /** Three items, or fewer if there are no more. */
  chosen: Item[]
  choose(place: number, index: number): void
}

const useAttempt = create(() => 0)

/** To be called with each choice, even of the same option again: lists that haven't come are asked for again. */
export const askAgain = () => useAttempt.setState(attempt => attempt + 1)

/** A list of the catalogue. A new `load` fetches it anew. */
export function useCatalogue<Item>(load: () => Promise<Item[] | undefined>): Catalogue<Item> {
  const [{ items, chosen }, set] = useState<{ items: Item[]; chosen: Item[] }>({ items: [], chosen: [] })
  const attempt = useAttempt()
  /** The `load` whose list has come or is on its way. */
  const asked = useRef<typeof load>(undefined)

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again
  useEffect(() => {
    if (asked.current === load) return
    asked.current = load
    load().then(items => {
      if (asked.current !== load) return
      if (items) set({ items, chosen: items.slice(0, 3) })
      else asked.current = undefined
    })
  }, [load, attempt])

  /** A choice at the first place also fills the others, with the items that follow in the list. */
  function choose(place: number, index: number) {
    const following = place === 0 ? items.slice(index) : []
    set({ items, chosen: chosen.map((old, k) => following[k] ?? (k === place ? items[index] : old)) })
  }

  return { items, chosen, choose }
}

/** How fast and how fine a pattern is: an entry for each code of eyesight, from code 1 on. */
export type Parameters = Rates[]

interface Rates {
  timerate: string
  spatialrate: string
}

/** Parameters by the `pid` of their pattern. */
const useFetched = create<Record<string, Parameters>>(() => ({}))

/** Each `pid` whose parameters have come or are on their way. */
const requested = new Set<string>()

/** The parameters of these patterns, as far as they have come. */
export function useParameters(ask: Ask, patterns: Pattern[]) {
  const fetched = useFetched()
  const attempt = useAttempt()
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again
  useEffect(() => {
    for (const { pid } of patterns) {
      if (requested.has(pid)) continue
      requested.add(pid)
      askList<Rates>(ask, 'parameter', { pid }).then(rates => {
        if (rates) useFetched.setState({ [pid]: rates })
        else requested.delete(pid)
      })
    }
  }, [ask, patterns, attempt])
  return patterns.map(({ pid }): Parameters | undefined => fetched[pid])
}
