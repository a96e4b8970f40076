import { create } from 'zustand'

export const useRootView = create(() => ({ generation: 0, loading: false }))

/** Creates the current screen anew, with the frame around it. */
export const reload = () => useRootView.setState(({ generation }) => ({ generation: generation + 1 }))

const ask = (event: Event) => event.preventDefault()

/** The browser asks whoever closes the page or loads it anew: a training would be lost. */
export const guardPage = () => window.addEventListener('beforeunload', ask)

/** Loads the page anew, without being asked. */
export function reopen() {
  window.removeEventListener('beforeunload', ask)
  location.reload()
}

export const loadingOverlay = {
  show: () => useRootView.setState({ loading: true }),
  hide: () => useRootView.setState({ loading: false }),
}
