import { fileURLToPath } from 'node:url'
import vue from '@vitejs/plugin-vue'
import { defineConfig, type Plugin } from 'vite'

const resolve = { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } }

/** The page needs this chunk at once, but asks for it only after its first script has run. */
const fetchStartupEarly: Plugin = {
  name: 'fetch-startup-early',
  transformIndexHtml: {
    order: 'post',
    handler: (_html, { bundle = {} }) =>
      Object.values(bundle)
        .filter((chunk) => chunk.type === 'chunk' && chunk.name === 'appStartup')
        .map(({ fileName }) => ({
          tag: 'link',
          attrs: { rel: 'modulepreload', href: `./${fileName}` },
          injectTo: 'head',
        })),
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
          rolldownOptions: { output: { entryFileNames: 'main.js' } },
        },
      }
    : {
        plugins: [vue(), fetchStartupEarly],
        resolve,
        base: './',
        define: { __VUE_OPTIONS_API__: 'false', __INTLIFY_PROD_DEVTOOLS__: 'false', __VUE_I18N_LEGACY_API__: 'false' },
        build: { outDir: 'dist/app', target: 'es2022', chunkSizeWarningLimit: 1500 },
      },
)
