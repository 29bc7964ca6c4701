import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite'

type OutputFile = Rolldown.OutputAsset | Rolldown.OutputChunk

const isNeededAtOnce = (file: OutputFile): file is Rolldown.OutputChunk =>
  file.type === 'chunk' && (file.isEntry || file.name === 'appStartup')

const linkTo = (fileName: string, rel: string): HtmlTagDescriptor => ({
  tag: 'link',
  attrs: { rel, crossorigin: true, href: `./${fileName}` },
  injectTo: 'head',
})

/**
 * The page needs the scripts of the start at once: it asks for them together, and the browser compiles them whole while they
 * arrive instead of function by function as the page starts.
 */
export const quickStart: Plugin = {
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
