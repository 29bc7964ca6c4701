import { fileURLToPath } from 'node:url'
import vue from '@vitejs/plugin-vue'
import { defineConfig } from 'vite'
import { quickStart } from './scripts/quickStart.ts'

const resolve = {
  alias: {
    '@': fileURLToPath(new URL('./src', import.meta.url)),
    '@tests': fileURLToPath(new URL('./tests', import.meta.url)),
  },
}

/** Mode `service` bundles the local service for Node; every other mode builds the page. */
export default defineConfig(({ mode }) =>
  mode === 'service'
    ? {
        resolve,
        ssr: { noExternal: true, external: ['libsql'] },
        build: {
          ssr: 'service/main.ts',
          outDir: 'dist/service',
          target: 'node20',
          rolldownOptions: {
            output: {
              entryFileNames: 'main.js',
              // By its place, so that the build also runs from a folder outside the project.
              paths: { libsql: import.meta.resolve('libsql') },
            },
          },
        },
      }
    : {
        plugins: [vue(), quickStart],
        resolve,
        base: './',
        define: { __VUE_OPTIONS_API__: 'false' },
        build: { outDir: 'dist/app', target: 'es2022', chunkSizeWarningLimit: 1500 },
      },
)
