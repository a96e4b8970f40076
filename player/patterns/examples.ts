import type { PatternParameters } from '../core/lmv.ts'

const families = import.meta.glob<Record<string, PatternParameters>>(
  ['./*.ts', '!./*.*.ts', '!./index.ts', '!./examples.ts'],
  {
    eager: true,
    import: 'examples',
  },
)

const pairs = [
  { color1: '#000000', color2: '#ffffff' },
  { color1: '#ffffff', color2: '#000000' },
]

/**
 * A working prescription for each pattern: its own values over those that most patterns share. Through red/blue glasses
 * the magenta looks like the ground, the red is for the left eye and the blue for the right one.
 */
export const examples = Object.fromEntries(
  Object.values(families)
    .flatMap(family => Object.entries(family))
    .map(([id, { section, ...own }]) => [
      id,
      {
        color1: '#ff00ff',
        color2: '#ff0000',
        color3: '#0000ff',
        phase: {
          section: [{ time: '60', direction: '0', ...pairs[0], color: { section: pairs }, ...(section as object) }],
        },
        ...own,
      },
    ]),
) as Record<string, PatternParameters>
