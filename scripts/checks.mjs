import { execFile } from 'node:child_process'
import { relative } from 'node:path'
import { buildFolder, root, toolFile } from './prepare.mjs'

const built = relative(root, buildFolder)

const checks = [
  ['Types', 'vue-tsc', ['--noEmit']],
  ['Lint', 'oxlint', ['--deny-warnings', `--ignore-pattern=${built}`]],
  ['Unused code', 'knip', ['--no-progress', '--no-config-hints']],
  ['Formatting', 'prettier', ['--check', '--log-level', 'warn', '.', `!${built}`]],
]

/** Says its findings in one piece when it ends, and answers whether it passed. */
const passes = ([name, tool, parameters]) =>
  new Promise((resolve) => {
    const options = { cwd: root, maxBuffer: Infinity }
    execFile(process.execPath, [toolFile(tool), ...parameters], options, (error, output, complaints) => {
      console.log(`${output}${complaints}${name} ${error ? 'failed' : 'passed'}.`)
      resolve(!error)
    })
  })

/** Runs the static checks side by side; a failure ends the process once all have had their say. */
export async function runChecks() {
  console.log('Checking …')
  if ((await Promise.all(checks.map(passes))).includes(false)) process.exit(1)
}
