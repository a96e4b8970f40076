import type { ReactNode } from 'react'

interface Props {
  label: string
  span?: number
  children: ReactNode
}

/** Safari would put a `legend` above the row. */
export const Field = ({ label, span = 1, children }: Props) => (
  <fieldset aria-label={label} style={{ gridColumn: `span ${span}` }}>
    <span>{label}</span>
    {children}
  </fieldset>
)
