import type { Configuration } from '../player/core/host.ts'
import { trainingTypes } from '../player/core/training-types.ts'

/** Checkers of these colours that move up to the left. */
const checkers = (color1: string, color2: string) =>
  JSON.stringify({
    frequency1: '60',
    frequency2: '48*48',
    color1: '#ff00ff',
    color2: '#ff0000',
    color3: '#0000ff',
    phase: { section: [{ time: '60', direction: '45', color1, color2 }] },
  })

export const patterns = { light: checkers('#999999', '#ffffff'), dark: checkers('#000000', '#666666') }

const both = <T>(key: string, list: T[]) => ({ [`${key}0`]: list, [`${key}1`]: list })

/** What a clinic prescribes for these games: the same in both halves. */
export function prescription(...games: string[]): Partial<Configuration> {
  const [type, about] = Object.entries(trainingTypes).find(([, { family }]) => games[0].startsWith(`${family}_`))!
  const withPattern = 'pattern' in about
  return {
    train_type: type,
    ...both('game_filename', games),
    ...both('game_name', games),
    ...both(
      'game_help',
      games.map(game => `How <b>${game}</b> is played`),
    ),
    ...both('pattern_filename', withPattern ? ['fbqpg_py', 'fbqpg_py', 'fbqpg_py'] : []),
    ...both('pattern_para', withPattern ? Array(3).fill(patterns.light) : []),
  }
}
