import { expect, type Page, test } from '@playwright/test'
import type { LoginRecord } from '../../core/loginRecord.ts'
import { beenHere, enrol, logIn } from '../login/testing.ts'
import { alter, isTraining, logInFirst, meetGuide, openHome, start } from './testing.ts'

test.use({ locale: 'zh-CN' })

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

test('the patient reads whether a session can start now, and if not, why', async ({ page }) => {
  // If no session can start now, the service may send nothing of the prescription but `train_eye`.
  await alter(page, ({ recipe }) => {
    if ([2, 3].includes(recipe.status)) Object.assign(recipe, { content: { train_eye: 'RIGHT_THEN_LEFT' } })
  })
  const username = await openHome(page)
  for (const [today, ...shown] of [
    ['ready', '今天第1次训练', '遮盖好右眼', '开始第1次训练'],
    ['begun', '今天第1次训练', '遮盖好右眼', '开始第1次训练'],
    ['resting', '还未到训练时间', '倒计时', '眼睛也要休息一下，时间到了再继续。'],
    ['done', '今日训练已完成', '训练完成', '今天的训练全部完成啦，明天再来吧！'],
    ['paused', '还未到训练时间', '医生暂停了您的训练，请与诊所联系。'],
    ['halfway', '训练还没结束', '继续上次训练', '上次训练还剩7分钟'],
  ]) {
    await enrol(page, { today }, username)
    await page.getByRole('navigation').getByRole('button', { name: '视觉训练' }).click()
    for (const text of shown) await expect(page.getByText(text).first()).toBeVisible()
    await expect(page.locator('#start')).toHaveCount(['ready', 'begun', 'halfway'].includes(today) ? 1 : 0)
  }
})

test('a patient who comes while the service is away can try again', async ({ page }) => {
  const username = await openHome(page)
  await enrol(page, { trouble: { 'mobilepatient/verify_credentials': 'down' } }, username)
  await page.reload()
  await expect(button(page, '重新打开')).toBeVisible()
  await enrol(page, { trouble: {} }, username)
  await button(page, '重新打开').click()
  await expect(page.locator('#start')).toBeVisible()
  await expect(button(page, '重新打开')).toBeHidden()
})

test('a record that lacks data keeps nobody out, but no session starts without knowing the eye', async ({ page }) => {
  const bad = (recipe: object) => ({
    trouble: { 'mobilepatient/verify_credentials': { popup_notice: null, update: 7, nowtime: 'now', recipe } },
  })
  const gone = { train_advice: null, train_alert: [], train_summary: null, game_vedio0: 'film', last_train: null }
  const username = await openHome(page, bad({ status: '0', msg: null, content: gone }))
  await expect(page.locator('#start')).toContainText('遮盖好右眼')

  await enrol(page, bad({ content: { train_eye: null } }), username)
  await page.reload()
  await expect(button(page, '重新打开')).toBeVisible()
  await page.getByRole('navigation').getByRole('button', { name: '控制面板' }).click()
  await expect(page.getByText('奖励图案')).toBeVisible()
  await page.getByRole('navigation').getByRole('button', { name: '视觉训练' }).click()
  await expect(button(page, '重新打开')).toBeVisible()
  await enrol(page, { trouble: {} }, username)
  await button(page, '重新打开').click()
  await start(page)
})

test('a patient without games to train with is told so, and can start once the clinic has mended that', async ({
  page,
}) => {
  const trouble = { 'mobilepatient/verify_credentials': { recipe: { content: { game_filename0: [] } } } }
  await beenHere(page)
  const username = await enrol(page, { trouble })
  await logIn(page, username)
  await page.locator('#start').click()
  await expect(page.getByText('处方里没有可以训练的项目')).toBeVisible()
  await enrol(page, { trouble: {} }, username)
  await page.locator('#start').click()
  await expect.poll(() => isTraining(page)).toBe(true)
})

test('an unfinished session goes on where it stopped, or starts again', async ({ page }) => {
  await openHome(page, { today: 'halfway' })
  expect(await start(page, () => button(page, '继续训练').click())).toMatchObject({ train_remaining: 420_000 })

  await page.reload()
  await page.getByRole('button', { name: '关闭' }).click()
  await page.locator('#start').click()
  expect(await start(page, () => button(page, '重新开始').click())).toMatchObject({ train_remaining: 0 })
})

