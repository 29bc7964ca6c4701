import { fileURLToPath } from 'node:url'
import vue from '@vitejs/plugin-vue'
import { defineConfig } from 'vitest/config'

const plugins = [vue()]
const resolve = {
  alias: {
    '@': fileURLToPath(new URL('./src', import.meta.url)),
    '@tests': fileURLToPath(new URL('./tests', import.meta.url)),
  },
}
// These limits end a test that is stuck; one that is slow, on a busy machine, must not reach them.
const patience = { testTimeout: 300_000, hookTimeout: 120_000, expect: { poll: { timeout: 30_000 } } }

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
          ...patience,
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
          ...patience,
        },
      },
      {
        plugins,
        resolve,
        test: {
          name: 'journeys',
          include: ['tests/journeys/**/*.test.ts'],
          globalSetup: 'tests/support/buildApp.ts',
          ...patience,
        },
      },
    ],
  },
})
