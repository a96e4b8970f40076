import type { PropsWithChildren } from 'react'
import { useTexts } from '../core/texts/index.ts'

/** Shows patients how they'll see themselves, with the left eye on the left. `children` are drawn in 100 × 100. */
export const Mirror = ({ children }: PropsWithChildren) => (
  <svg viewBox="-10 -21 120 120" aria-hidden="true">
    <circle cx="50" cy="39" r="57" fill="#cdeeff" />
    <path d="M-7 36 47-18M-6 51 62-17" stroke="#fff" strokeWidth="6" />
    {children}
    <circle cx="50" cy="39" r="57" fill="none" stroke="#ffb22e" strokeWidth="6" />
  </svg>
)

/** The blue lens is for the left eye, the red one for the right. */
export const redBlue = { LEFT: '#2457e6', RIGHT: '#f2313b' }

/** Glasses with the middles of their lenses at (31, 52) and (69, 52). */
export function Glasses({ lenses }: { lenses: typeof redBlue }) {
  const { LEFT, RIGHT } = useTexts().train.train.eye
  return (
    <g stroke="#fff" strokeWidth="4">
      <path d="M5 46 95 46" />
      {[
        { name: LEFT, x: 14, lens: lenses.LEFT },
        { name: RIGHT, x: 52, lens: lenses.RIGHT },
      ].map(({ name, x, lens }) => (
        <g key={name}>
          <rect x={x} y="39" width="34" height="26" rx="10" fill={lens} fillOpacity=".88" />
          <text x={x + 17} y="58" fill="#fff" stroke="none" fontSize="18" fontWeight="700" textAnchor="middle">
            {name[0]}
          </text>
        </g>
      ))}
    </g>
  )
}
