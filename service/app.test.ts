import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, expect, it, test, vi } from 'vitest'
import { loginPassword } from '../client/core/loginPassword.ts'
import { settings } from '../client/core/settings.ts'
import { texts as menuTexts } from '../player/core/texts.ts'

process.env.LUMIVO_DATA = mkdtempSync(join(tmpdir(), 'clinic-'))
let { app } = await import('./app.ts')

afterEach(() => vi.useRealTimers())

type Fields = Record<string, string | number>

async function call(username: string, path: string, fields: Fields = {}, key?: string) {
  const pair = `${username}:${key ?? loginPassword(username, 'demo', settings.salt)}`
  const response = await app.request(`/netserver/patient/index.php/${path}`, {
    method: 'POST',
    headers: { authorization: `Basic ${Buffer.from(pair).toString('base64')}` },
    body: new URLSearchParams(Object.entries(fields).map(([name, value]) => [name, String(value)])),
  })
  return response.ok ? response.json() : response.status
}

const login = (username: string, fields: Fields = {}) =>
  call(username, 'mobilepatient/verify_credentials', { login: 1, ...fields })

const put = (username: string, body: unknown) =>
  app.request(`/netserver/demo/patients/${username}`, { method: 'PUT', body: JSON.stringify(body) })

const chart = async (username: string) => (await app.request(`/netserver/demo/patients/${username}`)).json()

const report = (score: number) => JSON.stringify([{ gid: '1', upgrade: [], downgrade: [], details: [{ score }] }])
const finish = (username: string, score: number) =>
  call(username, 'mobilepatient/update_recipe', { score, rank: 3, detail: report(score) })

test('only the patient gets in, and only until the logout', async () => {
  expect(await login('nobody')).toMatchObject({ ret: 1, msg: '用户名或密码错误' })
  expect(await call('demo2', 'mobilepatient/hearttime')).toMatchObject({ ret: 3 })
  expect(await call('demo2', 'mobilepatient/verify_credentials', { login: 1, language: 'en' }, 'guess')).toEqual({
    ret: 1,
    msg: 'Wrong account name or password',
    data: null,
  })

  const { ret, data } = await login('demo2')
  expect(ret).toBe(0)
  expect(await call('demo2', 'mobilepatient/hearttime', {}, data.verifyKey)).toMatchObject({ ret: 0 })
  expect(await call('demo2', 'mobilepatient/hearttime', {}, '')).toMatchObject({ ret: 3 })
  await call('demo2', 'mobilepatient/logout')
  expect(await call('demo2', 'mobilepatient/hearttime', {}, data.verifyKey)).toMatchObject({ ret: 3 })
})

it.each([
  ['demo', 0],
  ['begun', 1],
  ['done', 2],
  ['resting', 3],
  ['paused', 4],
  ['halfway', 8],
])('the patient “%s” gets a prescription with status %i', async (username, status) => {
  const { nowtime, recipe } = (await login(username)).data
  expect(recipe.status).toBe(status)
  expect(recipe.next_train_time - nowtime > 0).toBe(status === 3)
})

test('a session that was begun again and left once more has time left', async () => {
  await put('again', { today: 'halfway' })
  await login('again')
  await Promise.all(
    Array.from({ length: 60 }, () => call('again', 'mobilepatient/update_recipe', { score: 12, rank: 2 })),
  )
  const { status, msg, content } = (await login('again')).data.recipe
  expect(status).toBe(8)
  expect(msg).toContain('上次训练还剩1分钟')
  expect(content.last_train.remaining).toBe(60)
})

test('a session is kept from its start to its score, and only once if the score is sent again', async () => {
  await login('demo4')
  await call('demo4', 'mobilepatient/start')
  await Promise.all(
    Array.from({ length: 6 }, () => call('demo4', 'mobilepatient/update_recipe', { score: 12, rank: 2 })),
  )
  const halfway = (await login('demo4')).data.recipe
  expect(halfway).toMatchObject({ status: 8, content: { last_train: { remaining: 840 } } })

  await put('demo4', { trouble: { 'mobilepatient/update_recipe': 'lost' } })
  expect(await finish('demo4', 90)).toBe(504)
  await put('demo4', { trouble: {} })
  expect(await finish('demo4', 90)).toMatchObject({ ret: 0, data: { is_hit_egg: 1 } })

  vi.resetModules()
  ;({ app } = await import('./app.ts'))
  const { sessions } = await chart('demo4')
  expect(sessions.filter((session: { score: number }) => session.score === 90)).toMatchObject([
    { precision: 3, report: [{ details: [{ score: 90 }] }] },
  ])
  expect((await login('demo4')).data.recipe).toMatchObject({ status: 3, content: { game_precision: 3 } })
})

