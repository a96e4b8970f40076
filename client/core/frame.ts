/**
 * Whether a frame that has loaded shows our page, which defines `name`. Instead of a page that can't be reached, the browser
 * shows one of its own.
 */
export const hasOpened = ({ contentDocument, contentWindow }: HTMLIFrameElement, name: string) =>
  !!contentDocument && name in contentWindow!
