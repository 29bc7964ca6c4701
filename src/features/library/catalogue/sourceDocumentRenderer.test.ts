/*
 * Pins the exact markup that each kind of Markdown ends up as: raw HTML as escaped text, images as
 * a note, dead links as their bare words, and web links with the attributes for a new tab.
 */
import { expect, it } from 'vitest'
import { renderSourceDocument } from './sourceDocumentRenderer'

/**
 * Inserts the text as it stands, so the case with `<b>` spells out its escaped markup instead.
 */
const omitted = (text: string) => `<span class="source-image-omitted">${text}</span>`

it.each([
  ['<img src=x onerror=alert(1)>', '<p>&lt;img src=x onerror=alert(1)&gt;</p>\n'],
  ['![a <b>](https://a.example/x.png)', '<p><span class="source-image-omitted">a &lt;b&gt;</span></p>\n'],
  ['![](https://a.example/x.png)', '<p><span class="source-image-omitted">Picture left out</span></p>\n'],
  ['![Scan *2*](scans/2.png) ![](data:text/html,x)', `<p>${omitted('Scan *2*')} ${omitted('Picture left out')}</p>\n`],
  ['[read](javascript:alert(1)), [**more**](../report.md)', '<p>read, <strong>more</strong></p>\n'],
  ['<javascript:alert(1)>', '<p>javascript:alert(1)</p>\n'],
  [
    'See https://a.example',
    '<p>See <a href="https://a.example" target="_blank" rel="noopener noreferrer">https://a.example</a></p>\n',
  ],
])('renders %s safely', (markdown, html) => {
  // The second argument shows up only where an image has empty brackets.
  expect(renderSourceDocument(markdown, 'Picture left out')).toBe(html)
})

it('lets the keyboard scroll a table', () => {
  expect(renderSourceDocument('|a|\n|-|\n|1|', '')).toContain('<table class="source-document-table" tabindex="0">')
})