test('a score that is sent again during the next session does not end that session', async () => {
  await login('demo9')
  for (const _ of [1, 2]) {
    await call('demo9', 'mobilepatient/start')
    await finish('demo9', 90)
  }
  expect((await chart('demo9')).sessions.at(-1).end).toBeUndefined()
})

test('a session that was left unfinished yesterday is over today', async () => {
  vi.useFakeTimers({ now: new Date(2024, 0, 9, 12), toFake: ['Date'] })
  await put('forgetful', {})
  await login('forgetful')
  await call('forgetful', 'mobilepatient/start')
  await call('forgetful', 'mobilepatient/update_recipe', { score: 12, rank: 2 })

  vi.setSystemTime(new Date(2024, 0, 10, 12))
  const { recipe } = (await login('forgetful')).data
  expect(recipe).toMatchObject({ status: 0, content: { last_train: { is_normal: false, remaining: 890 } } })
  await call('forgetful', 'mobilepatient/start')
  await finish('forgetful', 90)
  const { content } = (await call('forgetful', 'casehistory/train_calendar')).data
  expect(content).toMatchObject({ 20240109: { already: 0 }, 20240110: { already: 1 } })
})

test('a new prescription changes nothing of what was trained before', async () => {
  const trained = async () => {
    const { content } = (await call('switcher', 'casehistory/train_record', { period: 1 })).data
    return content.flatMap(({ starttime, type, game }: Record<string, unknown[]>) => (starttime ? { type, game } : []))
  }
  await put('switcher', {})
  await login('switcher')
  const before = await trained()
  await put('switcher', { train_type: 7, train_eye: 'RIGHT_THEN_LEFT', games: ['gabor_Ezkkfx'] })
  await finish('switcher', 90)
  expect(await trained()).toMatchObject([...before, { type: 'Gabor', game: { length: 6 } }])
})

test('a misspelt game or pattern is named in the answer, and all is in order once it is corrected', async () => {
  const answer = await put('demo8', { games: ['jx_mdd'] })
  expect(await answer.text()).toBe('There is no game or pattern named jx_mdd')
  expect(await login('demo8')).toMatchObject({ ret: 0 })

  const { patients } = await import('./patients.ts')
  patients.push({ username: 'typist', games: ['jx_mdd'], patterns: ['qpg_py'] })
  expect(await login('typist')).toMatchObject({ ret: 1, msg: '没有名为 jx_mdd 的游戏或图案' })
  Object.assign(patients.at(-1)!, { games: ['jx_md'] })
  expect(await login('typist')).toMatchObject({ ret: 1, msg: '没有名为 qpg_py 的游戏或图案' })
  Object.assign(patients.at(-1)!, { patterns: ['fbqpg_py'] })
  expect(await login('typist')).toMatchObject({ ret: 0 })
  const { content } = (await call('typist', 'casehistory/train_record', { period: 1 })).data
  expect(content[0]).toMatchObject({ pattern: 'qpg_py', game: [{ name: 'jx_mdd' }] })
})

test('the seventh day in a row wins an egg and doubles the points, which a Wednesday doubles again', async () => {
  vi.useFakeTimers({ now: new Date(2024, 0, 10, 12), toFake: ['Date'] })
  await put('weekly', { sessionsPerDay: 1 })
  await login('weekly')
  const before = (await call('weekly', 'casehistory/train_calendar')).data
  expect(before).toMatchObject({ train_flag_days: 6, train_no_days: 1, today_score: 0, begin_month: '202312' })

  expect((await finish('weekly', 500)).data).toEqual({ is_hit_egg: 1, win: 100 })
  const { data } = await call('weekly', 'mobilepatient/hit_egg')
  expect(await call('weekly', 'mobilepatient/hit_egg')).toMatchObject({ ret: 1 })
  const after = (await call('weekly', 'casehistory/train_calendar')).data
  expect(after).toMatchObject({ train_flag_days: 7, today_score: 20, score: before.score + 20 + data.score })
  expect(after.content['20240110']).toEqual({ already: 1, remain: 0 })
})

