import { build, type Rolldown } from 'vite'

let program: Promise<string> | undefined

/** The player with all its games as a single script. */
export function playerProgram() {
  program ??= bundle()
  return program
}

async function bundle() {
  const built = await build({
    configFile: false,
    logLevel: 'error',
    publicDir: false,
    define: { 'import.meta.resolve': 'undefined' },
    build: {
      write: false,
      minify: false,
      modulePreload: false,
      rolldownOptions: { input: 'player/main.ts', output: { format: 'iife', codeSplitting: false } },
    },
  })
  const { output } = built as Rolldown.RolldownOutput
  return output[0].code
}
