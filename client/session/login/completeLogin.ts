import type { LoginRecord } from '../../core/loginRecord.ts'
import { forget, remember } from '../../core/rememberedPassword.ts'
import { useStore } from '../../core/store.ts'

/** Takes over the record that the service sent for a login. A password is given when it shall be remembered. */
export function completeLogin(record: LoginRecord, password?: string) {
  const { LMVInfo, setLMVInfo, setUserInfo, setGiven } = useStore.getState()
  if (LMVInfo?.username && LMVInfo.username !== record.username) forget()
  if (password !== undefined) remember(record.username, password)

  setLMVInfo({ ...useStore.getState().LMVInfo, username: record.username })
  setGiven(true)
  setUserInfo(record)
}
