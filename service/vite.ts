import { getRequestListener } from '@hono/node-server'
import type { Plugin } from 'vite'

/** The local clinic service, answering at the address of the pages while developing and testing. */
export function clinicService(): Plugin {
  return {
    name: 'clinic-service',
    configureServer(server) {
      server.middlewares.use((request, response, next) => {
        if (!request.url?.startsWith('/netserver/')) return next()
        server.ssrLoadModule('/service/app.ts').then(
          ({ app }) => getRequestListener(app.fetch)(request, response),
          (error: unknown) => next(error),
        )
      })
    },
  }
}
