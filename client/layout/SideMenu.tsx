import { LogoutOutlined } from '@ant-design/icons'
import { useEffect, useState } from 'react'
import { useLocation } from 'react-router'
import { useTexts } from '../core/texts/index.ts'
import { useIsBehind } from '../core/view.ts'
import { ExitDialog } from './ExitDialog.tsx'
import { Logo } from './Logo.tsx'
import { menuPages, useMenu } from './menu.ts'
import { menuIcons } from './menuIcons.tsx'
import { useOpenPage } from './useOpenPage.ts'

export function SideMenu() {
  const { sider } = useTexts().index
  const page = useLocation().pathname.slice(1)
  const open = useOpenPage()
  const [leaving, setLeaving] = useState(false)

  const { selected } = useMenu()
  const item = menuPages.find(name => name === page)
  useEffect(() => {
    if (item) useMenu.setState({ selected: item })
  }, [item])

  return (
    <nav className="side-menu" inert={useIsBehind()}>
      <Logo />
      {menuPages.map(name => {
        const MenuIcon = menuIcons[name]
        return (
          <button
            key={name}
            type="button"
            aria-current={name === (item ?? selected) ? 'page' : undefined}
            onClick={() => open(name)}
          >
            <MenuIcon aria-hidden />
            {sider[name]}
          </button>
        )
      })}
      <button type="button" className="exit" onClick={() => setLeaving(true)}>
        <LogoutOutlined aria-hidden />
        {sider.exit}
      </button>
      <ExitDialog open={leaving} onClose={() => setLeaving(false)} />
    </nav>
  )
}
