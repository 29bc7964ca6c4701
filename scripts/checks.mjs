import { tool } from './prepare.mjs'

export const staticChecks = [
  ['Types', () => tool('vue-tsc', ['--noEmit'])],
  ['Lint', () => tool('oxlint', ['--deny-warnings'])],
  ['Unused code', () => tool('knip', ['--no-progress', '--no-config-hints'])],
  ['Formatting', () => tool('prettier', ['--check', '--log-level', 'warn', '.'])],
]

/** Each check answers an exit status; the first that fails ends the process. */
export function runChecks(checks) {
  for (const [name, check] of checks) {
    console.log(`${name} …`)
    const status = check()
    if (status !== 0) {
      console.error(`${name} failed.`)
      process.exit(status)
    }
  }
}
