import type { UpdateOffer } from './loginRecord.ts'

/** A package of new pictures and sounds, as the service offers it. */
export type AssetPackage = Pick<UpdateOffer, 'url' | 'assets_md5' | 'current_assets_version'>

/** What the desktop window tells the page of its own accord. */
export interface Reports {
  /** The search for a newer program: 0 under way, 1 found, 2 none. -1 if search, download or installation failed. */
  message: { status: -1 | 0 | 1 | 2; msg: string }
  downloadProgress: { percent: number; bytesPerSecond: number; transferred: number; total: number }
  /** A newer program is ready to be installed. */
  downloaded: undefined
  /** How much of an asset package has arrived, in per cent. */
  assetsProgress: number
}

/** Sends the page one of the `Reports`. */
export type Report = <Name extends keyof Reports>(name: Name, report: Reports[Name]) => void

/** What the desktop window does for the page. In a browser there is no shell. */
export interface Shell {
  platform: 'darwin' | 'win32' | 'linux'
  /** Such as "zh-TW". */
  locale: string
  /** Such as "TW". */
  countryCode: string
  /** The version of the pictures and sounds that came by an update; none if the program's own are in use. */
  assetsVersion?: string
  /** The service's own address. The client itself asks the window's address, which passes requests on. */
  service: string

  close(): void
  /** A full-screen window on a Mac can't be minimised: it leaves the full screen. */
  minimise(): void
  fullScreen(): void
  relaunch(): void

  /** Passwords in the operating system's protected storage, by account name; none where there is no such storage. */
  passwords?: {
    get(username: string): Promise<string | undefined>
    set(username: string, password: string): Promise<void>
    delete(username: string): Promise<void>
  }

  printers(): Promise<string[]>
  /** Opens the system's print dialog for a whole document, which can use the client's style sheets. */
  print(html: string): Promise<void>
  /** Asks where the next PDF is to be saved. False when the patient changes their mind. */
  choosePdf(): Promise<boolean>
  /** Saves a document at the place that the patient has chosen in `choosePdf`. Each choice is good for one document. */
  writePdf(html: string): Promise<void>

  /** Says where newer programs are to be found. */
  initAutoUpdate(feed: string): void
  /** Looks for a newer program and fetches it; `on` tells how that goes. */
  checkUpdate(): void
  /** Ends the program, installs the one that was fetched and starts it. */
  updateNow(): void
  /** Removes what earlier updates of the program left. */
  deletePackage(): void
  /** Fetches new pictures and sounds, which are used from then on. False if they came whole but can't be used. */
  updateAssets(offer: AssetPackage): Promise<boolean>

  /** Calls the listener with each report until the returned function is called. */
  on<Name extends keyof Reports>(name: Name, listener: (report: Reports[Name]) => void): () => void
}

declare global {
  interface Window {
    /** In tests the shell may lack some functions. */
    shell?: Partial<Shell>
  }
}

export const shell = window.shell as Shell | undefined
