import react from '@vitejs/plugin-react'
import { defineConfig } from 'vitest/config'
import { art } from './art/vite.ts'
import { clinicService } from './service/vite.ts'

export default defineConfig({
  plugins: [react(), clinicService(), art()],
  server: { port: Number(process.env.PORT ?? 5173), strictPort: !!process.env.PORT },
  build: {
    assetsDir: 'code',
    rolldownOptions: { input: ['index.html', 'assets/pcPlayer.html'] },
  },
  test: { include: ['{art,client,player,service,shell,tester}/**/*.test.ts?(x)'] },
})
