/**
 * Whether a frame that has loaded shows our page, which defines `name`. If our page can't be reached, the browser shows
 * an error page of its own.
 */
export const hasOpened = ({ contentDocument, contentWindow }: HTMLIFrameElement, name: string) =>
  !!contentDocument && name in contentWindow!
