import type { LoginRecord } from '../../core/loginRecord.ts'
import { forget, remember } from '../../core/rememberedPassword.ts'
import { useStore } from '../../core/store.ts'

/**
 * Takes over the record that the service sent for a login. A password is given when it shall be remembered; an empty
 * one, from a login without any, forgets what was.
 */
export function completeLogin(record: LoginRecord, password?: string) {
  const { LMVInfo, setLMVInfo, setUserInfo, setGiven } = useStore.getState()
  const isOther = LMVInfo?.username && LMVInfo.username !== record.username
  if (isOther || password === '') forget()
  if (password) remember(record.username, password)

  setLMVInfo({ ...useStore.getState().LMVInfo, username: record.username })
  setGiven('')
  setUserInfo(record)
}
