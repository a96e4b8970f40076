import picture from '../pictures/logo.svg'
import { useTexts } from './texts/index.ts'
import { useRootView } from './view.ts'

export function LoadingOverlay() {
  const texts = useTexts()
  const loading = useRootView(state => state.loading)
  return (
    loading && (
      <div className="loading-overlay" role="status">
        <img src={picture} alt="" />
        {texts.loading}
      </div>
    )
  )
}
