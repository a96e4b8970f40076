import { useNavigate } from 'react-router'
import { reload, useRootView } from '../core/view.ts'

/** Opens a page, or makes the open one anew. While another is still on its way, what was pressed last counts. */
export function useOpenPage() {
  const navigate = useNavigate()
  return (page: string, { anew = true } = {}) => {
    if (useRootView.getState().page !== `/${page}`) navigate(`/${page}`)
    else if (anew) reload()
  }
}
