/*
 * Installs the packages before loading the server, which imports Vite at once.
 */
import { installPackages } from './prepare.mjs'

installPackages()
await import('./devServer.mjs')
