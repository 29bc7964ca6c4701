/*
 * Runs the static checks before building and testing; the process ends with the status of the
 * tests.
 */
import { runChecks } from './checks.mjs'
import { build, installPackages, tool } from './prepare.mjs'

installPackages()
const { installBrowser } = await import('./browser.mjs')
await installBrowser()

await runChecks()
build()
process.exit(tool('vitest', ['run']))
