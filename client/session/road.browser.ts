import { expect, test } from '@playwright/test'
import { logInFirst, sessions, trainToTheEnd } from './home/testing.ts'
import { beenHere, enrol, logIn } from './login/testing.ts'

test.use({ locale: 'zh-CN' })

for (const { patient, LMVInfo, prepare, done } of [
  { patient: { train_type: 1 }, prepare: '遮盖好右眼', done: '训练完成' },
  {
    patient: { train_type: 4, train_eye: 'BOTH' },
    LMVInfo: { gameLang: 'tw', caringModel: 'no', game3d: 1 },
    prepare: '戴上偏振光眼鏡',
    done: '訓練完成',
  },
  {
    patient: { train_type: 4, train_eye: 'BOTH' },
    LMVInfo: { gameLang: 'en', caringModel: 'yes', game3d: 0 },
    prepare: 'Wear Red and Blue glasses',
    done: 'Training completed',
  },
])
  test(`from the login through a whole session to the stars: ${prepare}`, async ({ page }) => {
    const username = await enrol(page, patient)
    if (LMVInfo) {
      await beenHere(page, LMVInfo)
      await logIn(page, username)
    } else await logInFirst(page, username)
    await expect(page.locator('#start')).toContainText(prepare)
    await trainToTheEnd(page)

    const result = page.getByRole('dialog')
    await expect(result).toContainText(done)
    const score = Number(await result.locator('strong').textContent())
    const firstRound = expect.objectContaining({ time: 0, precision: 1 })
    await expect
      .poll(() => sessions(page, username))
      .toMatchObject([{ score, report: [{ details: expect.arrayContaining([firstRound]) }] }])
  })

test('where the browser keeps nothing of a page, a session is trained and its score arrives', async ({ page }) => {
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException('denied', 'SecurityError')
    }
    for (const name of ['localStorage', 'sessionStorage']) Object.defineProperty(window, name, { get: refuse })
    LockManager.prototype.request = async () => refuse()
  })
  const username = await enrol(page)
  await logInFirst(page, username)
  await trainToTheEnd(page)
  await expect(page.getByRole('dialog')).toContainText('训练完成')
  await expect.poll(() => sessions(page, username)).toHaveLength(1)
})
