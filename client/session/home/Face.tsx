import { useTexts } from '../../core/texts/index.ts'
import { Glasses, Mirror, redBlue } from '../Mirror.tsx'

type Preparation = 'NORMAL' | 'RIGHT' | 'LEFT' | 'REDBLUE' | 'POLAR'

const lenses = { REDBLUE: redBlue, POLAR: { LEFT: '#4a5560', RIGHT: '#4a5560' } }

/** Shows how to prepare for the session: with one eye covered, with glasses on, or with neither. */
export function Face({ prepare }: { prepare: Preparation }) {
  const { LEFT, RIGHT } = useTexts().train.train.eye
  const covered = { RIGHT: { x: 34, name: LEFT[0] }, LEFT: { x: 66, name: RIGHT[0] } }
  return (
    <Mirror>
      <circle cx="50" cy="50" r="46" fill="#ffd25c" />
      <path d="M8 38C14 14 32 3 50 3s36 11 42 35C78 34 70 22 66 15 56 28 34 37 8 38Z" fill="#7a4a21" />
      {[34, 66].map(x => (
        <g key={x}>
          <ellipse cx={x} cy="52" rx="7.5" ry="9" fill="#3b2a1a" />
          <circle cx={x + 2.5} cy="48.500" r="2.8" fill="#fff" />
          <ellipse cx={x < 50 ? 22 : 78} cy="66" rx="7" ry="4.500" fill="#ff9d7a" />
        </g>
      ))}
      <path d="M38 72q12 12 24 0" fill="none" stroke="#3b2a1a" strokeWidth="4" strokeLinecap="round" />
      {(prepare === 'RIGHT' || prepare === 'LEFT') && (
        <g>
          <path d={prepare === 'RIGHT' ? 'M34 50 92 30' : 'M66 50 8 30'} stroke="#1d6b43" strokeWidth="4" />
          <rect x={covered[prepare].x - 15} y="36" width="30" height="31" rx="13" fill="#1f8f57" />
          <text x={covered[prepare].x} y="58" fill="#fff" fontSize="18" fontWeight="700" textAnchor="middle">
            {covered[prepare].name}
          </text>
        </g>
      )}
      {(prepare === 'REDBLUE' || prepare === 'POLAR') && <Glasses lenses={lenses[prepare]} />}
    </Mirror>
  )
}
