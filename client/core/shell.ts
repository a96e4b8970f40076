/** What the desktop window does for the page. In a browser there is none. */
export interface Shell {
  platform: 'darwin' | 'win32' | 'linux'
  /** Such as "zh-TW". */
  locale: string
  /** Such as "TW". */
  countryCode: string
  close(): void
  minimise(): void
  /** Passwords in the operating system's protected storage, by account name; none where there is no such storage. */
  passwords?: {
    get(username: string): Promise<string | undefined>
    set(username: string, password: string): Promise<void>
    delete(username: string): Promise<void>
  }
}

declare global {
  interface Window {
    shell?: Shell
  }
}

export const shell = window.shell