test('the record, the curves and the reports tell the same story, with the session just trained', async () => {
  await login('demo')
  const record = (period: number) => call('demo', 'casehistory/train_record', { period })
  const isTrained = ({ starttime }: { starttime: number }) => starttime > 0
  const before = (await record(3)).data.content.filter(isTrained).length
  await call('demo', 'mobilepatient/start')
  await finish('demo', 777)

  const { content } = (await record(3)).data
  const trained = content.filter(isTrained)
  expect(trained).toHaveLength(before + 1)
  expect(trained.at(-1)).toMatchObject({ type: '精细刺激', score: 777, grade: 3, game: { length: 3 } })
  expect(isTrained(content.at(-1))).toBe(false)
  expect((await record(1)).data.content.every(isTrained)).toBe(true)

  const scores = (await call('demo', 'casehistory/score_stat')).data
  expect(scores).toMatchObject([{ period: 1 }, { period: 2 }, { period: 3, total: trained.length }])
  expect(scores[2].score).toMatch(/,777$/)
  const { recipe, period } = (await login('demo')).data
  expect((await call('demo', 'casehistory/sight_up_stat')).data.at(-1)).toEqual({
    period,
    r_jzsl: recipe.content.eyesight_r,
    l_jzsl: recipe.content.eyesight_l,
  })
  expect((await call('demo', 'casehistory/content')).data).toMatchObject({
    total: 4,
    content: [{ period: 1 }, { period: 2 }, { period: 3 }, { period: 3, r_jzsl: 10, l_jzsl: 5 }],
  })
  expect((await call('demo', 'casehistory/daily_report')).data).toMatchObject({
    facts: [['得分', 777], {}, {}],
    tables: [{ title: '追光圆点', rows: [[1, '00:00', '00:00', 3, 777]] }],
  })
  // The report shows eyesight, too, from this course alone.
  expect((await call('demo', 'casehistory/staged_report')).data).toMatchObject({
    title: '疗程 3',
    facts: [['训练次数', trained.length], {}, ['右眼视力', '0.7 → 0.7'], ['左眼视力', '0.15 → 0.25']],
  })
})

test('a patient who is put into another course has a past that fits it', async () => {
  await put('mover', { eyesight: [8, 8] })
  await login('mover')
  await put('mover', { period: 2 })
  const answer = async (path: string) => (await call('mover', path, { period: 1 })).data
  expect(await answer('casehistory/content')).toMatchObject({
    total: 3,
    content: [{ period: 1, tskjc1: 2, r_rsxz: 2, l_rsxz: 2 }, { period: 2 }, { period: 2 }],
  })
  expect(await answer('mobilepatient/bill')).toHaveLength(2)
  await put('mover', { isNew: true })
  expect(await answer('casehistory/train_record')).toEqual({ content: [] })
})

test('golden eggs are counted once: calendar, mall and record agree before and after an order', async () => {
  await put('shopper', {})
  await login('shopper')
  const recipient = {
    contact_name: '林',
    contact_number: '13800138000',
    province: '浙江省',
    city: '杭州市',
    county: '西湖区',
  }
  const order = (gid: string) =>
    call('shopper', 'mall/order_add', { gid, count: 1, contact_addr: '向阳路18号', ...recipient })
  const eggs = async () => {
    const answers = await Promise.all([
      call('shopper', 'casehistory/train_calendar'),
      call('shopper', 'mall/goods_list'),
      call('shopper', 'mall/patient_scores', { page: 1, count: 6 }),
    ])
    return answers.map(({ data }) => data.score)
  }
  const [before] = await eggs()
  expect(await order('telescope')).toMatchObject({ ret: 1, msg: '金蛋不足，无法兑换' })
  expect(await order('puzzle')).toMatchObject({ ret: 1, msg: '商品暂时缺货' })
  expect(await eggs()).toEqual([before, before, before])

  // A browser that gets no answer sends the same order again.
  for (const _ of [1, 2]) expect(await order('crayons')).toMatchObject({ ret: 0 })
  expect(await eggs()).toEqual([before - 60, before - 60, before - 60])
  expect((await call('shopper', 'mall/patient_scores', { page: 1, count: 6, score_type: 2 })).data).toMatchObject({
    total: 1,
    content: [{ remark: '兑换24色蜡笔', score: -60 }],
  })

  const parcel = async () => (await call('shopper', 'mall/order_list', { page: 1, count: 6 })).data.content[0]
  expect(await parcel()).toMatchObject({ ...recipient, status_id: 1, payment: 60, delivery_detail: '' })
  vi.useFakeTimers({ now: Date.now() + 86_400_000, toFake: ['Date'] })
  expect(await parcel()).toMatchObject({ status_id: 2, delivery_detail: expect.stringContaining('已离开发货仓库') })
  vi.setSystemTime(Date.now() + 3 * 86_400_000)
  expect(await parcel()).toMatchObject({ status_id: 3 })
})

test('after a good session the patient stands higher, and the list names nobody in full', async () => {
  vi.useFakeTimers({ now: new Date(2024, 0, 10, 12), toFake: ['Date'] })
  await put('climber', { realname: '林小满' })
  await login('climber')
  const standings = async (path: string) => (await call('climber', `top/${path}`)).data.all
  const before = await standings('week_score')
  expect((await standings('diligent')).my).toMatchObject({ rank: 0, realname: '林小满' })
  await finish('climber', 500)

  const { my, list } = await standings('week_score')
  expect(my.rank).toBeLessThan(before.my.rank)
  expect(list[my.rank - 1]).toMatchObject({ realname: '林*满', score: my.score })
  expect(list).toHaveLength(20)
  expect((await standings('diligent')).my.traintime).toBe('12:00')
})

