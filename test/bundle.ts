import { build, type Rolldown } from 'vite'

const bundles = new Map<string, Promise<string>>()

/** A module and all that it needs as a single script. What it exports can be had from the page's window. */
export function bundle(input: string) {
  if (!bundles.has(input)) bundles.set(input, make(input))
  return bundles.get(input)!
}

async function make(input: string) {
  const built = await build({
    configFile: false,
    logLevel: 'error',
    publicDir: false,
    define: { 'import.meta.resolve': 'undefined' },
    build: {
      write: false,
      minify: false,
      modulePreload: false,
      rolldownOptions: {
        input,
        preserveEntrySignatures: 'strict',
        output: { format: 'iife', name: 'window', extend: true, codeSplitting: false },
      },
    },
  })
  const { output } = built as Rolldown.RolldownOutput
  return output[0].code
}
