import type { LoginRecord } from '../../core/loginRecord.ts'
import { forget, remember } from '../../core/rememberedPassword.ts'
import { useStore } from '../../core/store.ts'

/**
 * Takes over the record that a login has brought, and keeps `password` for automatic logins if there is one. An empty
 * `password`, from a login by QR code, deletes the one that was kept.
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
