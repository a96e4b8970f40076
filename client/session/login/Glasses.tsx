import { useTexts } from '../../core/texts/index.ts'

/** Red and blue glasses for the dinosaur. As in a mirror, the left eye is on the left. */
export function Glasses() {
  const { LEFT, RIGHT } = useTexts().train.train.eye
  return (
    <svg viewBox="0 0 128 128" aria-hidden="true">
      <path
        d="M20 21h88l4 7-4 3v12a10 10 0 0 1-10 10H79a10 10 0 0 1-10-9c-2-3-8-3-10 0a10 10 0 0 1-10 9H32a10 10 0 0 1-10-10v-12l-4-3Z"
        fill="#fff"
        stroke="#d5dcd8"
      />
      {[
        { name: LEFT, x: 27, lens: '#d92b2b' },
        { name: RIGHT, x: 73, lens: '#2457e6' },
      ].map(({ name, x, lens }) => (
        <g key={name}>
          <rect x={x} y="27" width="28" height="22" rx="6" fill={lens} />
          <text x={x + 14} y="44" fill="#fff" fontSize="17" fontWeight="700" textAnchor="middle">
            {name[0]}
          </text>
        </g>
      ))}
    </svg>
  )
}
