// Makes the installer for the system it runs on: VITE_SERVICE=https://clinic.example/ npx tsx shell/electron/pack.ts
import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { cp, mkdir, readdir, rm, writeFile } from 'node:fs/promises'
import { styleText } from 'node:util'
import sharp from 'sharp'
import { VersionConfig } from '../../client/core/version.ts'
import { dependencies, name } from '../../package.json' with { type: 'json' }
import { run } from '../../scripts/setup.mjs'
import { buildProgram } from './build.ts'
import { directories, productName } from './installer.json' with { type: 'json' }

if (!process.env.VITE_SERVICE) throw new Error('VITE_SERVICE has to say where the service is')

const folder = '.cache/program'
await rm(folder, { recursive: true, force: true })
await mkdir(folder, { recursive: true })

// The client finds the service below its own address, where the program asks in its stead.
run('node', ['scripts/build.mjs'], { VITE_SERVICE: '/' })
await cp('dist', `${folder}/client`, { recursive: true })
await buildProgram(folder)
await sharp('client/pictures/logo.svg').resize(1024, 1024).png().toFile(`${folder}/icon.png`)

const native = '@napi-rs/keyring'
const description = {
  name,
  version: VersionConfig.version,
  main: 'main.cjs',
  dependencies: { [native]: dependencies[native] },
}
await writeFile(`${folder}/package.json`, JSON.stringify(description))
run('npm', ['install', '--prefix', folder, '--omit=dev'])
run('npx', ['--yes', 'electron-builder@26', '--config', 'shell/electron/installer.json', ...process.argv.slice(2)])

/** Whether a packed program knows its maker, by whom alone it then lets itself be updated. */
function isSigned(folder: string) {
  const program = `${directories.output}/${folder}`
  if (folder.startsWith('mac'))
    return spawnSync('codesign', ['-dvv', `${program}/${productName}.app`]).stderr.includes('Authority=')
  const updates = `${program}/resources/app-update.yml`
  return existsSync(updates) && readFileSync(updates).includes('publisherName')
}

const unsigned = (await readdir(directories.output)).filter(name => /^(win-|mac)/.test(name) && !isSigned(name))
if (unsigned.length) {
  console.warn(`\n${styleText(['bold', 'white', 'bgRed'], ` NOT SIGNED: ${unsigned.join(', ')} `)}`)
  console.warn(
    "On Windows such a program installs whatever its updates' address sends. shell/README.md says how to sign it.",
  )
}
