import { message } from 'antd'
import { create } from 'zustand'
import type { UpdateOffer } from '../../core/loginRecord.ts'
import { shell } from '../../core/shell.ts'
import { useStore } from '../../core/store.ts'
import { currentTexts } from '../../core/texts/index.ts'
import { VersionConfig } from '../../core/version.ts'
import { endPage, guardPage } from '../../core/view.ts'
import { isOlder } from './isOlder.ts'

const PROGRAM = 1
const ASSETS = 2

interface Updates {
  /** The updater knows where to look. */
  initAutoUpdateFlag: boolean
  /** The updater is busy, or the patient has put the update off: no need to ask again. */
  autoUpdateFlag: boolean
  /** The update that the dialog shows, as soon as neither a session nor its result is in the way. */
  offer?: UpdateOffer
  /** The program is about to restart with an update, which a Mac unpacks first. Until then nothing may begin. */
  isInstalling: boolean
  /** How much of an asset package has arrived, in per cent. */
  downloadPercent: number
}

export const useUpdates = create<Updates>(() => ({
  initAutoUpdateFlag: false,
  autoUpdateFlag: false,
  isInstalling: false,
  downloadPercent: 0,
}))

const isProgram = (offer?: UpdateOffer) => offer?.type === PROGRAM
export const isAssets = (offer?: UpdateOffer) => offer?.type === ASSETS

/** Looks whether the service offers something newer, each time the patient comes to the training home. */
export function checkUpdates() {
  const { userInfo, current_assets_version } = useStore.getState()
  const offer = userInfo.update
  if (!shell || !offer || useUpdates.getState().isInstalling) return
  if (isProgram(offer) && isOlder(VersionConfig.version, offer.current_version)) updateProgram(offer)
  else if (isAssets(offer) && isOlder(current_assets_version, offer.current_assets_version)) updateAssets(offer)
  else shell.deletePackage()
}

function updateProgram({ url }: UpdateOffer) {
  const { initAutoUpdateFlag, autoUpdateFlag } = useUpdates.getState()
  if (!initAutoUpdateFlag) {
    shell!.on('message', ({ status }) => {
      useUpdates.setState({ autoUpdateFlag: status === 0 || status === 1 })
      if (status === -1) stayOpen()
    })
    shell!.on('downloaded', offerProgram)
    shell!.initAutoUpdate(url)
  }
  if (!autoUpdateFlag) shell!.checkUpdate()
  useUpdates.setState({ initAutoUpdateFlag: true, autoUpdateFlag: true })
}

/** Offers the program that has arrived, unless another patient has logged in whom the service doesn't offer it. */
function offerProgram() {
  const { update } = useStore.getState().userInfo
  useUpdates.setState({ autoUpdateFlag: false, ...(isProgram(update) && { offer: update }) })
}

useStore.subscribe(({ isLogin }) => {
  const { offer, isInstalling } = useUpdates.getState()
  if (!isLogin && isProgram(offer) && !isInstalling) useUpdates.setState({ offer: undefined })
})

export const notNowUpdate = () => useUpdates.setState({ offer: undefined, autoUpdateFlag: true })

export function updateNow() {
  const { offer } = useUpdates.getState()
  useUpdates.setState({ offer: undefined })
  endPage(() => {
    useUpdates.setState({ offer, isInstalling: true })
    shell!.updateNow()
  })
}

/** The newer program can't be installed: this one goes on. */
function stayOpen() {
  if (!useUpdates.getState().isInstalling) return
  useUpdates.setState({ offer: undefined, isInstalling: false })
  guardPage()
}

/** Waits for the end of the guide, since a new patient is shown it only once. */
const guideIsOver = () =>
  new Promise<void>(resolve => {
    const look = () => {
      if (!useStore.getState().firstLogin) resolve()
    }
    look()
    useStore.subscribe(look)
  })

/** The digest of a package that has come whole and can't be used: it isn't fetched again in this run. */
let broken: string | undefined

async function updateAssets(offer: UpdateOffer) {
  const { url, assets_md5, current_assets_version } = offer
  if (assets_md5 === broken || useUpdates.getState().offer) return
  useUpdates.setState({ offer, downloadPercent: 0 })
  const stop = shell!.on('assetsProgress', downloadPercent => useUpdates.setState({ downloadPercent }))
  try {
    if (!(await shell!.updateAssets({ url, assets_md5, current_assets_version }))) {
      broken = assets_md5
      throw new Error('The package is broken')
    }
    useStore.getState().setCurrentAssetsVersion(current_assets_version)
    await guideIsOver()
    await new Promise(resolve => setTimeout(resolve, 1000)) // to read why the window closes
    endPage(() => shell!.relaunch())
  } catch {
    message.error(currentTexts().update.downloadError)
  }
  stop()
  useUpdates.setState({ offer: undefined })
}
