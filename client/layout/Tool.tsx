import type { ReactNode } from 'react'

interface Props {
  id: string
  /** Left out if the tool shows a text. */
  name?: string
  /** The tool's page or its menu is open. */
  active?: boolean
  onClick(): void
  children: ReactNode
}

export const Tool = ({ id, name, active = false, onClick, children }: Props) => (
  <button type="button" id={id} className="tool" title={name} aria-label={name} aria-pressed={active} onClick={onClick}>
    {children}
  </button>
)
