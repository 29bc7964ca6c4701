import MarkdownIt from 'markdown-it'
import { openableAddress } from '@/foundation/webAddress'

interface SourceDocumentOptions {
  /** The note in place of an image that has no text of its own. */
  imageFallback: () => string
}

/** Turns the Markdown of a source document into markup that is safe to insert: its own HTML is shown as text. */
export class SourceDocumentRenderer {
  private readonly markdown = new MarkdownIt({ html: false, linkify: true, typographer: false })

  constructor({ imageFallback }: SourceDocumentOptions) {
    const { renderer, utils } = this.markdown
    this.markdown.validateLink = (address) => openableAddress(address) !== undefined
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
