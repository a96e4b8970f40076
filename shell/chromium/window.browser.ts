import { startBrowser } from './browser.ts'
import { expect, filesWith, sizesOfTyped, test } from './testing.ts'

const hasShell = () => 'shell' in window || 'askShell' in window

test('only the client has a shell, and the window stays with it', async ({ baseURL, desktop }) => {
  const { page } = await desktop.open()
  const elsewhere = new URL('/agreement.html', baseURL).href
  for (const address of ['/agreement.html', elsewhere, 'about:blank']) {
    await page.evaluate(src => document.body.append(Object.assign(document.createElement('iframe'), { src })), address)
  }
  await expect.poll(() => page.frames().length).toBe(4)
  for (const frame of page.frames().slice(1)) {
    await frame.waitForLoadState()
    expect(await frame.evaluate(hasShell), frame.url()).toBe(false)
  }
  expect(page.frames().map(frame => frame.url())).toContain(elsewhere)

  await page.evaluate(address => {
    window.name = 'still here'
    location.href = address
  }, elsewhere)
  await page.waitForTimeout(500)
  expect(await page.evaluate(() => [name, origin])).toEqual(['still here', 'http://lumivo.localhost'])

  const second = page.context().waitForEvent('page')
  await page.evaluate(() => void open('/', '_blank', 'noopener'))
  await (await second).waitForEvent('close')
})

test('only the program runs scripts at its address', async ({ baseURL, desktop }) => {
  const { page } = await desktop.open()
  const seen = await page.evaluate(async elsewhere => {
    const addFrame = async (attributes: object) => {
      const frame = Object.assign(document.createElement('iframe'), attributes)
      const isLoaded = new Promise(resolve => frame.addEventListener('load', resolve))
      document.body.append(frame)
      await isLoaded
    }
    await addFrame({ src: '/netserver/demo/report', name: 'ours' })
    await addFrame({ src: `${elsewhere}/netserver/demo/report`, name: 'theirs' })
    await addFrame({ srcdoc: '<script>parent.isHarmed = true</script>' })
    return 'isHarmed' in window
  }, baseURL)
  expect(seen).toBe(false)
  const runs = (name: string) => page.frame(name)!.evaluate(() => 'showPatient' in window)
  expect(await runs('ours')).toBe(false)
  expect(await runs('theirs')).toBe(true)
})

test('the page keeps passwords and saves a document where the patient wants it', async ({ desktop }) => {
  const { page } = await desktop.open()
  const seen = await page.evaluate(async () => {
    const { passwords, choosePdf, writePdf } = window.shell!
    await passwords!.set('demo', 'geheim')
    const password = await passwords!.get('demo')
    await passwords!.delete('demo')

    const folder = await navigator.storage.getDirectory()
    const place = await folder.getFileHandle('record.pdf', { create: true })
    Object.assign(window, { showSaveFilePicker: async () => place })
    const isChosen = await choosePdf!()
    await writePdf!('<link rel="stylesheet" href="/client/core/style.css"><h1>病历</h1>')
    const start = await (await place.getFile()).slice(0, 5).text()
    const again = await writePdf!('').catch(error => error.message)
    return [password, await passwords!.get('demo'), isChosen, start, again]
  })
  expect(seen).toEqual(['geheim', undefined, true, '%PDF-', 'Error: No place was chosen'])
})

// Where Chromium keeps a session depends on its version, unless a flag decides.
for (const [place, flag] of [
  ['a folder', '--disable-features=DomStorageSqlite'],
  ['a database', '--enable-features=DomStorageSqlite'],
])
  test(`nothing typed, printed or kept for the session outlasts the window in ${place}`, async ({ desktop }) => {
    const { page, left } = await desktop.open(flag)
    // The word is the key, since a search would overlook it in a value that Chromium has compressed.
    await page.evaluate(() => sessionStorage.setItem('Kirschbaum', ''))
    const paper = page.waitForEvent('requestfinished', request => request.url().includes('/paper/'))
    await page.evaluate(() => void window.shell!.print!('<h1>Kirschbaum</h1>'))
    await paper
    await page.close()
    await left
    expect(await filesWith('Kirschbaum', desktop.data)).toEqual([])
    expect(new Set(await sizesOfTyped(desktop.data))).toEqual(new Set([0]))
  })

test('a page that crashes is loaded again, unless that was just done', async ({ desktop }) => {
  const { page, left } = await desktop.open()
  const session = await page.context().newCDPSession(page)
  const crash = () => session.send('Page.crash').catch(() => {})
  await crash()
  await expect(async () => {
    const { result } = await session.send('Runtime.evaluate', { expression: 'typeof shell?.close' })
    expect(result.value).toBe('function')
  }).toPass()
  await crash()
  expect(await left).toBe(false)
})

test('a browser that hangs ends all the same', async ({ desktop }) => {
  const browser = startBrowser(desktop.data, ['--headless', '--no-sandbox'])
  const { processInfo } = await browser.send('SystemInfo.getProcessInfo')
  process.kill(processInfo.find(({ type }) => type === 'browser')!.id, 'SIGSTOP')
  browser.close()
  await browser.ended
})
