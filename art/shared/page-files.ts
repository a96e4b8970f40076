/** What the page asks for by itself, whatever the games. */
export const pageFiles: string[] = []
