import type { ReactNode } from 'react'

interface Props {
  id: string
  /** Its page or its drop-down is open. */
  active?: boolean
  onClick(): void
  children: ReactNode
}

export const Tool = ({ id, active = false, onClick, children }: Props) => (
  <button type="button" id={id} className="tool" aria-pressed={active} onClick={onClick}>
    {children}
  </button>
)
