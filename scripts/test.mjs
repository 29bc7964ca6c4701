import { runChecks, staticChecks } from './checks.mjs'
import { build, installPackages, tool } from './prepare.mjs'

installPackages()
const { installBrowser } = await import('./browser.mjs')
await installBrowser()

runChecks([...staticChecks, ['Build', () => (build(), 0)], ['Tests', () => tool('vitest', ['run'])]])
