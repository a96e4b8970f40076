import { message } from 'antd'
import { create } from 'zustand'
import { type AssetPackage, shell } from '../../core/shell.ts'
import { useStore } from '../../core/store.ts'
import { currentTexts } from '../../core/texts/index.ts'
import { VersionConfig } from '../../core/version.ts'
import { isOlder } from './isOlder.ts'

const PROGRAM = 1
const ASSETS = 2

/** What the service has that may be newer than what runs here. */
export interface UpdateOffer extends AssetPackage {
  type: number
  current_version: string
  title: string
  /** The change notes, separated by "；". An offer of nothing has none. */
  message?: string
  /** 0 when the patient may put it off. */
  status: number
}

interface Updates {
  /** The updater knows where to look. */
  initAutoUpdateFlag: boolean
  /** It's looking or fetching, or the patient has put it off: no need to ask again. */
  autoUpdateFlag: boolean
  /** The dialog is open. */
  show: boolean
  /** It tells how far an asset package has come, in place of what is new. */
  assetsShow: boolean
  downloadPercent: number
}

export const useUpdates = create<Updates>(() => ({
  initAutoUpdateFlag: false,
  autoUpdateFlag: false,
  show: false,
  assetsShow: false,
  downloadPercent: 0,
}))

/** Looks whether the service offers something newer, each time the patient comes to the training home. */
export function checkUpdates() {
  const { userInfo, current_assets_version } = useStore.getState()
  const offer = userInfo.update
  if (!shell || !offer) return
  const type = Number(offer.type)
  if (type === PROGRAM && isOlder(VersionConfig.version, offer.current_version)) updateProgram(offer)
  else if (type === ASSETS && isOlder(current_assets_version, offer.current_assets_version)) updateAssets(offer)
  else shell.deletePackage()
}

function updateProgram({ url }: UpdateOffer) {
  const { initAutoUpdateFlag, autoUpdateFlag } = useUpdates.getState()
  if (!initAutoUpdateFlag) {
    shell!.on('message', ({ status }) => useUpdates.setState({ autoUpdateFlag: status === 0 || status === 1 }))
    shell!.on('downloaded', () => useUpdates.setState({ autoUpdateFlag: false, show: true, assetsShow: false }))
    shell!.initAutoUpdate(url)
  }
  if (!autoUpdateFlag) shell!.checkUpdate()
  useUpdates.setState({ initAutoUpdateFlag: true, autoUpdateFlag: true })
}

export const notNowUpdate = () => useUpdates.setState({ show: false, autoUpdateFlag: true })

export function updateNow() {
  useUpdates.setState({ show: false })
  shell!.updateNow()
}

/** The digest of a package that couldn't be installed: it won't get better in this run. */
let failed: string | undefined

async function updateAssets({ url, assets_md5, current_assets_version }: UpdateOffer) {
  if (assets_md5 === failed || useUpdates.getState().show) return
  useUpdates.setState({ show: true, assetsShow: true, downloadPercent: 0 })
  const stop = shell!.on('assetsProgress', downloadPercent => useUpdates.setState({ downloadPercent }))
  try {
    await shell!.updateAssets({ url, assets_md5, current_assets_version })
    useStore.getState().setCurrentAssetsVersion(current_assets_version)
    await new Promise(resolve => setTimeout(resolve, 1000)) // to read why the window closes
    shell!.relaunch()
  } catch {
    failed = assets_md5
    message.error(currentTexts().update.downloadError)
  }
  stop()
  useUpdates.setState({ show: false })
}
