/*
 * Builds the app, then loads main.ts through Vite, which resolves its `@` imports, and writes
 * docs/screens.webp.
 */
import { join } from 'node:path'
import { runnerImport } from 'vite'
import { build, buildFolder, root } from '../../scripts/prepare.mjs'

build()
const { module } = await runnerImport(join(root, 'tools/picture/main.ts'), {
  resolve: { alias: { '@': join(root, 'src') } },
})
await module.main(join(buildFolder, 'app'), join(root, 'docs/screens.webp'))
