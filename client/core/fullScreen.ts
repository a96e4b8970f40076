/** iPhones, and browsers inside other apps, can't show a page in full screen: there the program works without it. */
export const hasFullScreen = () => !!document.fullscreenEnabled

export function fullScreen() {
  if (hasFullScreen()) document.documentElement.requestFullscreen().catch(() => {}) // a browser may still refuse
}
