import type { ReactNode } from 'react'

interface Props {
  label: string
  span?: number
  children: ReactNode
}

/** The label isn't a `legend`, since Safari would put that above the row. */
export const Field = ({ label, span = 1, children }: Props) => (
  <fieldset aria-label={label} style={{ gridColumn: `span ${span}` }}>
    <span>{label}</span>
    {children}
  </fieldset>
)
