import { getRequestListener } from '@hono/node-server'
import { createServer, type Plugin, type PreviewServer, type ViteDevServer } from 'vite'

/** The local clinic service, answering at the address of the pages while developing and testing. */
export const clinicService = (): Plugin => ({
  name: 'clinic-service',
  configureServer: server => answer(server, server),
  // A server for built pages can't load modules: a second server does.
  configurePreviewServer: async server =>
    answer(
      server,
      await createServer({
        configFile: false,
        optimizeDeps: { noDiscovery: true },
        server: { middlewareMode: true, ws: false, watch: null },
      }),
    ),
})

function answer(server: ViteDevServer | PreviewServer, modules: ViteDevServer) {
  const load = () => modules.ssrLoadModule('/service/app.ts')
  // Loaded early, so that the first login doesn't wait for it. A fault shows with the first request.
  server.httpServer?.once('listening', () => load().catch(() => {}))
  server.middlewares.use((request, response, next) => {
    if (!request.url?.startsWith('/netserver/')) return next()
    load().then(
      ({ app }) => getRequestListener(app.fetch)(request, response),
      (error: unknown) => next(error),
    )
  })
}
