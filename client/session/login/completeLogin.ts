import type { LoginRecord } from '../../core/loginRecord.ts'
import { forget, remember } from '../../core/rememberedPassword.ts'
import { useStore } from '../../core/store.ts'

/**
 * Takes over the record that the service sent for a login. `password` is only given if it shall be remembered. It's empty
 * if the patient has logged in without one: then the old one is forgotten.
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
