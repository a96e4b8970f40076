import { BellFilled, CalendarFilled, MoreOutlined, TrophyFilled } from '@ant-design/icons'
import { type ReactNode, useEffect, useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { EmptyList } from '../core/EmptyList.tsx'
import type { Notice } from '../core/loginRecord.ts'
import { isBuilt } from '../core/router.tsx'
import { ApiClient } from '../core/serviceClient.ts'
import { shell } from '../core/shell.ts'
import { useStore } from '../core/store.ts'
import { useTexts } from '../core/texts/index.ts'
import { reload } from '../core/view.ts'
import { Calendar } from './calendar/Calendar.tsx'
import { MyModal } from './MyModal.tsx'
import { NoticeArticle } from './NoticeArticle.tsx'
import { Patient } from './Patient.tsx'

/** The tool that a page is opened from. */
const toolOf: Record<string, string> = {
  sysInfo: 'more',
  bill: 'more',
  notice: 'notice',
  rank: 'rank',
  personalInfo: 'user',
}

function toggleFullScreen() {
  if (document.fullscreenElement) document.exitFullscreen()
  else document.documentElement.requestFullscreen()
}

export function PatientTools() {
  const texts = useTexts()
  const page = useLocation().pathname.slice(1)
  const navigate = useNavigate()
  const username = useStore(state => state.userInfo.username)
  const [dropDown, setDropDown] = useState<string>()
  const [calendar, setCalendar] = useState(false)
  const [notices, setNotices] = useState<Notice[]>()
  const [notice, setNotice] = useState<Notice>()

  useEffect(() => {
    const closeDropDown = ({ target }: MouseEvent) => {
      if (!(target as Element).closest('.tools')) setDropDown(undefined)
    }
    const openCalendar = ({ origin, data }: MessageEvent) => {
      if (origin === location.origin && data?.action === 'toCalendar') setCalendar(true)
    }
    window.addEventListener('click', closeDropDown)
    window.addEventListener('message', openCalendar)
    return () => {
      window.removeEventListener('click', closeDropDown)
      window.removeEventListener('message', openCalendar)
    }
  }, [])

  function go(target: string) {
    setDropDown(undefined)
    setCalendar(false)
    if (target !== page) navigate(`/${target}`)
    else if (target !== 'mall') reload()
  }

  async function openNotices() {
    setDropDown('notice')
    const answer = await ApiClient.getNotices({ count: 10 }).catch(() => undefined)
    setNotices(answer?.data.content ?? [])
  }

  function openNotice(chosen: Notice) {
    setDropDown(undefined)
    setNotice(chosen)
  }

  // Accounts whose name has ten characters have no part in the check-in and its rewards.
  const checksIn = !!username && username.length !== 10
  const pages = [
    { page: 'sysInfo', text: texts.index.sider.sysInfo },
    { page: 'bill', text: texts.index.sider.bill },
    { page: 'mall', text: texts.calendar.mall, hidden: !checksIn },
  ]
  const menu = [
    ...pages.filter(item => isBuilt(item.page) && !item.hidden).map(item => ({ ...item, act: () => go(item.page) })),
    ...(shell ? [] : [{ text: texts.bar.fullScreen, act: toggleFullScreen }]),
  ]

  const tool = (id: string, icon: ReactNode, act: () => void) => (
    <button type="button" id={id} className="tool" aria-pressed={dropDown === id || toolOf[page] === id} onClick={act}>
      {icon}
    </button>
  )

  return (
    <div className="tools">
      {menu.length > 0 && (
        <div className="drop">
          {tool('more', <MoreOutlined />, () => setDropDown('more'))}
          {dropDown === 'more' && (
            <menu className="drop-down">
              {menu.map(({ text, act }) => (
                <button key={text} type="button" onClick={act}>
                  {text}
                </button>
              ))}
            </menu>
          )}
        </div>
      )}
      <div className="drop">
        {tool('notice', <BellFilled />, openNotices)}
        {dropDown === 'notice' && notices && (
          <NoticeList
            notices={notices}
            onChoose={openNotice}
            onShowAll={isBuilt('notice') ? () => go('notice') : undefined}
          />
        )}
      </div>
      {isBuilt('rank') &&
        tool(
          'rank',
          <>
            <TrophyFilled />
            <sup>HOT</sup>
          </>,
          () => go('rank'),
        )}
      {checksIn && tool('calendar', <CalendarFilled />, () => setCalendar(true))}
      {tool('user', <Patient />, () => isBuilt('personalInfo') && go('personalInfo'))}
      <MyModal showModal={!!notice} width={820} handleCancel={() => setNotice(undefined)}>
        {notice && <NoticeArticle notice={notice} links="dead" />}
      </MyModal>
      <Calendar
        showCalendar={calendar}
        closeCalendar={() => setCalendar(false)}
        turnClick={target => (target === page ? setCalendar(false) : go(target))}
      />
    </div>
  )
}

interface NoticeListProps {
  notices: Notice[]
  onChoose(notice: Notice): void
  onShowAll?(): void
}

function NoticeList({ notices, onChoose, onShowAll }: NoticeListProps) {
  const { empty, bar } = useTexts()
  return (
    <menu className="drop-down notices">
      {notices.length === 0 && <EmptyList text={empty.noNotice} />}
      {notices.map(notice => (
        <button key={notice.nid} type="button" onClick={() => onChoose(notice)}>
          {notice.title}
        </button>
      ))}
      {notices.length > 0 && onShowAll && (
        <button type="button" className="show-all" onClick={onShowAll}>
          {bar.showAll}
        </button>
      )}
    </menu>
  )
}
