import { AppstoreFilled, CalendarFilled, TrophyFilled } from '@ant-design/icons'
import { useEffect, useState } from 'react'
import { useLocation } from 'react-router'
import { fullScreen, hasFullScreen } from '../core/fullScreen.ts'
import { shell } from '../core/shell.ts'
import { useStore } from '../core/store.ts'
import { useTexts } from '../core/texts/index.ts'
import { useIsBehind } from '../core/view.ts'
import { Calendar } from './calendar/Calendar.tsx'
import { Drop } from './Drop.tsx'
import { NoticeBell } from './NoticeBell.tsx'
import { Patient } from './Patient.tsx'
import { Tool } from './Tool.tsx'
import { useOpenPage } from './useOpenPage.ts'

/** The tool that a page is opened from. */
const toolOf: Record<string, string> = {
  sysInfo: 'more',
  bill: 'more',
  notice: 'notice',
  rank: 'rank',
  personalInfo: 'user',
}

export function PatientTools() {
  const texts = useTexts()
  const page = useLocation().pathname.slice(1)
  const open = useOpenPage()
  const username = useStore(state => state.userInfo.username)
  const [dropDown, setDropDown] = useState<'more' | 'notice'>()
  const [showCalendar, setShowCalendar] = useState(false)

  useEffect(() => {
    const clickElsewhere = ({ target }: MouseEvent) => {
      if (!(target as Element).closest('.tool, .drop')) setDropDown(undefined)
    }
    const openCalendar = ({ origin, data }: MessageEvent) => {
      if (origin === location.origin && data?.action === 'toCalendar') setShowCalendar(true)
    }
    window.addEventListener('click', clickElsewhere)
    window.addEventListener('message', openCalendar)
    return () => {
      window.removeEventListener('click', clickElsewhere)
      window.removeEventListener('message', openCalendar)
    }
  }, [])

  const closeDropDown = () => setDropDown(undefined)

  function toggleFullScreen() {
    closeDropDown()
    if (document.fullscreenElement) document.exitFullscreen()
    else fullScreen()
  }

  function go(...target: Parameters<typeof open>) {
    closeDropDown()
    setShowCalendar(false)
    open(...target)
  }

  // Accounts whose name has ten characters have no part in the check-in and its rewards.
  const checksIn = !!username && username.length !== 10
  const menu = [
    { text: texts.index.sider.sysInfo, act: () => go('sysInfo') },
    { text: texts.index.sider.bill, act: () => go('bill') },
    ...(checksIn ? [{ text: texts.calendar.mall, act: () => go('mall', { anew: false }) }] : []),
    ...(!shell && hasFullScreen() ? [{ text: texts.bar.fullScreen, act: toggleFullScreen }] : []),
  ]

  const isActive = (tool: string) => dropDown === tool || toolOf[page] === tool

  return (
    <div className="tools" inert={useIsBehind()}>
      <Drop
        tool={
          <Tool id="more" name={texts.bar.more} active={isActive('more')} onClick={() => setDropDown('more')}>
            <AppstoreFilled />
          </Tool>
        }
        isOpen={dropDown === 'more'}
        close={closeDropDown}
      >
        {menu.map(({ text, act }) => (
          <button key={text} type="button" onClick={act}>
            {text}
          </button>
        ))}
      </Drop>
      <NoticeBell
        active={isActive('notice')}
        isOpen={dropDown === 'notice'}
        open={() => setDropDown('notice')}
        close={closeDropDown}
        showAll={() => go('notice')}
      />
      <Tool id="rank" name={texts.index.sider.rank} active={isActive('rank')} onClick={() => go('rank')}>
        <TrophyFilled />
        <sup>HOT</sup>
      </Tool>
      {checksIn && (
        <Tool id="calendar" name={texts.calendar.calendar} onClick={() => setShowCalendar(true)}>
          <CalendarFilled />
        </Tool>
      )}
      <Tool id="user" active={isActive('user')} onClick={() => go('personalInfo')}>
        <Patient />
      </Tool>
      <Calendar
        showCalendar={showCalendar}
        closeCalendar={() => setShowCalendar(false)}
        turnClick={target => go(target, { anew: false })}
      />
    </div>
  )
}
