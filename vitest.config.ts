import { fileURLToPath } from 'node:url'
import vue from '@vitejs/plugin-vue'
import { defineConfig } from 'vitest/config'
import { daysAhead } from './scripts/laterDay.mjs'

const plugins = [vue()]
const resolve = {
  alias: {
    '@': fileURLToPath(new URL('./src', import.meta.url)),
    '@tests': fileURLToPath(new URL('./tests', import.meta.url)),
  },
}
// Newer versions of Node have a `localStorage` of their own, which would take the place of the page's.
const execArgv = process.allowedNodeEnvironmentFlags.has('--webstorage') ? ['--no-webstorage'] : []
if (daysAhead) {
  const module = new URL('scripts/laterDay.mjs', import.meta.url)
  execArgv.push(`--import=data:text/javascript,import { moveClock } from '${module}'; moveClock(${daysAhead})`)
}
// These limits end a test that is stuck; one that is slow, on a busy machine, must not reach them.
const shared = { execArgv, testTimeout: 300_000, hookTimeout: 120_000, expect: { poll: { timeout: 30_000 } } }

export default defineConfig({
  test: {
    globalSetup: 'tests/support/runFolder.ts',
    // A browser needs more than one core, and the files are compiled on yet another.
    maxWorkers: '75%',
    // They start in the order of their names, so the short unit tests fill the time in which the last journeys end.
    projects: [
      {
        plugins,
        resolve,
        test: {
          name: 'unit',
          ...shared,
          include: ['src/**/*.test.ts', 'service/**/*.test.ts', 'scripts/**/*.test.ts', 'tools/**/*.test.ts'],
        },
      },
      {
        plugins,
        resolve,
        test: {
          name: 'browser',
          include: ['tests/**/*.test.ts'],
          exclude: ['tests/journeys/**'],
          ...shared,
        },
      },
      {
        plugins,
        resolve,
        test: {
          name: 'journeys',
          include: ['tests/journeys/**/*.test.ts'],
          globalSetup: 'tests/support/buildApp.ts',
          ...shared,
        },
      },
    ],
  },
})