test('at a first login the guide, the notices, the reminder and the question come one after the other', async ({
  page,
}) => {
  const reminder = { cn: '请先戴好眼镜', tw: '', en: '' }
  const username = await enrol(page, { today: 'halfway', popups: ['welcome', 'glasses'], reminder })
  await logInFirst(page, username)
  const onlyDialog = async (text: string) => {
    const dialog = page.getByRole('dialog').filter({ hasText: text })
    await expect(dialog).toBeVisible()
    await expect(page.getByRole('dialog')).toHaveCount(1)
    return dialog
  }
  for (const [text, answer] of [
    ['欢迎来到家庭视觉训练', '我知道了'],
    ['怎样爱护训练眼镜', '我知道了'],
    ['请先戴好眼镜', '确定'],
  ])
    await (await onlyDialog(text)).getByRole('button', { name: answer }).click()
  await onlyDialog('上次训练还剩7分钟')

  await page.evaluate(() => sessionStorage.clear())
  await logIn(page, username)
  await onlyDialog('请先戴好眼镜')
})

test('keys move the guide on, and reach nothing behind it', async ({ page }) => {
  await meetGuide(page, await enrol(page))
  for (let presses = 0; presses < 3; presses++) {
    await page.keyboard.press('Tab')
    await expect(page.locator('#root :focus')).toHaveCount(0)
  }
  await button(page, '出发！').focus()
  for (const next of ['下一站（1/10）', '下一站（2/10）', '下一站（3/10）']) {
    await page.keyboard.press('Enter')
    await expect(button(page, next)).toBeFocused()
  }
  expect(await isTraining(page)).toBe(false)
  await expect(page.locator('#start')).toHaveAttribute('aria-busy', 'false')
})

test('a notice that the service refuses to count as read closes, and comes back at the next login', async ({
  page,
}) => {
  await page.route('**/notice/read', route => route.fulfill({ json: { ret: 1, msg: '稍后再试' } }))
  const username = await openHome(page, { popups: ['welcome'] })
  const notice = page.getByRole('dialog').getByText('欢迎来到家庭视觉训练')
  await button(page, '我知道了').click()
  await expect(notice).toBeHidden()
  await page.getByRole('navigation').getByRole('button', { name: '视觉训练' }).click()
  await expect(page.locator('#start')).toBeVisible()
  await expect(notice).toBeHidden()

  await page.evaluate(() => sessionStorage.clear())
  await logIn(page, username)
  await expect(notice).toBeVisible()
})

test('a notice that has been read does not come back with an answer that was under way', async ({ page }) => {
  let answer = () => {}
  const isRead = new Promise<void>(resolve => (answer = resolve))
  await page.route('**/verify_credentials', async route => {
    const response = await route.fetch()
    if (route.request().postData()!.includes('login=0')) await isRead
    await route.fulfill({ response })
  })
  await beenHere(page)
  const arrival = logIn(page, await enrol(page, { today: 'halfway', popups: ['welcome'] }))
  const read = page.waitForResponse('**/notice/read')
  await button(page, '我知道了').click()
  await read
  answer()
  await arrival
  await expect(page.getByRole('dialog')).toContainText('上次训练还剩7分钟')
})

test('the countdown shows all minutes and ends with a fresh prescription', async ({ page }) => {
  let seconds = 6100
  await page.clock.install()
  await alter(page, record => {
    record.nowtime = new Date().setHours(12, 0) / 1000 // the countdown must not reach into the next day
    record.recipe.status = seconds ? 3 : 0
    record.recipe.next_train_time = seconds && record.nowtime + seconds
  })
  await openHome(page)
  const countdown = page.getByRole('timer')
  await expect(countdown).toHaveText(/^倒计时10[01]:[0-5]\d$/)
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 6_100_000)
  await expect(countdown).toHaveText('倒计时00:00')
  await page.route('**/verify_credentials', route => route.abort(), { times: 1 })
  seconds = 0
  await page.clock.runFor(1000)
  await button(page, '重新打开').click()
  await expect(page.locator('#start')).toBeVisible()
})

test('a window that was left open over night shows the new day', async ({ page }) => {
  await page.clock.install()
  const username = await openHome(page, { today: 'done' })
  await expect(page.getByText('训练完成')).toBeVisible()
  await enrol(page, { today: 'ready' }, username)
  await page.clock.fastForward('24:00:00')
  await expect(page.locator('#start')).toBeVisible()
})

