import { rmSync } from 'node:fs'
import { defineConfig } from '@playwright/test'
import { findHeadlessBrowser } from './scripts/setup.mjs'

// The run's workers load this file again, and find the port set.
const isFirst = !process.env.TEST_PORT
// Below 30,000: higher ports are given to programs that ask for any free one.
process.env.TEST_PORT ??= String(20_000 + (process.pid % 10_000))
// Each run has a server, a port and folders of its own, so that several can go on side by side.
const port = process.env.TEST_PORT
const site = `.cache/site-${port}`
const clinic = `.cache/clinic-${port}`
const findings = `.cache/tests-${port}`
if (isFirst) {
  process.on('exit', status => {
    const done = status ? [site, clinic] : [site, clinic, findings]
    for (const folder of done) rmSync(folder, { recursive: true, force: true })
  })
}

export default defineConfig({
  // The many short rounds come last, to keep all workers busy to the end.
  projects: [
    { name: 'browser', testMatch: '**/*.browser.ts' },
    { name: 'rounds', testMatch: '**/*.rounds.ts' },
  ],
  outputDir: findings,
  fullyParallel: true,
  workers: '100%',
  // Both timeouts are only for tests that hang: a machine that others use as well can be very slow.
  timeout: 600_000,
  expect: { timeout: 60_000 },
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 1280, height: 720 },
    // A click on a dialog that is still growing can miss its button.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: { executablePath: findHeadlessBrowser() },
  },
  webServer: {
    // Vite's lock would refuse a second run beside this one, or beside a server that a killed run has left.
    command: `npx vite build --bypass-lock --logLevel error --outDir ${site} && npx vite preview --bypass-lock --outDir ${site}`,
    env: { PORT: port, LUMIVO_DATA: clinic },
    url: `http://localhost:${port}/index.html`,
    stdout: 'ignore',
    timeout: 120_000,
  },
})
