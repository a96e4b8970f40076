import { writeFileSync } from 'node:fs'
import { createCanvas, loadImage } from '@napi-rs/canvas'
import { colours } from './colours.ts'
import { Studio } from './studio.ts'
import { text } from './text.ts'

// npx tsx art/look.ts jx_md [picture.png]   shows all pictures whose names contain the words, on one sheet
const [words = '', target = '/tmp/look.png'] = process.argv.slice(2)
const cell = 300
const label = 22

const studio = new Studio()
const { orders, faults } = await studio.catalogue()
for (const [name, fault] of faults) if (name.includes(words)) console.error(`${name} ${fault}`)
const names = [...orders.keys()].filter(
  name => name.startsWith('pcAssets/') && name.includes(words) && /\.(png|jpg)$/.test(name),
)
const pictures = await Promise.all(
  names.map(async name => {
    const image = await loadImage((await studio.file(name))!)
    return { name, image }
  }),
)
studio.close()

const columns = Math.max(1, Math.min(6, pictures.length))
const canvas = createCanvas(columns * cell, Math.max(1, Math.ceil(pictures.length / columns)) * (cell + label))
const g = canvas.getContext('2d')
g.fillStyle = colours.grey
g.fillRect(0, 0, canvas.width, canvas.height)
for (const [k, { name, image }] of pictures.entries()) {
  const x = (k % columns) * cell
  const y = Math.floor(k / columns) * (cell + label)
  const size = Math.min((cell - 10) / image.width, (cell - 10) / image.height, 4)
  g.drawImage(image, x + 5, y + 5, image.width * size, image.height * size)
  const title = `${name.slice('pcAssets/'.length)}  ${image.width} × ${image.height}`
  text(g, title, x + cell / 2, y + cell + label / 2, 13, { width: cell - 10, bold: false, colour: colours.white })
}
writeFileSync(target, canvas.toBuffer('image/png'))
console.log(`${pictures.length} pictures: ${target}`)
