import { constants } from 'node:fs'
import { copyFile, mkdir, stat } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { root } from './fingerprint.ts'
import { stamp } from './stamp.ts'
import { Studio } from './studio.ts'

// Makes every file that the player can ask for and puts it into the release.
const started = Date.now()
const studio = new Studio()
const { orders, faults } = await studio.catalogue()
for (const [name, fault] of faults) console.error(`${name} ${fault}`)
if (faults.size) process.exit(1)

let bytes = 0
async function release(name: string) {
  const made = (await studio.file(name))!
  const place = join(root, 'dist/assets', name)
  await mkdir(dirname(place), { recursive: true })
  await copyFile(made, place, constants.COPYFILE_FICLONE)
  const { size } = await stat(place)
  bytes += size
}
const results = await Promise.allSettled([...orders.keys()].map(release))
studio.close()
const failed = results.filter(result => result.status === 'rejected')
for (const { reason } of failed) console.error(reason.message)
if (failed.length) process.exit(1)

await stamp(join(root, 'dist'))

const megabytes = (bytes / 1e6).toFixed(1)
console.log(`${orders.size} pictures and sounds, ${megabytes} MB, in ${((Date.now() - started) / 1000).toFixed(1)} s`)
