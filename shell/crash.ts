const MINUTE = 60_000

/** A page that crashes leaves a full screen without our buttons: it's loaded again, unless that was just done. */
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
