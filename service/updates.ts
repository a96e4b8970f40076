import { createHash } from 'node:crypto'
import { zipSync } from 'fflate'
import { Hono } from 'hono'
import type { UpdateOffer } from '../client/core/loginRecord.ts'
import { VersionConfig } from '../client/core/version.ts'
import type { Language } from '../player/core/languages.ts'
import type { Patient } from './patients.ts'
import { texts } from './texts.ts'

const title = texts('新图片来啦', 'New pictures')
const message = texts(
  '圆点变成了太阳和月亮；更多惊喜等着你',
  'The dots have become the sun and the moon；More is to come',
)

/** The next version: 3.1.5 after 3.1.4. */
export const after = (version: string) => version.replace(/\d+$/, last => String(Number(last) + 1))

let made: Promise<Buffer> | undefined
const artPackage = () => {
  made ??= makeArt()
  return made
}

/** A package with another picture for the dot games. */
async function makeArt() {
  const [{ sheet }, { emoji }, { paintSheet }] = await Promise.all([
    import('../art/drawing.ts'),
    import('../art/figures.ts'),
    import('../art/workshop/paint.ts'),
  ])
  const dot = sheet(120, 120, (g, { frame }) => emoji(g, frame < 2 ? 'sun-with-face' : 'new-moon-face', 60, 60, 120))
  const picture = paintSheet(dot, { width: 120, height: 120, frames: 4 }, 'cn').toBuffer('image/png')
  return Buffer.from(zipSync({ 'assets/pcAssets/jx_md/dot.png': picture }))
}

export const updates = new Hono().get('/art.zip', async c => c.body(new Uint8Array(await artPackage())))

/** What the login record says about newer programs, pictures and sounds. */
export async function updateOffer({ update }: Patient, language: Language): Promise<UpdateOffer | undefined> {
  if (update !== 'art') return update
  return {
    type: 2,
    current_version: VersionConfig.version,
    current_assets_version: after(VersionConfig.current_assets_version),
    url: '/netserver/updates/art.zip',
    assets_md5: createHash('md5')
      .update(await artPackage())
      .digest('hex'),
    title: title[language],
    message: message[language],
    status: 0,
  }
}
