import react from '@vitejs/plugin-react'
import { defineConfig } from 'vitest/config'
import { art } from './art/workshop/vite.ts'
import { traditionalChinese } from './client/core/texts/vite.ts'
import { clinicSettings } from './client/core/vite.ts'
import { clinicService } from './service/vite.ts'

const address = { port: Number(process.env.PORT ?? 5173), strictPort: !!process.env.PORT }

export default defineConfig({
  plugins: [clinicSettings(), react(), clinicService(), art(), traditionalChinese()],
  // The release works in any folder of a server.
  base: './',
  // Files that tests and the clinic write there would reload the open page.
  server: { ...address, watch: { ignored: ['**/.cache/**', '**/.data/**'] } },
  preview: address,
  // All that pages and games import is known from the start: a late find would reload the page during a session.
  optimizeDeps: { entries: ['index.html', 'assets/*.html', 'player/games/**/game.ts'] },
  build: {
    // The last version for the old systems that patients have.
    target: 'chrome109',
    // Safari's engine shows the player in iPhone apps, and has some CSS properties under names of its own.
    cssTarget: ['chrome109', 'safari16.4'],
    assetsDir: 'code',
    license: { fileName: 'licences/packages.md' },
    rolldownOptions: {
      input: ['index.html', 'assets/pcPlayer.html', 'assets/mobilePlayer.html', 'assets/tester.html'],
    },
  },
  test: {
    pool: 'threads',
    // A file's first test may take long: it waits for the modules.
    testTimeout: 120_000,
    include: ['{art,client,player,service,shell,tester}/**/*.test.ts?(x)'],
  },
})
