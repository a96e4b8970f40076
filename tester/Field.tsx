import type { ReactNode } from 'react'

interface Props {
  label: string
  span?: number
  children: ReactNode
}

export const Field = ({ label, span = 1, children }: Props) => (
  <div className="field" style={{ gridColumn: `span ${span}` }}>
    <fieldset>
      <legend>{label}</legend>
      {children}
    </fieldset>
  </div>
)
