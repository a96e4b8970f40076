import { join } from 'node:path'
import { build } from 'vite'

/** Builds the two files that Electron runs. They hold all packages but the native one that guards the passwords. */
export async function buildProgram(folder: string) {
  for (const name of ['main', 'preload']) {
    await build({
      configFile: false,
      publicDir: false,
      logLevel: 'warn',
      define: { 'process.env.VITE_SERVICE': JSON.stringify(process.env.VITE_SERVICE ?? '') },
      ssr: { noExternal: true, external: ['electron', '@napi-rs/keyring'] },
      build: {
        ssr: join(import.meta.dirname, `${name}.ts`),
        outDir: folder,
        emptyOutDir: false,
        license: name === 'main' && { fileName: 'licences.md' },
        rolldownOptions: { output: { format: 'cjs', entryFileNames: `${name}.cjs` } },
      },
    })
  }
}
