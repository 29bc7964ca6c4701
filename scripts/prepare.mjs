// Runs before anything is installed: Node's own modules only.
import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('..', import.meta.url))

/**
 * A relative setting is taken from the project's root, not from the folder the command was started
 * in.
 */
export const buildFolder = resolve(root, process.env.ZORVEL_BUILD || 'dist')

/**
 * Ends the process, so callers need no return after it.
 */
export function stop(message) {
  console.error(message)
  process.exit(1)
}

/**
 * Waits for the command and answers its exit status. A command that can't start throws; one ended
 * by a signal has no status and counts as 1.
 */
export function run(command, parameters, options = {}) {
  const result = spawnSync(command, parameters, { cwd: root, stdio: 'inherit', ...options })
  if (result.error) throw result.error
  return result.status ?? 1
}

export const toolFile = (name) => join(root, 'node_modules', toolFiles[name])

/**
 * Runs the tool's script with the Node that runs this one, so it needs neither a shell nor the
 * PATH.
 */
export function tool(name, parameters, options) {
  return run(process.execPath, [toolFile(name), ...parameters], options)
}

const toolFiles = {
  vite: 'vite/bin/vite.js',
  vitest: 'vitest/vitest.mjs',
  'vue-tsc': 'vue-tsc/bin/vue-tsc.js',
  oxlint: 'oxlint/bin/oxlint',
  knip: 'knip/bin/knip.js',
  prettier: 'prettier/bin/prettier.cjs',
}

function digestOf(text) {
  return createHash('sha256').update(text).digest('hex')
}

/**
 * Installs only when the lock file or Node's module version differs from the last time, since
 * compiled packages fit one module version.
 */
export function installPackages() {
  const lock = digestOf(readFileSync(join(root, 'package-lock.json')) + process.versions.modules)
  const mark = join(root, 'node_modules', '.installed')
  if (existsSync(mark) && readFileSync(mark, 'utf8') === lock) return
  console.log('Installing packages …')
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm'
  // On Windows npm is a batch file, which needs a shell to start.
  const status = run(npm, ['ci', '--include=dev', '--no-audit', '--no-fund'], { shell: process.platform === 'win32' })
  if (status !== 0) stop('The packages could not be installed. Check the network connection and run the command again.')
  // Written only after success. As npm ci deletes node_modules first, a failed installation
  // doesn't leave the old mark behind.
  writeFileSync(mark, lock)
}

/**
 * Leaves out unit tests, so that changing one causes no new build.
 */
function* filesUnder(folder) {
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name)
    if (entry.isDirectory()) yield* filesUnder(path)
    else if (!entry.name.endsWith('.test.ts')) yield path
  }
}

const buildInputs = ['src', 'service', 'public', 'index.html', 'vite.config.ts', 'scripts', 'package-lock.json']

/**
 * Sums up all that a build depends on in one digest. Files count by path, time and size, which
 * spares reading them; a file that is merely touched therefore causes a build.
 */
function sourceState() {
  // Vite writes these variables into the page, so a new value needs a new build.
  const lines = Object.entries(process.env)
    .filter(([name]) => name.startsWith('VITE_'))
    .map(String)
  for (const input of buildInputs) {
    const path = join(root, input)
    if (!existsSync(path)) continue
    for (const file of statSync(path).isDirectory() ? filesUnder(path) : [path]) {
      const { mtimeMs, size } = statSync(file)
      lines.push(`${file} ${mtimeMs} ${size}`)
    }
  }
  // Sorted, so that the order in which folders are read doesn't change the digest.
  return digestOf(lines.sort().join('\n'))
}

/** Builds the page and the service when their sources or settings changed since the last build. */
export function build() {
  const mark = join(buildFolder, '.built')
  // Taken before the build: a file changed while it runs then differs from the mark, and the next
  // call builds again.
  const state = sourceState()
  if (existsSync(mark) && readFileSync(mark, 'utf8') === state) return
  console.log('Building …')
  // Removed first, so that a build that breaks off halfway isn't taken for a finished one.
  rmSync(mark, { force: true })
  // Tests build as well, and what they build is started later.
  const env = { ...process.env, NODE_ENV: 'production' }
  // Vite allows one build a project, so that two can't write over each other. With a folder of its own, this one can't.
  const sideBySide = process.env.ZORVEL_BUILD ? ['--bypass-lock'] : []
  // Each mode empties a folder of its own, so the second build keeps the first, and the mark
  // beside them survives.
  for (const mode of ['app', 'service']) {
    const output = ['--outDir', join(buildFolder, mode), '--emptyOutDir', ...sideBySide]
    if (tool('vite', ['build', '--mode', mode, ...output, '--logLevel', 'warn'], { env }) !== 0)
      stop('The build failed; its messages are above.')
  }
  mkdirSync(buildFolder, { recursive: true })
  writeFileSync(mark, state)
}
