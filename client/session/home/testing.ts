import { expect, type Page } from '@playwright/test'
import type { LoginRecord } from '../../core/loginRecord.ts'
import { beenHere, enrol, logIn } from '../login/testing.ts'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

/** Logs in on a machine where nobody has done so before, and finds the guide. */
export async function meetGuide(page: Page, username: string) {
  await page.goto('/')
  await press(page, '同意并继续')
  await press(page, '我知道了')
  await page.locator('#username').fill(username)
  await page.locator('#password').fill('demo')
  await press(page, '登录')
  await press(page, '同意并继续')

  await expect(page.locator('#start')).toBeAttached()
}

/** Logs in on a machine where nobody has done so before, and follows the guide to its end. */
export async function logInFirst(page: Page, username: string) {
  await meetGuide(page, username)
  await press(page, '出发！')
  for (let stop = 1; stop < 10; stop++) await press(page, `下一站（${stop}/10）`)
  await press(page, '点击开始你的视觉之旅吧！')
}

/** A session in the real player, from its first seconds to its last. */
export async function trainToTheEnd(page: Page) {
  await page.clock.install()
  await page.locator('#start').click()

  await expect(page.frameLocator('#player').locator('#time-right')).toHaveText(/^14:/)
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 10_000)
  // The player would take a longer gap for a computer that has slept.
  for (let k = 0; k < 4; k++) await page.clock.fastForward('03:40')
  await page.clock.runFor(10_000)
}

/** The finished sessions that the clinic knows of, without those that it has made up for the days before. */
export async function sessions(page: Page, username: string): Promise<{ score: number; report: unknown }[]> {
  const chart = await (await page.request.get(`/netserver/demo/patients/${username}`)).json()
  return chart.sessions.filter((session: { end?: number; report?: unknown }) => session.end && session.report)
}

/** Changes the login record that the service sends. */
export const alter = (page: Page, change: (record: LoginRecord) => void) =>
  page.route('**/verify_credentials', async route => {
    const response = await route.fetch()
    const answer = await response.json()
    change(answer.data)
    await route.fulfill({ response, json: answer })
  })

export const report = (score: number) => [{ gid: '1', upgrade: [], downgrade: [], details: [{ score }] }]

const STAND_IN = `<script>
  LMVPlayerInit = () => {}
  LMVObstacle = () => {}
  heard = []
  addEventListener('message', ({ data }) => heard.push(data))
  say = (action, content) => parent.postMessage({ action, content }, '*')
</script>`

/** Takes a patient to the training home, with a stand-in for the player that says what the test wants. */
export async function openHome(page: Page, changes: object = {}, LMVInfo: object = {}) {
  await page.route('**/assets/pcPlayer.html*', route => route.fulfill({ contentType: 'text/html', body: STAND_IN }))
  await beenHere(page, LMVInfo)
  const username = await enrol(page, changes)
  await logIn(page, username)
  return username
}

interface StandIn {
  heard: { action: string; config: Record<string, unknown> }[]
  say(action: string, content: object): void
}

const player = (page: Page) => page.frame('player')!

export const heard = (page: Page) => player(page).evaluate(() => (window as unknown as StandIn).heard)

export const say = (page: Page, action: string, content: object = {}) =>
  player(page).evaluate(([action, content]) => (window as unknown as StandIn).say(action, content), [
    action,
    content,
  ] as const)

export const isTraining = (page: Page) =>
  page.locator('#play').evaluate(play => getComputedStyle(play).zIndex === '1000')

/** Starts a session and returns what the player was told. */
export async function start(page: Page, press = () => page.locator('#start').click()) {
  await press()
  await expect.poll(() => isTraining(page)).toBe(true)
  await expect.poll(async () => (await heard(page)).length).toBe(1)
  return (await heard(page))[0].config
}

export const finish = (page: Page, score: number) =>
  say(page, 'finish', { score, precision: 2, report_data: report(score) })
