import { execFile } from 'node:child_process'
import { promisify } from 'node:util'

const [command, ...args] =
  process.platform === 'win32'
    ? ['powershell', '-NoProfile', '-Command', 'Get-Printer | ForEach-Object Name']
    : ['lpstat', '-e']

export async function printers() {
  try {
    const { stdout } = await promisify(execFile)(command, args)
    return stdout.split(/\r?\n/).filter(Boolean)
  } catch {
    return [] // a computer without a print system has no printers
  }
}
