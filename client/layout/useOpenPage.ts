import { useEffect } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { reload } from '../core/view.ts'

/** A page was pressed and isn't there yet. */
let isOnItsWay = false

/** Opens a page, or makes the open one anew. While another is still on its way, what was pressed last counts. */
export function useOpenPage() {
  const { pathname, key } = useLocation()
  const navigate = useNavigate()
  // biome-ignore lint/correctness/useExhaustiveDependencies: each arrival has a key of its own
  useEffect(() => {
    isOnItsWay = false
  }, [key])

  return (page: string, { anew = true } = {}) => {
    if (pathname === `/${page}` && !isOnItsWay) return anew && reload()
    isOnItsWay = true
    navigate(`/${page}`)
  }
}
