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
const patience = { testTimeout: 120_000, hookTimeout: 120_000, expect: { poll: { timeout: 30_000 } } }
// After the unit tests, and few at a time, so that a browser is never starved.
const browserLimits = { ...patience, maxWorkers: 4, sequence: { groupOrder: 1 } }

export default defineConfig({
  test: {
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
          ...browserLimits,
        },
      },
      {
        plugins,
        resolve,
        test: {
          name: 'journeys',
          include: ['tests/journeys/**/*.test.ts'],
          globalSetup: 'tests/support/buildApp.ts',
          ...browserLimits,
        },
      },
    ],
  },
})
