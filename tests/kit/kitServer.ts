import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { build, preview } from 'vite'

/** Serves the widgets' page on a free port. Built, because each test would otherwise fetch its modules one by one. */
export async function serveKit(): Promise<{ readonly url: string; close(): Promise<void> }> {
  const outDir = await mkdtemp(join(tmpdir(), 'zorvel-kit-'))
  const settings = {
    root: resolve('tests/kit'),
    configFile: resolve('vite.config.ts'),
    logLevel: 'error',
    build: { outDir },
    preview: { host: '127.0.0.1', port: 0 },
  } as const
  await build(settings)
  const server = await preview(settings)
  const url = server.resolvedUrls?.local[0]
  if (!url) throw new Error('The widgets’ page is not served.')
  return {
    url,
    async close() {
      await server.close()
      await rm(outDir, { recursive: true, force: true })
    },
  }
}
