/*
 * Loads the TypeScript entry through Vite, which plain Node imports go without, and awaits the
 * drawing.
 */
import { join } from 'node:path'
import { runnerImport } from 'vite'
import { root } from '../../scripts/prepare.mjs'

const { module } = await runnerImport(join(root, 'tools/boards/main.ts'))
await module.main(join(root, 'src/features/climbing/hangboard/board/assets'))
