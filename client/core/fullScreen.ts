/** iPhones, and browsers inside other apps, show no page in full screen: there all goes on without it. */
export const hasFullScreen = () => !!document.fullscreenEnabled

export function fullScreen() {
  if (hasFullScreen()) document.documentElement.requestFullscreen().catch(() => {}) // a browser may still refuse
}
