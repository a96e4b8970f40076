import { randomUUID } from 'node:crypto'
import { mkdir, readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { Hono } from 'hono'
import { renderSVG } from 'uqr'
import type { Visit } from './chart.ts'
import { folder } from './clinic.ts'
import { Refusal, texts } from './texts.ts'

const grounds = ['#d9f0ff', '#ffe9c7', '#dff5d8', '#ffdfe3', '#e9e2ff', '#fff4b8']

/** Draws a Noto emoji on a colour that its name decides, so that it's always the same. */
async function draw(figure: string) {
  const [{ createCanvas }, { emoji }] = await Promise.all([import('@napi-rs/canvas'), import('../art/figures.ts')])
  const canvas = createCanvas(400, 400)
  const g = canvas.getContext('2d')
  g.fillStyle = grounds[Array.from(figure, letter => letter.charCodeAt(0)).reduce((a, b) => a + b) % grounds.length]
  g.fillRect(0, 0, 400, 400)
  emoji(g, figure, 200, 200, 250)
  return canvas.encode('png')
}

/** The address of a picture: an emoji such as "soccer-ball", or one that a patient has sent in. */
export const pictureOf = (figure: string) => `/netserver/pictures/${figure}`

/** The first bytes of a picture tell its kind, whatever its name says. */
const kinds = { png: [0x89, 0x50, 0x4e, 0x47], jpeg: [0xff, 0xd8, 0xff] }

/** Takes an image that a patient sends in, and says where it's found from now on. */
export async function keepPicture({ fields: { file } }: Visit) {
  const bytes = new Uint8Array(file instanceof Blob ? await file.arrayBuffer() : [])
  const kind = Object.entries(kinds).find(([, start]) => start.every((byte, k) => bytes[k] === byte))?.[0]
  if (!kind) throw new Refusal(texts('只支持PNG和JPEG图片', 'Only PNG and JPEG pictures can be sent'))
  if (bytes.length >= 2 * 1024 * 1024) throw new Refusal(texts('图片太大了', 'The picture is too large'))

  const name = `${randomUUID()}.${kind}`
  await mkdir(join(folder, 'pictures'), { recursive: true })
  await writeFile(join(folder, 'pictures', name), bytes)
  return { url: pictureOf(`sent/${name}`) }
}

export const pictures = new Hono()
  .get('/sent/:name{[0-9a-f-]+\\.(png|jpeg)}', async c => {
    const name = c.req.param('name')
    const picture = await readFile(join(folder, 'pictures', name)).catch(() => undefined)
    if (!picture) return c.notFound()
    return c.body(new Uint8Array(picture), 200, { 'Content-Type': `image/${name.split('.')[1]}` })
  })
  .get('/codes/:name', c =>
    c.body(renderSVG(`lumivo-demonstration:${c.req.param('name')}`), 200, { 'Content-Type': 'image/svg+xml' }),
  )
  .get('/:figure{[a-z0-9-]+}', async c => {
    const picture = await draw(c.req.param('figure'))
    return c.body(new Uint8Array(picture), 200, { 'Content-Type': 'image/png', 'Cache-Control': 'max-age=86400' })
  })
