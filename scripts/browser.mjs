/*
 * Finds a Chromium for the tests and installs one where there is none. Installing tries the
 * system's packages on Debian, then Playwright's download, and searches again after each step to
 * learn whether it worked.
 */
import { accessSync, constants, existsSync, readFileSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { run, stop } from './prepare.mjs'

// Without `chromium-browser`, which on some systems only says where to get one.
const names = ['chromium', 'google-chrome', 'google-chrome-stable']

function onPath(name) {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    const file = join(folder, name)
    try {
      accessSync(file, constants.X_OK)
      return file
    } catch {
      // Not in this folder; the next one may have it.
    }
  }
  return undefined
}

/** The Chromium to test with: the CHROMIUM setting, the PATH, or Playwright's own download. */
export async function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  for (const name of names) {
    const file = onPath(name)
    if (file) return file
  }
  // Imported here and not above, so that this module loads without the package.
  const { chromium } = await import('playwright-core')
  const own = chromium.executablePath()
  // Playwright names the place of its download even when nothing is there, hence the look at the
  // disk.
  return own && existsSync(own) ? own : undefined
}

export async function installBrowser() {
  const named = process.env.CHROMIUM
  // The search returns this setting unchecked, so a wrong path has to be caught before it.
  if (named && !existsSync(named)) stop(`The setting CHROMIUM names a file that does not exist: ${named}`)
  if (await findBrowser()) return
  console.log('Installing a browser for the tests …')
  // Installing needs root, and getuid doesn't exist on Windows. The marker file is also found on
  // systems derived from Debian, so the next line asks for Debian itself.
  const mayInstallPackages = process.getuid?.() === 0 && existsSync('/etc/debian_version')
  if (mayInstallPackages && /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'))) {
    const quiet = { env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } }
    run('apt-get', ['update', '-qq'], quiet)
    run('apt-get', ['install', '-y', '-qq', 'chromium'], quiet)
  }
  if (!(await findBrowser())) {
    // Playwright's system libraries are installed along only where the same rights allow it.
    const libraries = mayInstallPackages ? ['--with-deps'] : []
    run(process.execPath, ['node_modules/playwright-core/cli.js', 'install', '--no-shell', ...libraries, 'chromium'])
  }
  if (!(await findBrowser())) {
    stop('No browser could be installed. Install Chromium, or name one in the setting CHROMIUM, and try again.')
  }
}
