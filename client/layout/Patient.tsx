import { CrownFilled, UserOutlined } from '@ant-design/icons'
import { Avatar } from 'antd'
import { useStore } from '../core/store.ts'
import './patient.css'

const normal = { cn: '普通', tw: '普通', en: 'Member' }

export const useIsVip = () => [1, 2].includes(useStore(state => state.userInfo.extgroupid))

/** Who is logged in: avatar, name and kind of account. */
export function Patient() {
  const realname = useStore(state => state.userInfo.realname)
  const language = useStore(state => state.game_lang)
  const isVip = useIsVip()
  return (
    <span className="patient">
      <Avatar icon={<UserOutlined aria-hidden />} />
      <span className="patient-name">{realname}</span>
      <span className={`patient-kind ${isVip ? 'vip' : ''}`}>
        {isVip ? (
          <>
            <CrownFilled aria-hidden /> VIP
          </>
        ) : (
          normal[language]
        )}
      </span>
    </span>
  )
}
