import { useEffect } from 'react'
import { create } from 'zustand'
import { shell } from './shell.ts'
import { useStore } from './store.ts'

interface RootView {
  generation: number
  /** The address of the page that is open. None while another is on its way, or when one couldn't be fetched. */
  page?: string
  loading: boolean
  /** How many dialogs are open. */
  dialogs: number
  /** Closes or reloads the page. Set while the patient is asked about it, since a score would be lost. */
  ending?: () => void
}

export const useRootView = create<RootView>(() => ({ generation: 0, loading: false, dialogs: 0 }))

/** A dialog is open: neither a click nor a key may reach what lies behind it. */
export const useIsBehind = () => useRootView(({ dialogs }) => dialogs > 0)

/** Counts a dialog for as long as it is open. */
export function useDialog(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return
    const count = (change: number) => useRootView.setState(({ dialogs }) => ({ dialogs: dialogs + change }))
    count(1)
    return () => count(-1)
  }, [isOpen])
}

/** Creates the current screen anew, with the frame around it. */
export const reload = () => useRootView.setState(({ generation }) => ({ generation: generation + 1 }))

function guard(event: Event) {
  // The browser then asks the patient before it closes or reloads the page: a training would be lost.
  if (!shell) return event.preventDefault()
  // The desktop's window can't ask the patient before it closes, so the client does, if a score would be lost.
  if (!useStore.getState().unkept.length) return
  event.preventDefault()
  // While a page is closing, nothing new is painted, so the patient is asked a moment later.
  setTimeout(() => endPage(() => shell?.close()))
}

export const guardPage = () => window.addEventListener('beforeunload', guard)

/** Runs `end`, which closes or reloads the page. If a score would be lost by that, the patient is asked first. */
export function endPage(end: () => void) {
  if (useStore.getState().unkept.length) useRootView.setState({ ending: end })
  else endNow(end)
}

export function endNow(end: () => void) {
  window.removeEventListener('beforeunload', guard)
  end()
}

export const reopen = () => endPage(() => location.reload())

export const loadingOverlay = {
  show: () => useRootView.setState({ loading: true }),
  hide: () => useRootView.setState({ loading: false }),
}
