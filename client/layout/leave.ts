import { forget } from '../core/rememberedPassword.ts'
import { ApiClient } from '../core/serviceClient.ts'
import { shell } from '../core/shell.ts'
import { useStore } from '../core/store.ts'
import { endPage } from '../core/view.ts'

/** Logs out, which leads to the login page. Says whether the service agreed: if not, all stays as it is. */
export async function logout() {
  const answer = await ApiClient.logout().catch(() => undefined)
  if (!answer) return false
  forget()
  useStore.getState().setUserInfo('')
  return true
}

/** Closes the window, whatever the service says, and soon if it says nothing. The next start may log in by itself. */
export const closeApp = () =>
  endPage(async () => {
    const soon = new Promise(resolve => setTimeout(resolve, 3000))
    if (useStore.getState().isLogin) await Promise.race([ApiClient.logout().catch(() => {}), soon])
    shell?.close()
  })
