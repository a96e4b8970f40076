import { expect, test } from '@playwright/test'
import { Player, smallScreen } from '../../test/player.ts'
import { patterns, prescription } from '../../test/prescriptions.ts'

test.use(smallScreen)

test('a connection that breaks off while the games load costs neither games nor pictures', async ({ page }) => {
  let isConnected = false
  await page.route(/pcPlayer|game-|jx_md|glasses/, route => {
    const isPage = route.request().isNavigationRequest()
    return isConnected || isPage ? route.continue() : route.abort()
  })
  const player = await Player.start(page, prescription('jx_md'), { loaded: false })
  const text = player.frame.locator('.loading-text').first()
  const later = async () => {
    await player.run(1000)
    return text.textContent()
  }
  await expect.poll(later).toBe('网络已断开，恢复后会自动继续加载。')
  isConnected = true
  await player.until('loaded')
  expect(await player.state(({ game }) => game!.files.frames('jx_md_dot').length)).toBe(4)
  const covered = player.frame.locator('#train-guide img').first()
  expect(await covered.evaluate((picture: HTMLImageElement) => picture.naturalWidth)).toBeGreaterThan(0)
})

test('code that a browser does not ask for again comes after a reload of the page', async ({ page }) => {
  let opened = 0
  await page.route(/pcPlayer.*lang/, route => {
    if (route.request().isNavigationRequest()) opened++
    return route.continue()
  })
  await page.route('**/code/game-*', route => (opened > 1 ? route.continue() : route.abort()))
  const player = await Player.start(page, { ...prescription('jx_md'), game_precision: 3 }, { loaded: false })
  await player.until('loaded')
  expect(await player.state(({ game_precision, game_filename }) => [game_precision, game_filename[0]])).toEqual([
    3,
    ['jx_md'],
  ])
})

test('a game that lacks a picture gives way to the next', async ({ page }) => {
  await page.route('**/jx_zxt.png', route => route.fulfill({ status: 404 }))
  const session = { ...prescription('jx_zxt', 'jx_md'), train_totaltime: 3000 }
  const player = await Player.start(page, session, { loaded: false })
  await player.until('loaded')
  await expect(player.frame.locator('.tile:not([hidden])').first()).toHaveText('jx_md')
  const { content } = await player.until('finish')
  expect(content).toMatchObject({ report_data: [{}, { gid: '1', details: [{ time: 0, duration: 3 }] }] })
})

test('without a game that can begin the patient is told to call the clinic', async ({ page }) => {
  await page.route('**/jx_zxt.png', route => route.fulfill({ status: 404 }))
  const player = await Player.start(page, prescription('jx_zxt'), { loaded: false })
  const text = player.frame.locator('.loading-text').first()
  const later = async () => {
    await player.run(1000)
    return text.textContent()
  }
  await expect.poll(later).toContain('请与诊所联系')
  await expect(text).toBeVisible()
})

test('leaving full screen holds the game, also while the menu is open', async ({ page }) => {
  const player = await Player.start(page, { ...prescription('jx_md'), source: 5 })
  const time = () => player.state(({ game }) => Math.round(game!.visit.now))
  const resize = (height: number) => page.setViewportSize({ width: 1024, height })
  const mask = player.frame.locator('#mask-box')

  await player.press({ x: 400, y: 400 }, { button: 'right' })
  await resize(500)
  await expect(mask).toBeVisible()
  await expect(player.frame.locator('#mask-btn1')).toBeHidden()
  expect((await player.messages()).map(({ action }) => action)).toContain('fullscreen')

  const held = await time()
  await resize(576)
  await player.send('fullscreen')
  await expect(mask).toBeHidden()
  await player.run(1000)
  expect(await time()).toBe(held)
  await player.frame.locator('#start').click()
  await player.run(1000)
  expect(await time()).toBeGreaterThan(held + 900)
})

test('in a restored full screen the game goes on and hears the keys, until the patient leaves it', async ({ page }) => {
  const player = await Player.start(page, { ...prescription('jq_dfk'), source: 5 })
  const mask = player.frame.locator('#mask-box')
  // In a browser that enlarges pages the window is lower than the screen, even when it fills the screen.
  await page.setViewportSize({ width: 1024, height: 500 })
  await expect(mask).toBeVisible()
  await page.evaluate(async () => {
    const button = document.createElement('button')
    document.body.append(button)
    button.focus()
    await document.documentElement.requestFullscreen()
  })
  await player.send('fullscreen')
  await expect(mask).toBeHidden()
  await player.frame.evaluate(() => dispatchEvent(new Event('resize')))
  await expect(mask).toBeHidden()
  await page.keyboard.press('ArrowRight')
  await player.run(600)
  expect(await player.game(({ column }: { column: number }) => column)).toBe(1)

  // In Safari, too, where no page is resized after that.
  await player.frame.evaluate(() => addEventListener('resize', event => event.stopImmediatePropagation(), true))
  await page.evaluate(() => document.exitFullscreen())
  await expect(mask).toBeVisible()
})

test('where no page can fill the screen, the game goes on in its window', async ({ page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(document, 'fullscreenEnabled', { value: undefined })
    Object.defineProperty(Element.prototype, 'requestFullscreen', { value: undefined })
  })
  const errors: Error[] = []
  page.on('pageerror', error => errors.push(error))
  const player = await Player.start(page, { ...prescription('jx_md'), source: 1 }, { loaded: false })
  await player.untilPlaying()
  await page.setViewportSize({ width: 1024, height: 500 })
  await player.frame.getByRole('button', { name: '恢复到全屏状态' }).click()
  expect(await player.state(({ game }) => game!.paused)).toBe(false)
  expect(errors).toEqual([])
})

