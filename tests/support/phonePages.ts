import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { build } from 'vite'
import { afterAll, beforeAll } from 'vitest'
import { useApp } from './appUnderTest'

/** Builds the page as it runs on the simulated phone, into a folder that `remove` takes away again. */
async function buildPhonePages(): Promise<{ folder: string; remove: () => Promise<void> }> {
  const root = fileURLToPath(new URL('../..', import.meta.url))
  const folder = await mkdtemp(join(tmpdir(), 'zorvel-phone-'))
  await build({
    root,
    configFile: join(root, 'vite.config.ts'),
    logLevel: 'error',
    define: { 'import.meta.env.VITE_PLATFORM': JSON.stringify('android') },
    build: { outDir: folder, emptyOutDir: true },
  })
  return { folder, remove: () => rm(folder, { recursive: true, force: true }) }
}

/** `useApp` on the simulated phone. */
export function usePhoneApp(): ReturnType<typeof useApp> {
  let pages: Awaited<ReturnType<typeof buildPhonePages>>
  beforeAll(async () => {
    pages = await buildPhonePages()
  })
  afterAll(() => pages?.remove())
  return useApp(() => pages.folder)
}
