/*
 * Bundles the TypeScript generator with Vite, imports the result and runs its `main` with the
 * command line's arguments.
 */
import { rmSync } from 'node:fs'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { build } from 'vite'
import { root } from '../../scripts/prepare.mjs'

const cache = join(root, 'node_modules', '.cache', 'body')
// Its own folder, so that several runs can share the motions between them.
const outDir = join(cache, `run-${process.pid}`)
await build({
  root,
  configFile: join(root, 'vite.config.ts'),
  logLevel: 'error',
  mode: 'service',
  publicDir: false,
  ssr: { external: ['sharp', 'three'] },
  build: { ssr: 'tools/body/main.ts', outDir },
})
const { main } = await import(pathToFileURL(join(outDir, 'main.js')).href)
// Has to wait for the import, which reads the bundle from this folder.
rmSync(outDir, { recursive: true })
// Setting the code, not exiting, lets pending output finish.
process.exitCode = await main(root, cache, process.argv.slice(2))
