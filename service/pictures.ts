import { Hono } from 'hono'
import { renderSVG } from 'uqr'

const grounds = ['#d9f0ff', '#ffe9c7', '#dff5d8', '#ffdfe3', '#e9e2ff', '#fff4b8']

/** A figure of the Noto emojis, the same one always on the same ground. */
async function draw(figure: string) {
  const [{ createCanvas }, { emoji }] = await Promise.all([import('@napi-rs/canvas'), import('../art/figures.ts')])
  const canvas = createCanvas(400, 400)
  const g = canvas.getContext('2d')
  g.fillStyle = grounds[Array.from(figure, letter => letter.charCodeAt(0)).reduce((a, b) => a + b) % grounds.length]
  g.fillRect(0, 0, 400, 400)
  emoji(g, figure, 200, 200, 250)
  return canvas.encode('png')
}

/** Where a picture of anything is found: /netserver/pictures/soccer-ball */
export const pictureOf = (figure: string) => `/netserver/pictures/${figure}`

export const pictures = new Hono()
  .get('/codes/:name', c =>
    c.body(renderSVG(`lumivo-demonstration:${c.req.param('name')}`), 200, { 'Content-Type': 'image/svg+xml' }),
  )
  .get('/:figure{[a-z0-9-]+}', async c => {
    const picture = await draw(c.req.param('figure'))
    return c.body(new Uint8Array(picture), 200, { 'Content-Type': 'image/png', 'Cache-Control': 'max-age=86400' })
  })
