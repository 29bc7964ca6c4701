import { build, installPackages, tool } from './prepare.mjs'

installPackages()
const { installBrowser } = await import('./browser.mjs')
await installBrowser()

const checks = [
  ['Types', () => tool('vue-tsc', ['--noEmit'])],
  ['Lint', () => tool('oxlint', ['--deny-warnings'])],
  ['Formatting', () => tool('prettier', ['--check', '--log-level', 'warn', '.'])],
  ['Build', () => (build(), 0)],
  ['Tests', () => tool('vitest', ['run'])],
]
for (const [name, check] of checks) {
  console.log(`${name} …`)
  const status = check()
  if (status !== 0) {
    console.error(`${name} failed.`)
    process.exit(status)
  }
}
