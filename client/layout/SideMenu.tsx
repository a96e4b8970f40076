import { LogoutOutlined } from '@ant-design/icons'
import { useEffect, useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { isBuilt } from '../core/router.tsx'
import { useTexts } from '../core/texts/index.ts'
import { reload } from '../core/view.ts'
import { ExitDialog } from './ExitDialog.tsx'
import { Logo } from './Logo.tsx'
import { menuIcons } from './menuIcons.tsx'

const items = (['index', 'medicalRec', 'improve', 'setting', 'trainRec', 'bbs', 'baike'] as const).filter(isBuilt)

export function SideMenu() {
  const { sider } = useTexts().index
  const page = useLocation().pathname.slice(1)
  const navigate = useNavigate()
  const [leaving, setLeaving] = useState(false)

  // On a page that isn't in the menu, the item selected before stays selected.
  const [selected, setSelected] = useState<string>('index')
  const item = items.find(name => name === page)
  useEffect(() => {
    if (item) setSelected(item)
  }, [item])

  return (
    <nav className="side-menu">
      <Logo />
      {items.map(name => {
        const MenuIcon = menuIcons[name]
        return (
          <button
            key={name}
            type="button"
            aria-current={name === (item ?? selected) ? 'page' : undefined}
            onClick={() => (name === page ? reload() : navigate(`/${name}`))}
          >
            <MenuIcon />
            {sider[name]}
          </button>
        )
      })}
      <button type="button" className="exit" onClick={() => setLeaving(true)}>
        <LogoutOutlined />
        {sider.exit}
      </button>
      <ExitDialog open={leaving} onClose={() => setLeaving(false)} />
    </nav>
  )
}
