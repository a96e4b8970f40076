import { useNavigate } from 'react-router'
import { reload, useRootView } from '../core/view.ts'

/** Opens a page. If it's open already, `anew` creates it again. While a page is on its way, the last press counts. */
export function useOpenPage() {
  const navigate = useNavigate()
  return (page: string, { anew = true } = {}) => {
    if (useRootView.getState().page !== `/${page}`) navigate(`/${page}`)
    else if (anew) reload()
  }
}
