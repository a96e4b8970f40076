import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../test/player.ts'
import { patterns, prescription } from '../../test/prescriptions.ts'
import { test } from '../../test/without-browser/page.ts'

test.use(smallScreen)

const { light, dark } = patterns
const record = JSON.parse(light)
const [section] = record.phase.section
const ids = ['fbqpg_py', 'fbqpg_py', 'fbqpg_py']
const thrice = (parameters: unknown) => ({ pattern_para0: [parameters, parameters, parameters] })

/** The prescription as the player has understood it. */
const read = (player: Player) =>
  player.state(({ game_filename, game_name, game_help, pattern_filename, pattern_para_arr, ...state }) => ({
    lists: [game_filename, game_name, game_help, pattern_filename, pattern_para_arr].map(([first]) => first),
    numbers: [state.train_type, state.train_count, state.game_precision, state.game_fcfk, state.bad_eye],
  }))

for (const [form, changes] of Object.entries<object>({
  'numbers as texts': { train_type: '1', train_count: '1', game_precision: '1', game_fcfk: '0', eyesight_l: '5' },
  'a record for each list': Object.fromEntries(
    Object.entries(prescription('jx_md', 'jx_lx')).map(([key, value]) => [
      key,
      Array.isArray(value) ? { ...value } : value,
    ]),
  ),
  'empty texts for what the second half would need': {
    ...{ game_filename1: '', game_name1: '', game_help1: '', pattern_filename1: '', pattern_para1: '' },
  },
  'no values where the usual ones are meant': {
    ...{ train_count: null, game_precision: '', game_fcfk: null, game_filename1: null, pattern_para1: undefined },
  },
  'no halves': { train_count: 0 },
  'numbers out of their range': { game_precision: 0, game_fcfk: 2 },
  "patterns' parameters as records": thrice(record),
  "patterns' parameters encoded twice": thrice(JSON.stringify(light)),
  'parts of the parameters as texts': thrice({ ...record, phase: JSON.stringify(record.phase) }),
  'one section without a list': thrice({ ...record, phase: { section } }),
  'sections by their numbers': thrice({ ...record, phase: { section: { 1: section, 2: null } } }),
  'numbers in place of texts': thrice({
    ...record,
    frequency1: 60,
    phase: { section: [{ ...section, time: 60, direction: 45 }] },
  }),
})) {
  test(`a prescription with ${form} trains as usual`, async ({ page }) => {
    const usual = { ...prescription('jx_md', 'jx_lx'), pattern_filename0: ids }
    const player = await Player.start(page, { ...usual, ...changes }, { fps: 1 })
    expect(await read(player)).toEqual({
      lists: [
        ['jx_md', 'jx_lx'],
        ['jx_md', 'jx_lx'],
        ['How <b>jx_md</b> is played', 'How <b>jx_lx</b> is played'],
        ids,
        [record, record, record],
      ],
      numbers: [1, 1, 1, 0, 0],
    })
  })
}

test('a half drops patterns that can’t be read; the others keep their parameters, and the last runs to the end', async ({
  page,
}) => {
  const half = {
    pattern_filename0: ['fbqpg_new', null, 'fbqpg_py', 'fbqpg_py', 'fbqpg_qh', 'fbqpg_xz'] as string[],
    pattern_para0: [
      light,
      light,
      light.replace('48*48', '99999*99999'),
      dark,
      '{"frequency2": "48*48"}',
      JSON.stringify({ ...record, phase: { section: { ...section, direction: 'l' } } }),
    ],
  }
  const player = await Player.start(page, { ...prescription('jx_md'), ...half, train_remaining: 601_000 }, { fps: 1 })
  const running = () =>
    player.state(({ pattern_filename, pattern_index, pattern_para }) => {
      const id = pattern_filename[0][pattern_index]
      const { section } = pattern_para[id].phase as { section: { color1: string }[] }
      return [id, section[0].color1]
    })
  expect(await running()).toEqual(['fbqpg_py', '#000000'])
  await player.run(2000)
  expect(await running()).toEqual(['fbqpg_xz', '#999999'])
  await player.run(300_000)
  expect(await running()).toEqual(['fbqpg_xz', '#999999'])
})

test('a game keeps its own name when others are left out', async ({ page }) => {
  const games = { game_filename0: [null, 'jx_new', 'jx_md'] as string[], game_name0: ['第一', '第二', '描点'] }
  const player = await Player.start(page, { ...prescription('jx_md'), ...games }, { fps: 1 })
  expect(await player.game(({ id }: { id: string }) => id)).toBe('jx_md')
  expect(await player.frame.locator('.tile.selected').textContent()).toBe('描点')
})
