import type { Page } from '@playwright/test'
import type { PatternParameters } from '../player/core/lmv.ts'

export interface Showing {
  id: string
  parameters: PatternParameters
  train_type?: number
  bad_eye?: number
  game_3d?: number
}

/** Runs a pattern alone on an empty page, 1366 × 768, its clock held at the beginning. */
export async function showPattern(page: Page, { id, parameters, ...session }: Showing) {
  if (!page.url().endsWith('/blank')) {
    await page.route('**/blank', route => route.fulfill({ contentType: 'text/html', body: '<body style="margin:0">' }))
    await page.goto('/blank')
    await page.clock.install({ time: 0 })
    await page.clock.pauseAt(1000)
  }
  await page.evaluate(
    async ([id, parameters, session]) => {
      const { LMV } = await import('/player/core/lmv.ts' as string)
      const { PatternLayer } = await import('/player/patterns/framework/layer.ts' as string)
      const { patterns } = await import('/player/patterns/index.ts' as string)
      LMV.pattern?.destroy()
      Object.assign(LMV, { train_type: 1, bad_eye: 0, game_3d: 0, game_height: 768 }, session)
      LMV.pattern = new PatternLayer(document.body, 1366, 768)
      LMV.pattern_para = { [id]: parameters }
      LMV.pattern.run(id, patterns[id])
      Object.assign(window, { LMV })
    },
    [id, parameters, session] as const,
  )
  await page.clock.runFor(20)
}
