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
import { directories, mac, productName, win } from './installer.json' with { type: 'json' }

if (!process.env.VITE_SERVICE) throw new Error('VITE_SERVICE has to say where the service is')

const folder = '.cache/program'
await rm(folder, { recursive: true, force: true })
await mkdir(folder, { recursive: true })

// The client asks its own address, and the program passes that on to the service.
run('node', ['scripts/build.mjs'], { VITE_SERVICE: '/' })
await cp('dist', `${folder}/client`, { recursive: true })
await buildProgram(folder)
await sharp('client/pictures/logo.svg').resize(1024, 1024).png().toFile(`${folder}/icon.png`)

// This package guards the passwords. npm installs its parts for other processors only with `--force`.
const keyring = '@napi-rs/keyring'
const parts =
  process.platform === 'darwin'
    ? mac.target[0].arch.map(arch => `darwin-${arch}`)
    : win.target.arch.map(arch => `win32-${arch}-msvc`)
const description = {
  name,
  version: VersionConfig.version,
  main: 'main.cjs',
  dependencies: Object.fromEntries(
    [keyring, ...parts.map(part => `${keyring}-${part}`)].map(name => [name, dependencies[keyring]]),
  ),
}
await writeFile(`${folder}/package.json`, JSON.stringify(description))
run('npm', ['install', '--omit=dev', '--force'], {}, folder)
run('npx', ['--yes', 'electron-builder@26', '--config', 'shell/electron/installer.json', ...process.argv.slice(2)])

/** Whether a program for Windows knows its maker: then it takes updates from nobody else. */
function isSigned(folder: string) {
  const updates = `${directories.output}/${folder}/resources/app-update.yml`
  return existsSync(updates) && readFileSync(updates).includes('publisherName')
}

/** Whether Apple has checked a program. */
function isNotarised(folder: string) {
  const program = `${directories.output}/${folder}/${productName}.app`
  return String(spawnSync('spctl', ['--assess', '-vv', program]).stderr).includes('Notarized')
}

function warn(fault: string, folders: string[], consequence: string) {
  if (!folders.length) return
  console.warn(`\n${styleText(['bold', 'white', 'bgRed'], ` ${fault}: ${folders.join(', ')} `)}`)
  console.warn(`${consequence} shell/README.md says what to do.`)
}

const packed = await readdir(directories.output)
warn(
  'NOT SIGNED',
  packed.filter(name => name.startsWith('win-') && !isSigned(name)),
  "Such a program installs whatever its updates' address sends.",
)
warn(
  'NOT NOTARISED',
  packed.filter(name => name.startsWith('mac') && !isNotarised(name)),
  'Macs refuse to open such a program.',
)
