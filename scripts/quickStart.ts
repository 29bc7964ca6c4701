import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite'

type OutputFile = Rolldown.OutputAsset | Rolldown.OutputChunk

const isStartScript = (file: OutputFile): file is Rolldown.OutputChunk =>
  file.type === 'chunk' && file.name === 'appStartup'

const linkTo = (fileName: string, rel: string, more: Record<string, string> = {}): HtmlTagDescriptor => ({
  tag: 'link',
  attrs: { rel, ...more, crossorigin: true, href: `./${fileName}` },
  injectTo: 'head',
})

/** The letters of both languages. Until they are there, the browser looks for another font, and lays the page out twice. */
const isStartFont = (file: OutputFile) => /-latin-wght-normal-.*\.woff2$/.test(file.fileName)

/** The page needs the script of the start, its styles and its fonts at once: it asks for them with the first script. */
export const quickStart: Plugin = {
  name: 'quick-start',
  transformIndexHtml: {
    order: 'post',
    handler: (_html, { bundle = {} }) => {
      const files = Object.values(bundle)
      const fonts = files
        .filter((file) => isStartFont(file))
        .map(({ fileName }) => linkTo(fileName, 'preload', { as: 'font' }))
      const scripts = files
        .filter((file) => isStartScript(file))
        .flatMap(({ fileName, viteMetadata }) => [
          linkTo(fileName, 'modulepreload'),
          ...[...(viteMetadata?.importedCss ?? [])].map((style) => linkTo(style, 'stylesheet')),
        ])
      return [...fonts, ...scripts]
    },
  },
}
