import { hasOpened, isReachable } from '../../core/frame.ts'
import { useStore } from '../../core/store.ts'
import { VersionConfig } from '../../core/version.ts'

/** The black element that covers the whole window and holds the player's frame. */
const play = () => document.getElementById('play')!

/** Brings the player in front of the client, or back behind it. No key reaches what lies behind. */
export function showPlayer(show: boolean) {
  play().style.zIndex = show ? '1000' : '-1'
  play().inert = !show
  document.getElementById('root')!.inert = show
}

function addIframe() {
  const frame = document.createElement('iframe')
  frame.id = frame.name = 'player'
  frame.allow = 'fullscreen'
  play().append(frame)
  return frame
}

/** The player's frame. It's made once and kept; between sessions it's empty. */
const player = () => (document.getElementById('player') as HTMLIFrameElement | null) ?? addIframe()

/** Opens a page in the player's frame, without an entry in the history: going back mustn't lead into an old session. */
const open = (address: string) => player().contentWindow!.location.replace(address)

/** Opens the player's page. False when it can't be reached, or only a part of it has come. */
export function loadPlayer() {
  const { resourceUrl, game_lang, userInfo } = useStore.getState()
  const query = new URLSearchParams({
    lang: game_lang,
    version: String(VersionConfig.version_code),
    user: userInfo.username,
  })
  const address = new URL(`${resourceUrl}/assets/pcPlayer.html?${query}`, location.href).href
  const frame = player()
  return new Promise<boolean>(resolve => {
    frame.onload = () => {
      if (frame.contentDocument?.URL !== 'about:blank') resolve(hasOpened(frame, 'LMVPlayerInit'))
    }
    open(address)
    isReachable(address).then(isThere => isThere || resolve(false))
  })
}

/** A sentence on why the player can't begin this session; nothing if it can. */
export const obstacleTo = (config: object) =>
  (player().contentWindow as unknown as { LMVObstacle(config: object): string | undefined }).LMVObstacle(config)

export const tellPlayer = (action: string, config: object) =>
  player().contentWindow!.postMessage({ action, config }, location.origin)

export function closePlayer() {
  showPlayer(false)
  open('about:blank')
}

export const isPlayer = (source: unknown) => source === player().contentWindow

/** For patients who use a screen reader. */
export function namePlayer(title: string) {
  player().title = title
}
