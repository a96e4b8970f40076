import { createHash, randomUUID } from 'node:crypto'
import { serveStatic } from '@hono/node-server/serve-static'
import { type Context, Hono } from 'hono'
import { proxy } from 'hono/proxy'
import { OWN_FILE } from '../player/stage/addresses.ts'
import { type Ask, replaceable, type UpdatedAssets } from './assets.ts'

/** Passes requests on to another server, without telling it the window's own address. */
export const forward =
  (to: string, ask: Ask = fetch) =>
  (c: Context) => {
    const { pathname, search } = new URL(c.req.url)
    return proxy(new URL(`.${pathname}${search}`, to), {
      raw: c.req.raw,
      async customFetch(request) {
        const { url, method, headers, signal } = request
        for (const name of ['host', 'origin', 'referer', 'content-length']) headers.delete(name)
        // Some servers refuse a request that doesn't say how long it is: it goes out in one piece.
        const body = request.body && (await request.arrayBuffer())
        const send = () => ask(url, { method, headers, body, signal })
        // A connection kept from an earlier request may just have been closed at the other end: GET is tried once more.
        const answer = method === 'GET' ? send().catch(send) : send()
        return answer.catch(failure => {
          console.error(failure)
          return new Response(null, { status: 502 })
        })
      },
    })
  }

const NO_SCRIPTS = "script-src 'none'"

/** Lets a page run the program's own scripts and those written in it, and none that its texts bring along. */
function scriptPolicy(page: string) {
  const written = page.replaceAll('\r\n', '\n').matchAll(/<script\b(?![^>]*\ssrc=)[^>]*>(.*?)<\/script>/gs)
  const digests = Array.from(written, ([, script]) => createHash('sha256').update(script).digest('base64'))
  return ["script-src 'self'", ...digests.map(digest => `'sha256-${digest}'`)].join(' ')
}

/** Serves the window's page what isn't part of the client: documents to be printed, and updated pictures and sounds. */
export class Address {
  readonly app = new Hono()
  private readonly papers = new Map<string, string>()

  constructor(assets: UpdatedAssets) {
    this.app.get('/paper/:id', c => {
      const html = this.papers.get(c.req.param('id'))
      if (!html) return c.notFound()
      return c.html(html, 200, { 'Content-Security-Policy': NO_SCRIPTS, 'Cache-Control': 'no-store' })
    })
    this.app.use(async (c, next) => {
      await next()
      const type = c.res.headers.get('Content-Type') ?? ''
      // An update changes pictures and sounds under the same names, so the page must ask each time.
      if (replaceable.test(c.req.path.slice(1))) c.header('Cache-Control', 'no-cache')
      if (c.req.path.startsWith('/netserver/')) {
        // What the service sends is read and shown here, never run.
        c.header('Content-Security-Policy', NO_SCRIPTS)
        c.header('X-Content-Type-Options', 'nosniff')
        if (/script/i.test(type)) c.header('Content-Type', 'text/plain')
      } else if (type.startsWith('text/html')) {
        c.header('Content-Security-Policy', scriptPolicy(await c.res.clone().text()))
      }
    })
    // Updated pictures and sounds replace the program's own, which an address with `?own` still gets.
    this.app.use(async (c, next) => {
      const { path } = c.req
      if (!assets.folder || !replaceable.test(path.slice(1)) || c.req.query('own') !== undefined) return next()
      const answer = await serveStatic({ root: assets.folder })(c, next)
      if (answer instanceof Response) answer.headers.set(OWN_FILE, `${path}?own`)
      return answer
    })
  }

  /** Gives a document an address of its own, for as long as it's being printed. */
  async lend<T>(html: string, print: (path: string) => Promise<T>) {
    const id = randomUUID()
    this.papers.set(id, html)
    try {
      return await print(`/paper/${id}`)
    } finally {
      this.papers.delete(id)
    }
  }
}

/** The client as it's packaged with the program. It finds the service below its own address. */
export const packagedClient = (files: string, service: string, ask: Ask) =>
  new Hono().all('/netserver/*', forward(service, ask)).get('*', serveStatic({ root: files }))
