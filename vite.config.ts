import { fileURLToPath } from 'node:url'
import vue from '@vitejs/plugin-vue'
import { defineConfig, type HtmlTagDescriptor, type Plugin, type Rolldown } from 'vite'

const resolve = { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } }

/**
 * The page needs the first two scripts at once: it asks for both together, and the browser compiles them whole while they
 * arrive instead of function by function as the page starts.
 */
const quickStart: Plugin = {
  name: 'quick-start',
  generateBundle: {
    order: 'post',
    handler(_options, bundle) {
      for (const file of Object.values(bundle)) {
        if (isNeededAtOnce(file)) file.code = `//# allFunctionsCalledOnLoad\n${file.code}`
      }
    },
  },
  transformIndexHtml: {
    order: 'post',
    handler: (_html, { bundle = {} }) => {
      const startup = Object.values(bundle).find((file) => isNeededAtOnce(file) && !file.isEntry)
      if (startup?.type !== 'chunk') return
      const styles = [...(startup.viteMetadata?.importedCss ?? [])]
      return [
        linkTo(startup.fileName, { rel: 'modulepreload' }),
        ...styles.map((fileName) => linkTo(fileName, { rel: 'stylesheet' })),
      ]
    },
  },
}

const linkTo = (fileName: string, attrs: { rel: string }): HtmlTagDescriptor => ({
  tag: 'link',
  attrs: { ...attrs, crossorigin: true, href: `./${fileName}` },
  injectTo: 'head',
})

const isNeededAtOnce = (file: Rolldown.OutputAsset | Rolldown.OutputChunk): file is Rolldown.OutputChunk =>
  file.type === 'chunk' && (file.isEntry || file.name === 'appStartup')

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
        plugins: [vue(), quickStart],
        resolve,
        base: './',
        define: { __VUE_OPTIONS_API__: 'false', __INTLIFY_PROD_DEVTOOLS__: 'false', __VUE_I18N_LEGACY_API__: 'false' },
        build: { outDir: 'dist/app', target: 'es2022', chunkSizeWarningLimit: 1500 },
      },
)
