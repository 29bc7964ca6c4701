/*
 * Prepares and runs the bench: it installs packages and a browser, builds the app, then bundles a
 * bare page and the bench itself into dist and imports the result, which starts it.
 */
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { build, buildFolder, installPackages, root, stop } from './prepare.mjs'

if (buildFolder !== join(root, 'dist')) stop('The bench measures what is built into dist: run it without ZORVEL_BUILD.')

installPackages()
const { installBrowser } = await import('./browser.mjs')
await installBrowser()
build()

/**
 * Loaded only now, because a static import would be resolved before the packages are installed.
 */
const { build: bundle } = await import('vite')
const inDist = (name) => join(root, 'dist', name)
const quietly = { root, configFile: join(root, 'vite.config.ts'), logLevel: 'error' }
await bundle({
  ...quietly,
  root: join(root, 'bench', 'barePage'),
  build: { outDir: inDist('bare-page'), emptyOutDir: true },
})
await bundle({
  ...quietly,
  mode: 'service',
  ssr: { external: ['vite', 'playwright-core'] },
  build: { ssr: 'bench/main.ts', outDir: inDist('bench') },
})
await import(pathToFileURL(join(inDist('bench'), 'main.js')).href)
