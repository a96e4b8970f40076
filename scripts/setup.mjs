import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { delimiter, dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

const root = dirname(dirname(fileURLToPath(import.meta.url)))

// Before any package is loaded: older versions of Node can't even read the packages' code.
if (process.versions.node.localeCompare('20.19', 'en', { numeric: true }) < 0) {
  console.error(`Node 20.19 or later is needed; this is ${process.versions.node}.`)
  process.exit(1)
}

/** Runs a command with its output shown, and gives its exit status. */
function status(command, args, env = {}, folder = root) {
  const options = { cwd: folder, stdio: 'inherit', env: { ...process.env, ...env } }
  // On Windows npm's commands are scripts, which only a shell runs.
  const ended =
    process.platform === 'win32'
      ? spawnSync([command, ...args.map(arg => `"${arg}"`)].join(' '), { ...options, shell: true })
      : spawnSync(command, args, options)
  return ended.status ?? 1
}

/** Runs a command that must not fail: if it does, this process ends. */
export function run(...command) {
  const failure = status(...command)
  if (failure) process.exit(failure)
}

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']
/** Where browsers are installed for everybody, or for one user. */
const windowsFolders = ['PROGRAMFILES', 'PROGRAMFILES(X86)', 'LOCALAPPDATA'].flatMap(name => process.env[name] ?? [])
const places = {
  darwin: ['/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'],
  win32: ['Google\\Chrome\\Application\\chrome.exe', 'Microsoft\\Edge\\Application\\msedge.exe'].flatMap(program =>
    windowsFolders.map(folder => join(folder, program)),
  ),
}

/** The machine's own browser, if it has one. */
function ownBrowser(wanted = names) {
  if (process.env.LUMIVO_BROWSER) return process.env.LUMIVO_BROWSER
  const onPath = (process.env.PATH ?? '').split(delimiter).flatMap(folder => wanted.map(name => join(folder, name)))
  return [...onPath, ...(places[process.platform] ?? [])].find(file => existsSync(file))
}

/** The browser that Playwright has brought, if any: the package may not be there yet. */
function playwrightsBrowser() {
  try {
    const file = createRequire(import.meta.url)('@playwright/test').chromium.executablePath()
    return existsSync(file) ? file : undefined
  } catch {
    return undefined
  }
}

export const findBrowser = () => ownBrowser() ?? playwrightsBrowser()

/** Prefers Debian's browser without windows: it halves the tests' work. Undefined if only Playwright has a browser. */
export const findHeadlessBrowser = () => ownBrowser(['chromium-headless-shell']) ?? ownBrowser()

const packagesIn = file => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {})

/** Installs the packages unless all have the versions in the lock file. Optional packages may be missing. */
export function installPackages() {
  const { '': _, ...wanted } = packagesIn(join(root, 'package-lock.json'))
  const installed = packagesIn(join(root, 'node_modules', '.package-lock.json'))
  const isThere = ([path, { version, optional }]) => optional || installed[path]?.version === version
  if (!Object.entries(wanted).every(isThere)) run('npm', ['ci'])
}

/** Installs one of Debian's packages. False where that can't be done. */
function installPackage(name) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return false
  console.log(`Installing ${name} ...`)
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }
  const apt = (...args) => spawnSync('apt-get', args, { stdio: 'ignore', env }).status === 0
  apt('update')
  return apt('install', '-y', '-o', 'DPkg::Lock::Timeout=300', name)
}

/** Windows and macOS bring fonts for Chinese; elsewhere such texts may show as boxes. */
function installFont() {
  const hasFont = process.platform !== 'linux' || spawnSync('fc-list', [':lang=zh']).stdout?.length > 0
  if (!hasFont && !installPackage('fonts-wqy-microhei'))
    console.warn('Chinese texts need a font: please install one, such as WenQuanYi Micro Hei.')
}

/** Finds a browser, else installs Debian's, else Playwright's. False if none can be had. */
export function installBrowser() {
  installFont()
  if (ownBrowser()) return true
  if (installPackage('chromium')) {
    installPackage('chromium-headless-shell')
    return true
  }
  // Asks Playwright even if its browser is there, since an earlier download may have been interrupted.
  return status('npx', ['playwright', 'install', 'chromium']) === 0
}

/** Everything that tests need, on a machine with nothing but Node. */
export function setUp() {
  installPackages()
  if (!installBrowser()) process.exit(1)
}
