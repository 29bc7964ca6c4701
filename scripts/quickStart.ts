import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite'

type OutputFile = Rolldown.OutputAsset | Rolldown.OutputChunk

const isEntry = (file: OutputFile) => file.type === 'chunk' && file.isEntry

const isApp = (file: OutputFile): file is Rolldown.OutputChunk => file.type === 'chunk' && file.name === 'appStartup'

/** Of a package most functions never run, so that one is compiled as it is needed. */
function isOwnCode({ modules }: Rolldown.OutputChunk): boolean {
  const lengths = { own: 0, packages: 0 }
  for (const [id, { renderedLength }] of Object.entries(modules)) {
    lengths[id.includes('node_modules') ? 'packages' : 'own'] += renderedLength
  }
  return lengths.own > lengths.packages
}

const linkTo = (fileName: string, rel: string, more: Record<string, string> = {}): HtmlTagDescriptor => ({
  tag: 'link',
  attrs: { rel, ...more, crossorigin: true, href: `./${fileName}` },
  injectTo: 'head',
})

/** The letters of both languages. Until they are there, the browser looks for another font, and lays the page out twice. */
const isStartFont = (file: OutputFile) => /-latin-wght-normal-.*\.woff2$/.test(file.fileName)

/**
 * The page needs the scripts of the start, their styles and its fonts at once: it asks for them together.
 *
 * With the comment, Chromium compiles everything of a script when it arrives, beside the page's other work, and keeps it for the
 * next start. Pages that are fetched in advance are then ready to run at the first tap.
 */
export const quickStart: Plugin = {
  name: 'quick-start',
  generateBundle: {
    order: 'post',
    handler(_options, bundle) {
      for (const file of Object.values(bundle)) {
        if (file.type === 'chunk' && !file.isEntry && isOwnCode(file))
          file.code = `//# allFunctionsCalledOnLoad\n${file.code}`
      }
    },
  },
  transformIndexHtml: {
    order: 'post',
    handler: (_html, { bundle = {} }) => {
      const files = Object.values(bundle)
      const scripts = files.filter((file) => isEntry(file) || isApp(file))
      const styles = files.filter(isApp).flatMap(({ viteMetadata }) => [...(viteMetadata?.importedCss ?? [])])
      const fonts = files.filter(isStartFont)
      return [
        // Ahead of the tag that runs the first of them.
        ...scripts.map(({ fileName }) => ({ ...linkTo(fileName, 'modulepreload'), injectTo: 'head-prepend' as const })),
        ...fonts.map(({ fileName }) => linkTo(fileName, 'preload', { as: 'font' })),
        ...styles.map((style) => linkTo(style, 'stylesheet')),
      ]
    },
  },
}
