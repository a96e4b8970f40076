/**
 * Whether a frame that has loaded shows our page, which defines `name`. If our page can't be reached, the browser shows
 * an error page of its own.
 */
export const hasOpened = ({ contentDocument, contentWindow }: HTMLIFrameElement, name: string) =>
  !!contentDocument && name in contentWindow!

/** Asks for a frame's page a second time: Safari and Firefox don't say that a frame couldn't reach its page. */
export const isReachable = (address: string) =>
  fetch(address).then(
    ({ ok }) => ok,
    () => false,
  )
