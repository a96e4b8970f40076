import { writeFileSync } from 'node:fs'
import { createCanvas, loadImage } from '@napi-rs/canvas'
import { colours } from './colours.ts'
import { text } from './text.ts'
import { Studio } from './workshop/studio.ts'

const [words, target = '/tmp/look.png'] = process.argv.slice(2)
if (!words || words.startsWith('-')) {
  console.log('npx tsx art/look.ts jx_md [picture.png]   shows all pictures with that in their names, on one sheet')
  console.log('npx tsx art/look.ts mobileAssets/jx_md    those for touch devices')
  process.exit()
}
const cell = 300
const columns = 5
const label = 22

const studio = new Studio()
const { orders, faults } = await studio.catalogue()
for (const [name, fault] of faults) if (name.includes(words)) console.error(`${name} ${fault}`)
const tree = words.startsWith('mobileAssets/') ? 'mobileAssets/' : 'pcAssets/'
const names = [...orders.keys()].filter(
  name => name.startsWith(tree) && name.includes(words) && /\.(png|jpg)$/.test(name),
)
const pictures = await Promise.all(
  names.map(async name => {
    const image = await loadImage((await studio.file(name))!)
    return { name, image }
  }),
)
studio.close()

const shrink = ({ width, height }: { width: number; height: number }) =>
  Math.min((cell - 10) / width, (cell - 10) / height, 4)

/** Rows of pictures. Each row is as high as its highest picture. */
const rows = Array.from({ length: Math.ceil(pictures.length / columns) }, (_, k) => {
  const row = pictures.slice(k * columns, (k + 1) * columns)
  return { row, height: Math.max(...row.map(({ image }) => image.height * shrink(image))) + 10 + label }
})
const total = rows.reduce((sum, { height }) => sum + height, 0)
const canvas = createCanvas(columns * cell, Math.max(1, total))
const g = canvas.getContext('2d')
g.fillStyle = colours.grey
g.fillRect(0, 0, canvas.width, canvas.height)
for (const { row, height } of rows) {
  for (const [k, { name, image }] of row.entries()) {
    g.drawImage(image, k * cell + 5, 5, image.width * shrink(image), image.height * shrink(image))
    const frame = orders.get(name)!.sheet
    const size = `${image.width} × ${image.height}${frame ? `, frames ${frame.width} × ${frame.height}` : ''}`
    const title = `${name.slice(tree.length)}  ${size}`
    text(g, title, (k + 0.5) * cell, height - label / 2, 13, { width: cell - 10, bold: false, colour: colours.white })
  }
  g.translate(0, height)
}
writeFileSync(target, canvas.toBuffer('image/png'))
console.log(`${pictures.length} pictures: ${target}`)
