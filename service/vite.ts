import { getRequestListener } from '@hono/node-server'
import type { Plugin } from 'vite'

/** The local clinic service, answering at the address of the pages while developing and testing. */
export function clinicService(): Plugin {
  return {
    name: 'clinic-service',
    configureServer(server) {
      const load = () => server.ssrLoadModule('/service/app.ts')
      // Loaded early, so that the first login doesn't wait for it. A fault shows with the first request.
      server.httpServer?.once('listening', () => load().catch(() => {}))
      server.middlewares.use((request, response, next) => {
        if (!request.url?.startsWith('/netserver/')) return next()
        load().then(
          ({ app }) => getRequestListener(app.fetch)(request, response),
          (error: unknown) => next(error),
        )
      })
    },
  }
}
