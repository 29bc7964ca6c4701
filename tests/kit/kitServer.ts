import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { createServer } from 'vite'

/** Serves the widgets' page on a free port; nothing that changes on disk reloads it. */
export async function serveKit(): Promise<{ readonly url: string; close(): Promise<void> }> {
  const root = fileURLToPath(new URL('../..', import.meta.url))
  // Test files run side by side, and servers must not share a folder of prepared packages.
  const cacheDir = await mkdtemp(join(tmpdir(), 'zorvel-kit-'))
  const server = await createServer({
    root,
    configFile: join(root, 'vite.config.ts'),
    cacheDir,
    logLevel: 'error',
    server: { host: '127.0.0.1', port: 0, hmr: false, watch: null },
    optimizeDeps: { entries: ['tests/kit/main.ts', 'tests/kit/sections/*.vue'] },
  })
  await server.listen()
  const address = server.httpServer?.address()
  if (!address || typeof address === 'string') throw new Error('The widgets’ page is not served.')
  return {
    url: `http://127.0.0.1:${address.port}/tests/kit/index.html`,
    async close() {
      await server.close()
      await rm(cacheDir, { recursive: true, force: true })
    },
  }
}
