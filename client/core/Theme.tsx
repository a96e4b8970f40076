import { ConfigProvider } from 'antd'
import enUS from 'antd/locale/en_US'
import zhCN from 'antd/locale/zh_CN'
import zhTW from 'antd/locale/zh_TW'
import { type ReactNode, useSyncExternalStore } from 'react'
import { EmptyList } from './EmptyList.tsx'
import { useStore } from './store.ts'
import { paints } from './themes.ts'

const locales = { cn: zhCN, tw: zhTW, en: enUS }

function onResize(changed: () => void) {
  window.addEventListener('resize', changed)
  return () => window.removeEventListener('resize', changed)
}

/** The size of 1rem in pixels, and so of nearly everything: it grows with the window, and is larger in caring mode. */
export function useRem() {
  const caring = useStore(state => state.caringModel)
  const rem = useSyncExternalStore(onResize, () => Math.min(innerWidth / 80, innerHeight / 45))
  return Math.min(Math.max(rem, 14), 22) * (caring ? 1.1 : 1)
}

/** Gives Ant Design's components the patient's colour, language and size. */
export function Theme({ children }: { children: ReactNode }) {
  const language = useStore(state => state.game_lang)
  const { primary, text, onPrimary } = paints(useStore(state => state.themecolor))
  const rem = useRem()
  return (
    <ConfigProvider
      locale={locales[language]}
      button={{ autoInsertSpace: false }}
      tag={{ style: { color: 'inherit' } }} // Ant Design's own colours are too pale for text
      renderEmpty={() => <EmptyList />}
      theme={{
        token: {
          colorPrimary: primary,
          colorInfo: primary,
          colorLink: text,
          colorTextBase: '#1f2d24',
          // Darker than Ant Design's own, so that warnings and placeholders can be read.
          colorError: '#d42a2a',
          colorTextPlaceholder: '#6b7670',
          fontFamily: 'inherit',
          fontSize: rem,
          sizeUnit: rem / 4,
          controlHeight: rem * 2.5,
          borderRadius: rem / 2,
          // With less motion Ant Design's styles stand still, but its components would wait for the motion's end.
          motion: !matchMedia('(prefers-reduced-motion: reduce)').matches,
        },
        components: {
          // Ant Design's own colours make buttons hard to read on light themes, and under the pointer.
          Button: {
            primaryColor: onPrimary,
            colorPrimaryHover: primary,
            defaultHoverColor: text,
            defaultActiveColor: text,
          },
          Tabs: { itemSelectedColor: text, itemHoverColor: text },
        },
      }}
    >
      {children}
    </ConfigProvider>
  )
}

// Messages that aren't shown by a component need the theme as well.
ConfigProvider.config({ holderRender: children => <Theme>{children}</Theme> })
