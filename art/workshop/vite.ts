import { createReadStream } from 'node:fs'
import { availableParallelism } from 'node:os'
import { basename, extname } from 'node:path'
import type { Plugin, PreviewServer, ViteDevServer } from 'vite'
import { frameNumber } from '../shared/celebration.ts'
import { Studio } from './studio.ts'

const types: Record<string, string> = {
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.m4a': 'audio/mpeg',
  '.wav': 'audio/mpeg',
}

/** The next frames of an animation: the page loads them one by one, and mustn't wait for each to be drawn. */
function following(name: string) {
  const [, start, frame] = /(.*_)(\d{5})\.png$/.exec(name) ?? []
  if (!frame) return []
  return [1, 2, 3, 4, 5, 6].map(ahead => `${start}${frameNumber(Number(frame) + ahead)}.png`)
}

/** Makes pictures and sounds when the player first asks for them: only a release has them all. */
export const art = (): Plugin => ({ name: 'art', configureServer: serveArt, configurePreviewServer: serveArt })

function serveArt(server: ViteDevServer | PreviewServer) {
  let studio: Studio | undefined
  const open = () => {
    // Drawing takes half of the processors: the browser needs the others.
    studio ??= new Studio(Math.ceil(availableParallelism() / 2), true)
    return studio
  }
  server.httpServer?.once('listening', () => Promise.allSettled([open().catalogue()]))
  server.httpServer?.once('close', () => studio?.close())

  const changed = async (path: string) => {
    const current = studio
    const stock = await current?.catalogue().catch(() => undefined)
    const concerns = /^(art|info)\.ts$/.test(basename(path)) || !stock || stock.sources.has(path)
    if (!current || !concerns || current !== studio) return
    current.close()
    studio = undefined
  }
  const isDeveloping = 'watcher' in server
  if (isDeveloping) server.watcher.on('all', (_, path) => changed(path))

  server.middlewares.use(async (request, response, next) => {
    const [, name] = /^\/assets\/((?:pc|mobile)Assets\/[^?]+)/.exec(request.url ?? '') ?? []
    if (!name) return next()
    try {
      const path = await open().file(decodeURIComponent(name))
      Promise.allSettled(following(name).map(next => open().file(next)))
      if (!path) {
        const { faults } = await open().catalogue()
        const broken = [...faults].filter(([place]) => place.endsWith('.ts')).map(fault => fault.join(' '))
        response.statusCode = 404
        return response.end([`No game asks for ${name}`, ...broken].join('\n'))
      }
      response.setHeader('Content-Type', types[extname(name)])
      response.setHeader('Cache-Control', isDeveloping ? 'no-cache' : 'max-age=3600')
      createReadStream(path).pipe(response)
    } catch (error) {
      server.config.logger.error(String(error))
      response.statusCode = 500
      response.end(String(error))
    }
  })
}