test('a session that fails while it is set up says so', async ({ page }) => {
  await page.goto('/assets/pcPlayer.html')
  await page.evaluate('LMVPlayerInit()')
  await expect(page.getByText('训练无法开始，请与诊所联系。').first()).toBeVisible()
})

test('while the page is hidden the game and its looping sounds stand still', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_md'))
  const be = (hidden: boolean) =>
    player.frame.evaluate(hidden => {
      Object.defineProperty(document, 'hidden', { value: hidden, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, hidden)
  const loop = () => player.frame.evaluate('[...LMV.game.sounds.loops][0].playbackRate.value')
  await player.frame.evaluate('LMV.game.sounds.play([...LMV.game.sounds.buffers.keys()][0], { loop: true })')
  await be(true)
  expect([await player.state(({ game }) => game!.paused), await loop()]).toEqual([true, 0])
  await be(false)
  expect([await player.state(({ game }) => game!.paused), await loop()]).toEqual([false, 1])
})

test('the pattern for one eye ends where the other eye’s half begins', async ({ page }) => {
  const session = { ...prescription('tsa_ftq'), game_3d: 1, eyesight_l: 3, eyesight_r: 5 }
  const player = await Player.start(page, session)
  const colours = await player.state(({ pattern }) => {
    const { canvas, width, height } = pattern!
    const half = canvas.getContext('2d')!.getImageData(Math.floor(width / 2), 0, Math.ceil(width / 2), height)
    return [...new Set(new Uint32Array(half.data.buffer))]
  })
  expect(colours).toEqual([0xffff00ff])
})

test('a pattern that fails leaves the ground that both eyes need', async ({ page }) => {
  const tooLarge = patterns.light.replace('48*48', '99999*99999')
  const failing = { ...prescription('tsa_ftq'), pattern_para0: [tooLarge, tooLarge, tooLarge] }
  const player = await Player.start(page, failing)
  await player.run(100)
  const ground = await player.state(({ pattern }) => [
    ...pattern!.canvas.getContext('2d')!.getImageData(9, 9, 1, 1).data,
  ])
  expect(ground).toEqual([255, 0, 255, 255])
})

test('a contrast theme of the system leaves the ground that parts the eyes as it is', async ({ page }) => {
  await page.emulateMedia({ forcedColors: 'active' })
  const player = await Player.start(page, prescription('rh_xtrh'))
  const ground = await player.frame.evaluate(() => getComputedStyle(document.body).backgroundColor)
  expect(ground).toBe('rgb(255, 0, 255)')
})

test('the menu changes the game, and shows its help without harmful parts', async ({ page }) => {
  const games = prescription('jx_md', 'jx_jxwxmd')
  const help = '<b>Tap</b><img src=x onerror="window.harmed = true"><script>window.harmed = true</script>'
  const player = await Player.start(page, { ...games, game_help0: ['', help], game_lang: 'en' })
  const { frame } = player
  await player.press({ x: 400, y: 400 }, { button: 'right' })
  await expect(frame.locator('.tile:visible')).toHaveText(['jx_md', 'jx_jxwxmd'])
  await frame.locator('#game_index1').click()
  await frame.locator('#select-nav-help').click()
  await expect(frame.locator('#select-help b')).toHaveText('Tap')
  expect(await frame.evaluate(() => 'harmed' in window)).toBe(false)
  await frame.getByRole('button', { name: 'Confirm' }).click()
  await player.run(500)
  expect(await player.state(({ game_data_details }) => game_data_details.gid)).toBe('92')
})

test('both eyes read the same lines of a long help', async ({ page }) => {
  const session = { ...prescription('lt_csd'), game_3d: 1, game_help0: ['Catch what lies nearest.<br>'.repeat(30)] }
  const player = await Player.start(page, session)
  const { frame } = player
  await player.press({ x: 10, y: 10 }, { button: 'right' })
  await frame.locator('#select-nav-help').click()
  await frame.locator('#select-help2').hover()
  await page.mouse.wheel(0, 100)
  await expect.poll(() => frame.locator('#select-help').evaluate(help => help.scrollTop)).toBe(100)
})

test.describe('with fingers', () => {
  test.use({ hasTouch: true })

  test('a button opens the menu, since there is no right mouse button', async ({ page }) => {
    const { frame } = await Player.start(page, prescription('jx_md'))
    await frame.locator('#game-change').tap()
    await expect(frame.locator('#select-game')).toBeVisible()
    await frame.locator('#start').tap()
    await expect(frame.locator('#select-game')).toBeHidden()
    await expect(frame.locator('#game-change')).toBeVisible()
  })

  test('neither a long press nor a key leads out of the session', async ({ page }) => {
    const { frame } = await Player.start(page, prescription('jx_md'))
    const isKept = await frame.evaluate(() =>
      [
        new MouseEvent('contextmenu', { cancelable: true }),
        new KeyboardEvent('keydown', { code: 'F5', cancelable: true }),
      ].map(event => !dispatchEvent(event)),
    )
    expect(isKept).toEqual([true, true])
  })
})