test('a patient who has just been enrolled has no past, and gets none by waiting', async () => {
  vi.useFakeTimers({ now: new Date(2024, 0, 9, 12), toFake: ['Date'] })
  await login('newcomer')
  vi.setSystemTime(new Date(2024, 0, 12, 12))
  await login('newcomer')
  const answer = async (path: string) => (await call('newcomer', `casehistory/${path}`, { period: 1 })).data
  expect(await answer('train_record')).toEqual({ content: [] })
  expect(await answer('content')).toEqual({ total: 0, content: [] })
  expect(await answer('sight_up_stat')).toEqual([])
  expect(await answer('score_stat')).toEqual([])
  expect(await answer('daily_report')).toBeNull()
  expect(await answer('staged_report')).toBeNull()
})

test('a patient who has forgotten the password can set a new one with the code from the phone', async () => {
  const reset = async (code: string, mobile = '13800138000', username = 'demo8') => {
    const body = new URLSearchParams({ username, mobile, newpassword: 'fresh', code })
    const response = await app.request('/netserver/patient/index.php/findpassword/index', { method: 'POST', body })
    return response.json()
  }
  expect(await reset('2580', '13900139000')).toMatchObject({ ret: 1, msg: '手机号与用户名不符' })
  expect(await reset('2580', '13800138000', 'nobody')).toMatchObject({ ret: 1, msg: '手机号与用户名不符' })
  expect(await reset('1111')).toMatchObject({ ret: 1, msg: '验证码错误' })
  expect(await login('demo8')).toMatchObject({ ret: 0 })
  expect(await reset('2580')).toMatchObject({ ret: 0 })
  expect(await login('demo8')).toMatchObject({ ret: 1 })
})

it.each([
  ['cn', 'zh-CN', '鼠标右键'],
  ['tw', 'zh-TW', '滑鼠右鍵'],
  ['en', 'en', 'right mouse button'],
] as const)(
  'the answered questions tell how a session’s menu opens, in the words that the menu shows: %s',
  async (name, language, opener) => {
    const { change_item, game_help, submit } = menuTexts[name]
    await login('demo')
    const { content } = (await call('demo', 'bbs/hot', { q: game_help, count: 5, language })).data
    for (const text of [opener, change_item, submit]) expect(content[0].answer).toContain(text)
  },
)

test('a question is answered some minutes later', async () => {
  await put('curious', {})
  await login('curious')
  const own = async () => (await call('curious', 'bbs/my')).data.content
  await call('curious', 'bbs/add', { title: '金蛋', content: '<p>金蛋会过期吗？</p>' })
  expect(await own()).toEqual([{ question: '金蛋', content: '<p>金蛋会过期吗？</p>', answer: '' }])
  vi.useFakeTimers({ now: Date.now() + 300_000, toFake: ['Date'] })
  expect((await own())[0].answer).toContain('谢谢您的提问')
})

test('notices open until they have been read', async () => {
  const unread = async () => (await login('halfway', { language: 'zh-TW' })).data.popup_notice
  expect((await unread())[0].title).toBe('歡迎來到家庭視覺訓練')
  await call('halfway', 'notice/read', { nid: 'welcome' })
  expect(await unread()).toMatchObject([{ nid: 'glasses' }])
  expect((await call('halfway', 'notice/index', { count: 2 })).data).toMatchObject({ total: 3, content: { length: 2 } })
})

test('the service can be told to misbehave', async () => {
  await login('demo5')
  const heartbeat = () => call('demo5', 'mobilepatient/hearttime')
  await put('demo5', { trouble: { 'mobilepatient/hearttime': 'down' } })
  expect(await heartbeat()).toBe(503)
  await put('demo5', { trouble: { 'notice/index': { total: '3', content: null } } })
  expect((await call('demo5', 'notice/index')).data).toEqual({ total: '3' })
  await put('demo5', { trouble: { '*': 'refused' } })
  expect(await heartbeat()).toMatchObject({ ret: 1 })
  await put('demo5', { trouble: { '*': 'ended' } })
  expect(await heartbeat()).toMatchObject({ ret: 3 })
  expect(await heartbeat()).toMatchObject({ ret: 3 })
  expect(await login('demo5')).toMatchObject({ ret: 0 })
  expect((await put('../escape', {})).status).not.toBe(200)
})
