import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite'

type OutputFile = Rolldown.OutputAsset | Rolldown.OutputChunk

const isOfHome = (id?: string | null) => id?.includes('/src/features/today/home/') === true

const isNeededAtOnce = (file: OutputFile): file is Rolldown.OutputChunk =>
  file.type === 'chunk' && (file.isEntry || file.name === 'appStartup' || isOfHome(file.facadeModuleId))

const linkTo = (fileName: string, rel: string): HtmlTagDescriptor => ({
  tag: 'link',
  attrs: { rel, crossorigin: true, href: `./${fileName}` },
  injectTo: 'head',
})

/**
 * The page needs the scripts of the start at once: it asks for them together, and the browser compiles them whole while they
 * arrive instead of function by function as the page starts.
 */
const fetchTogether: Plugin = {
  name: 'fetch-together',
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
    handler: (_html, { bundle = {} }) =>
      Object.values(bundle)
        .filter((file) => isNeededAtOnce(file))
        .filter(({ isEntry }) => !isEntry)
        .flatMap(({ fileName, viteMetadata }) => [
          linkTo(fileName, 'modulepreload'),
          ...[...(viteMetadata?.importedCss ?? [])].map((style) => linkTo(style, 'stylesheet')),
        ]),
  },
}

/** Making a schema takes time, and the bundler can't know that it does nothing else: the page keeps only those it uses. */
const dropUnusedSchemas: Plugin = {
  name: 'drop-unused-schemas',
  enforce: 'post',
  transform: {
    filter: { id: /\/src\/contract\// },
    handler(code) {
      const calls = this.parse(code).body.flatMap((statement) => {
        const declaration = statement.type === 'ExportNamedDeclaration' ? statement.declaration : statement
        if (declaration?.type !== 'VariableDeclaration') return []
        return declaration.declarations.flatMap(({ init }) => (init?.type === 'CallExpression' ? init : []))
      })
      return calls.reduceRight(
        (text, { start, end }) =>
          `${text.slice(0, start)}/*#__PURE__*/ (() => ${text.slice(start, end)})()${text.slice(end)}`,
        code,
      )
    },
  },
}

/**
 * Nearly every start shows home. Its view and its own cards are imported on demand like all others, but travel in the
 * script of the start: as files of their own they would cost two more round trips.
 */
const bundleHome: Plugin = {
  name: 'bundle-home',
  apply: 'build',
  enforce: 'pre',
  transform: {
    filter: { id: /\/src\/app\/startup\/appStartup\.ts$/ },
    handler: (code) => `${code}\nimport.meta.glob('@/features/today/home/*{View,Card}.vue', { eager: true })\n`,
  },
  onLog: (_level, { code, id }) => code !== 'INEFFECTIVE_DYNAMIC_IMPORT' || !isOfHome(id),
}

export const quickStart: readonly Plugin[] = [bundleHome, fetchTogether, dropUnusedSchemas]
