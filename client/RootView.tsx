import { useEffect } from 'react'
import { RouterProvider } from 'react-router'
import { languages } from '../player/core/languages.ts'
import { LoadingOverlay } from './core/LoadingOverlay.tsx'
import { useStore } from './core/store.ts'
import { Theme, useRem } from './core/Theme.tsx'
import { useTexts } from './core/texts/index.ts'
import { paints } from './core/themes.ts'
import { useRootView } from './core/view.ts'
import { UnkeptScore } from './layout/UnkeptScore.tsx'
import { router } from './router.tsx'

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
      <div id="view" className={caringModel ? 'caring-model' : ''} lang={languages[game_lang]}>
        <RouterProvider key={generation} router={router} />
        <UnkeptScore />
        <LoadingOverlay />
      </div>
    </Theme>
  )
}
