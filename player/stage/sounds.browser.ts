import { expect, test } from '@playwright/test'
import { bundle } from '../../test/bundle.ts'

// The page does everything itself: scripts that a test runs in it count as use of the page, and allow sound.
const PAGE = (code: string) => `<body style="height: 100vh"><script>${code}</script><script type="module">
  window.heard = []
  const start = AudioBufferSourceNode.prototype.start
  AudioBufferSourceNode.prototype.start = function () {
    heard.push(window.touched ? 'touch' : 'before')
    start.call(this)
  }
  const sounds = new Sounds()
  const wave = new Uint8Array([82,73,70,70,38,0,0,0,87,65,86,69,102,109,116,32,16,0,0,0,1,0,1,0,64,31,0,0,128,62,0,0,2,0,16,0,100,97,116,97,2,0,0,0,0,0])
  await sounds.load('click', wave.buffer)
  for (let i = 0; i < 5; i++) sounds.play('click')
  document.body.onpointerdown = () => {
    window.touched = true
    sounds.play('click')
  }
  document.title = 'ready'
</script>`

test('the first touch plays its own sound, and none from before it', async ({ page }) => {
  const body = PAGE(await bundle('player/stage/sounds.ts'))
  await page.route('**/quiet', route => route.fulfill({ contentType: 'text/html', body }))
  await page.goto('/quiet')
  await expect(page).toHaveTitle('ready')
  await page.mouse.click(100, 100)
  expect(await page.evaluate('heard')).toEqual(['touch'])
})
