/*
 * Installs and builds what is out of date, then starts the service by importing it.
 */
import { pathToFileURL } from 'node:url'
import { join } from 'node:path'
import { build, buildFolder, installPackages } from './prepare.mjs'

installPackages()
build()
await import(pathToFileURL(join(buildFolder, 'service', 'main.js')).href)