test('a computer that wakes before its network shows the prescription as soon as it is online', async ({ page }) => {
  await page.clock.install()
  const username = await openHome(page)
  const failure = button(page, '重新打开')
  const wake = async () => {
    await page.clock.fastForward('01:00:00')
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await expect(failure).toBeVisible()
    await page.clock.fastForward(5000) // the message is gone by then
  }
  await page.context().setOffline(true)
  await wake()
  await page.context().setOffline(false)
  await expect(page.locator('#start')).toBeVisible()

  await enrol(page, { trouble: { 'mobilepatient/verify_credentials': 'down' } }, username)
  await wake()
  const answer = page.waitForResponse('**/verify_credentials')
  await page.clock.fastForward('01:00')
  await (await answer).finished()
  await page.waitForTimeout(500)
  expect(await page.getByText('网络连接错误').count()).toBe(0)
  await enrol(page, { trouble: {} }, username)
  await page.clock.fastForward('01:00')
  await expect(page.locator('#start')).toBeVisible()
})

test('markup in texts from the service shows, but runs nothing', async ({ page }) => {
  const markup = `<b>bold</b><img src="x" onerror="document.title='hit'"><script>document.title='hit'</script>`
  await alter(page, (record: LoginRecord) => {
    record.realname = record.recipe.msg = markup
    Object.assign(record.recipe.content, { train_summary: markup, train_advice: markup, train_alert: markup })
    record.recipe.content.train_advice_id = '../../netserver/demo/patients'
  })
  const asked: string[] = []
  page.on('request', request => asked.push(request.url()))
  await openHome(page, { today: 'halfway' })
  await button(page, '确定').click()
  await expect(page.getByRole('dialog').locator('b')).toHaveText('bold')
  await page.getByRole('button', { name: '关闭' }).click()
  await page.getByRole('button', { name: '注意事项' }).click()
  await expect.poll(() => asked.find(url => url.endsWith('.wav'))).toMatch(/\/recipe\/\w+\.wav$/)
  expect(await page.title()).not.toBe('hit')
})

test('each eye has its films, and a film that cannot be played says so', async ({ page }) => {
  await alter(page, ({ recipe: { content } }) => {
    Object.assign(content, { train_eye: 'RIGHT_THEN_LEFT', game_filename0: ['jx_md'], game_filename1: ['jx_lx'] })
    Object.assign(content, {
      game_name0: ['描点'],
      game_name1: ['连线'],
      game_vedio0: ['/none.mp4'],
      game_vedio1: ['/none.m3u8'],
    })
  })
  await openHome(page)
  for (const { eye, game, next } of [
    { eye: '右眼训练项目', game: '描点', next: '查看左眼训练项目' },
    { eye: '左眼训练项目', game: '连线', next: '查看右眼训练项目' },
  ]) {
    await expect(page.getByRole('heading', { name: eye })).toBeVisible()
    await page.getByRole('listitem').filter({ hasText: game }).getByRole('button').click()
    await expect(page.getByRole('alert')).toContainText('播放出错了')
    const [frame, film] = await Promise.all(['.film', '.film video'].map(part => page.locator(part).boundingBox()))
    expect(frame).toEqual(film)
    await page.getByRole('button', { name: '关闭' }).click()
    await page.getByRole('button', { name: next }).click()
  }
})

test('long names and long advice cut off none of the games', async ({ page }) => {
  await page.setViewportSize({ width: 1366, height: 650 })
  const name = '小刺猬的秋天大丰收：摘苹果、采蘑菇、收玉米、挖土豆'
  const advice = '训练时请坐直，离屏幕五十厘米，戴好眼镜，如果眼睛不舒服就停下来休息一会儿，然后再继续训练。\n'
  let lines = 0
  await alter(page, ({ recipe: { content } }) => {
    Object.assign(content, { game_name0: content.game_name0.map(() => name), train_advice: advice.repeat(lines) })
  })
  await openHome(page)
  for (lines of [1, 9]) {
    await page.getByRole('navigation').getByRole('button', { name: '视觉训练' }).click()
    await expect(page.locator('.advice li')).toHaveCount(lines)
    const isWhole = await page.locator('.halves li').evaluateAll(games =>
      games.map(game => {
        const [row, picture, name] = [game, ...game.querySelectorAll('img, strong')].map(part =>
          part.getBoundingClientRect(),
        )
        const isBeside = picture.right <= name.left || picture.bottom <= name.top
        return isBeside && picture.width > 150 && Math.max(picture.bottom, name.bottom) <= row.bottom + 1
      }),
    )
    expect(isWhole).toEqual([true, true, true])
  }
})
