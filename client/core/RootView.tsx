import { useEffect } from 'react'
import { RouterProvider } from 'react-router'
import { UnkeptScore } from '../layout/UnkeptScore.tsx'
import { LoadingOverlay } from './LoadingOverlay.tsx'
import { router } from './router.tsx'
import { useStore } from './store.ts'
import { Theme, useRem } from './Theme.tsx'
import { useTexts } from './texts/index.ts'
import { paints } from './themes.ts'
import { useRootView } from './view.ts'

export function RootView() {
  const { themecolor, caringModel, game_lang } = useStore()
  const { primary, accent, text, onTheme, onPrimary } = paints(themecolor)
  const colors = `--theme: ${themecolor}; --on-theme: ${onTheme}; --primary: ${primary}; --on-primary: ${onPrimary}`
  const generation = useRootView(state => state.generation)
  const { title } = useTexts()
  useEffect(() => {
    document.title = title
  }, [title])

  return (
    <Theme>
      <style>{`:root { font-size: ${useRem()}px; ${colors}; --accent: ${accent}; --text: ${text} }`}</style>
      <div
        id="view"
        className={caringModel ? 'caring-model' : ''}
        lang={{ cn: 'zh-Hans', tw: 'zh-Hant', en: 'en' }[game_lang]}
      >
        <RouterProvider key={generation} router={router} />
        <UnkeptScore />
        <LoadingOverlay />
      </div>
    </Theme>
  )
}
