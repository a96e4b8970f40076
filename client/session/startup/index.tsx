import { useEffect, useState } from 'react'
import { useNavigate } from 'react-router'
import { shell } from '../../core/shell.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { VersionConfig } from '../../core/version.ts'
import { Logo } from '../../layout/Logo.tsx'
import dinosaur from '../../pictures/dinosaur.svg'
import './startup.css'

/** Notes the version of the pictures and sounds: the program's own, unless newer ones are really there. */
function checkAssetsVersion() {
  const { LMVInfo, current_assets_version, setCurrentAssetsVersion } = useStore.getState()
  const version = shell?.assetsVersion ?? VersionConfig.current_assets_version
  if (version === current_assets_version) return
  if (LMVInfo) setCurrentAssetsVersion(version)
  else useStore.setState({ current_assets_version: version }) // before the first login there are no saved settings
}

/** The first page of the desktop program. */
export default function StartUp() {
  const { update } = useTexts()
  const navigate = useNavigate()
  const [checkPercent, setCheckPercent] = useState(0)

  useEffect(checkAssetsVersion, [])
  useEffect(() => {
    if (checkPercent === 100) return void navigate('/index', { replace: true })
    const frame = requestAnimationFrame(() => setCheckPercent(checkPercent + 2))
    return () => cancelAnimationFrame(frame)
  }, [checkPercent, navigate])

  return (
    <div className="startup">
      <Logo />
      <img src={dinosaur} alt="" />
      <p role="status">{checkPercent > 40 ? update.checking : update.checkingEnv}</p>
      <progress max={100} value={checkPercent} />
    </div>
  )
}
