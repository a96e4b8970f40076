import { expect, test } from 'vitest'
import { mayStart, readLoginRecord, readPrescription } from './loginRecord.ts'

const content = {
  train_type: 1,
  train_eye: 'LEFT',
  train_count: 1,
  game_filename0: ['jx_md'],
  pattern_filename0: ['fbts_py'],
}
const prescribe = (status: unknown, changes: object = {}) => ({
  username: 'mei',
  recipe: { status, content: { ...content, ...changes } },
})
const read = (data: unknown) => readPrescription(data, { username: 'mei', verifyKey: 'key' })

test('fields may be of another type, and those that are only shown may be missing', () => {
  const { recipe, ...record } = read({
    ...prescribe('8', {
      train_type: '1',
      train_advice: 12,
      game_name0: {},
      last_train: { is_normal: '0', remaining: '420' },
    }),
    popup_notice: [null, { nid: 7, title: null }],
  })
  expect(record).toMatchObject({
    verifyKey: 'key',
    realname: '',
    period: 0,
    popup_notice: [{ nid: '7', title: '', addtime: Number.NaN, content: '' }],
  })
  expect(recipe).toMatchObject({ status: 8, msg: '' })
  expect(recipe.content).toMatchObject({ train_type: 1, train_advice: '12', game_name0: [] })
  expect(recipe.content.last_train).toEqual({ is_normal: false, remaining: 420 })
})

test.each([
  ['no status', { username: 'mei', recipe: { content } }],
  ['a prescription that is none', { username: 'mei', recipe: 'LEFT' }],
  ['no training type', prescribe(0, { train_type: null })],
  ['an unknown eye', prescribe(1, { train_eye: 'MIDDLE' })],
  ['an empty record', {}],
])('no session starts with %s, though the patient may log in', (_, data) => {
  expect(() => read(data)).toThrow()
  expect(readLoginRecord(data, { username: 'mei' }).username).toBe('mei')
})

test('a field that does not come stays as it was, and one that comes empty is empty', () => {
  const known = { username: 'mei', realname: '林小满', gender: 2, address: '向阳路18号', qq: '10001' }
  expect(readLoginRecord({ realname: null, qq: '' }, known)).toMatchObject({ ...known, qq: '' })
})

test.each<[object, object?]>([
  [{ gender: 'FEMALE', birthday: 1526774400000 }],
  [{ gender: '2', birthday: { year: 2018 } }],
  [{ gender: '', birthday: ' ' }],
  // Services have many ways to write an empty field.
  [
    { gender: [], birthday: {} },
    { gender: 0, birthday: '' },
  ],
  [
    { gender: null, birthday: false },
    { gender: 0, birthday: '' },
  ],
])('gender and birthday stay as they came, however often they come: %o', (sent, kept = sent) => {
  const first = readLoginRecord({ username: 'mei', ...sent })
  const afterReload = readLoginRecord(JSON.parse(JSON.stringify(first)))
  for (const again of [sent, {}]) expect(readLoginRecord(again, afterReload)).toMatchObject(kept)
})

test.each([null, [], 'mei'])('an answer without a record leaves the patient the old one: %o', data => {
  expect(() => readLoginRecord(data, { username: 'mei' })).toThrow()
})

test.each([null, [], {}, '', { status: null, content: null }, undefined])(
  'a patient without a prescription has no session for now: %o',
  recipe => expect(mayStart(read({ username: 'mei', recipe }).recipe)).toBe(false),
)

test.each([
  [0, 0],
  [1, 420],
  [8, 420],
])('with status %i a session goes on with %i seconds of the last one', (status, remaining) => {
  const last_train = { is_normal: false, remaining: 420 }
  expect(read(prescribe(status, { last_train })).recipe.content.last_train.remaining).toBe(remaining)
})

test.each([
  [{ train_count: '' }, { train_count: 1 }],
  [
    { train_count: 0, train_eye: 'RIGHT_THEN_LEFT', game_filename1: 'jx_lx', pattern_filename1: 'hx1' },
    { train_count: 2 },
  ],
  [
    { game_filename0: 'jx_md', game_name0: { 0: '描点' } },
    { game_filename0: ['jx_md'], game_name0: ['描点'] },
  ],
  [{ train_type: 4, train_eye: null }, { train_eye: 'BOTH' }],
  [{ pattern_filename0: { 1: null, 2: 'hx1' } }, { pattern_filename0: ['', 'hx1'] }],
  [{ pattern_para0: { frequency1: 60 } }, { pattern_para0: { frequency1: 60 } }],
])('a session starts with any prescription that the player can read: %o', (changes, expected) => {
  expect(read(prescribe(0, changes)).recipe.content).toMatchObject(expected)
})

test('while no session may start, a prescription needs no more than its status', () => {
  expect(read({ recipe: { status: 2 } })).toMatchObject({ username: 'mei', recipe: { status: 2, msg: '' } })
})
