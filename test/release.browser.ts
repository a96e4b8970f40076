import { expect, test } from '@playwright/test'
import { preview } from 'vite'
import { Player, smallScreen } from './player.ts'
import { prescription } from './prescriptions.ts'

/** The folder of a release that has just been built. */
const { RELEASE } = process.env

if (RELEASE) {
  test('a session runs from the release, on a server that only hands out files', async ({ browser }) => {
    const server = await preview({ configFile: false, build: { outDir: RELEASE }, preview: { port: 0 } })
    const page = await browser.newPage({ baseURL: server.resolvedUrls!.local[0], ...smallScreen })
    const faults: string[] = []
    page.on('pageerror', error => faults.push(String(error)))
    page.on('response', response => response.ok() || faults.push(`${response.status()} ${response.url()}`))
    // Without a stamp browsers would keep a file that the next release changes.
    page.on('request', request => /Assets\/[^?]+$/.test(request.url()) && faults.push(`No stamp: ${request.url()}`))

    const session = { ...prescription('tsa_ftq', 'tsa_pxzm'), train_totaltime: 10_000 }
    const player = await Player.start(page, session)
    await player.choose(1)
    await player.run(10_000)
    expect((await player.until('finish')).content).toMatchObject({ report_data: [{}, {}] })
    expect(faults).toEqual([])
    await server.close()
  })
}
