import type { ReactNode } from 'react'

interface Props {
  label: string
  span?: number
  children: ReactNode
}

export const Field = ({ label, span = 1, children }: Props) => (
  <fieldset style={{ gridColumn: `span ${span}` }}>
    <legend>{label}</legend>
    {children}
  </fieldset>
)
