import { build } from 'vite'

// Prints a module and all that it needs as a single script.
const { output } = await build({
  configFile: false,
  logLevel: 'error',
  publicDir: false,
  define: { 'import.meta.resolve': 'undefined' },
  build: {
    write: false,
    minify: false,
    modulePreload: false,
    rolldownOptions: {
      input: process.argv[2],
      preserveEntrySignatures: 'strict',
      output: { format: 'iife', name: 'window', extend: true, codeSplitting: false },
    },
  },
})
process.stdout.write(output[0].code)
