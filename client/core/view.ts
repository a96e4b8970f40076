import { create } from 'zustand'

export const useRootView = create(() => ({ generation: 0, loading: false }))

/** Creates the current screen anew, with the frame around it. */
export const reload = () => useRootView.setState(({ generation }) => ({ generation: generation + 1 }))

export const loadingOverlay = {
  show: () => useRootView.setState({ loading: true }),
  hide: () => useRootView.setState({ loading: false }),
}
