const MINUTE = 60_000

/** A crash leaves the patient stuck in full screen, so the page is loaded again, at most once a minute. */
export function afterCrash(reload: () => void, giveUp: (crash: string) => void) {
  let reloaded = Number.NEGATIVE_INFINITY
  return (reason: string, code: number) => {
    const crash = `The page has ended: ${reason} (${code})`
    if (performance.now() - reloaded < MINUTE) return giveUp(crash)
    console.error(crash)
    reloaded = performance.now()
    reload()
  }
}
