// Makes the installer for the system it runs on: VITE_SERVICE=https://clinic.example/ npx tsx shell/electron/pack.ts
import { cp, mkdir, rm, writeFile } from 'node:fs/promises'
import sharp from 'sharp'
import { VersionConfig } from '../../client/core/version.ts'
import { dependencies, name } from '../../package.json' with { type: 'json' }
import { run } from '../../scripts/setup.mjs'
import { buildProgram } from './build.ts'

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
  main: 'main.js',
  dependencies: { [native]: dependencies[native] },
}
await writeFile(`${folder}/package.json`, JSON.stringify(description))
run('npm', ['install', '--prefix', folder, '--omit=dev'])
run('npx', ['--yes', 'electron-builder@26', '--config', 'shell/electron/installer.json', ...process.argv.slice(2)])
