import MarkdownIt, { type Token } from 'markdown-it'
import { openableAddress } from '@/foundation/webAddress'

interface SourceDocumentOptions {
  /** The note in place of an image that has no text of its own. */
  imageFallback: () => string
}

/** Keeps the text of a link that leads nowhere on the web, such as into the folder that the document came from. */
function withoutDeadLinks(tokens: readonly Token[]): Token[] {
  let isDead = false
  return tokens.filter((token) => {
    if (token.type === 'link_open') isDead = openableAddress(String(token.attrGet('href'))) === undefined
    return !(isDead && token.type.startsWith('link_'))
  })
}

/** Turns the Markdown of a source document into markup that is safe to insert: its own HTML is shown as text. */
export class SourceDocumentRenderer {
  private readonly markdown = new MarkdownIt({ html: false, linkify: true, typographer: false })

  constructor({ imageFallback }: SourceDocumentOptions) {
    const { renderer, utils } = this.markdown
    // What is refused here would be shown as raw markup, pictures included.
    this.markdown.validateLink = () => true
    this.markdown.core.ruler.push('dead_links', ({ tokens }) => {
      for (const token of tokens) token.children &&= withoutDeadLinks(token.children)
    })
    renderer.rules.table_open = (tokens, index, options) => {
      tokens[index]?.attrSet('class', 'source-document-table')
      tokens[index]?.attrSet('tabindex', '0')
      return renderer.renderToken(tokens, index, options)
    }
    renderer.rules.image = (tokens, index) =>
      `<span class="source-image-omitted">${utils.escapeHtml(tokens[index]?.content || imageFallback())}</span>`
    renderer.rules.link_open = (tokens, index, options) => {
      tokens[index]?.attrSet('target', '_blank')
      tokens[index]?.attrSet('rel', 'noopener noreferrer')
      return renderer.renderToken(tokens, index, options)
    }
  }

  render(markdown: string): string {
    return this.markdown.render(markdown)
  }
}

export const renderSourceDocument = (markdown: string, imageText: string): string =>
  new SourceDocumentRenderer({ imageFallback: () => imageText }).render(markdown)
