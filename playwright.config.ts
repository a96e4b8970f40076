import { defineConfig } from '@playwright/test'
import { findHeadlessBrowser } from './scripts/setup.mjs'

// Each run has a server, a port and a folder of its own, so that several can go on side by side.
process.env.TEST_PORT ??= String(20_000 + (process.pid % 20_000))
const port = process.env.TEST_PORT
const site = `.cache/site-${port}`

export default defineConfig({
  testMatch: '**/*.{browser,rounds}.ts',
  outputDir: `.cache/tests-${port}`,
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  // A machine that was busy for a moment is no fault of the program.
  retries: process.env.CI ? 2 : 0,
  timeout: 120_000,
  expect: { timeout: 20_000 },
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 1280, height: 720 },
    launchOptions: { executablePath: findHeadlessBrowser() },
  },
  webServer: {
    command: `npx vite build --logLevel error --outDir ${site} && npx vite preview --outDir ${site}`,
    env: { PORT: port, LUMIVO_DATA: `.cache/clinic-${port}` },
    url: `http://localhost:${port}/index.html`,
    stdout: 'ignore',
    timeout: 120_000,
  },
})
