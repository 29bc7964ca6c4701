import { pathToFileURL } from 'node:url'
import { join } from 'node:path'
import { build, installPackages, requireNode, root } from './prepare.mjs'

requireNode()
installPackages()
build()
await import(pathToFileURL(join(root, 'dist', 'service', 'main.js')).href)
