import { pathToFileURL } from 'node:url'
import { join } from 'node:path'
import { build, installPackages, root } from './prepare.mjs'

installPackages()
build()
await import(pathToFileURL(join(root, 'dist', 'service', 'main.js')).href)
