// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { SourceDocumentSchema } from '@/contract/reads/workspaceReads'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { measurementPreferences } from '@/foundation/formatting/measurementPreferencesStore'
import { mountWithApp } from '@tests/support/mountWithApp'
import SourceView from './SourceView.vue'

/**
 * The source has id '1' unless `more` overrides it, while `sourceId` is the one the view is asked
 * for. Parsing with the schema makes a fixture that no longer fits the contract fail here.
 */
function show(more: object, sourceId = '1') {
  const told = { id: '1', title: 'Report', type: 'document', summary: 'Iron', status: 'processed', destination: null }
  const source = SourceDocumentSchema.parse({ ...told, capturedAt: '2026-03-01T12:00:00Z', ...more })
  const store = { state: { bootstrap: { workspace: { sources: [source] } } } }
  return mountWithApp(SourceView, {
    props: { sourceId },
    provide: { [CompanionStoreKey]: store, [measurementPreferences]: { preferences: {} } },
  })
}

// For the other two schemes the list must be empty: the address may not appear as a link at all.
it.each([
  ['https://lab.example/report', ['https://lab.example/report']],
  ['javascript:alert(1)', []],
  ['intent://scan', []],
])('links to an original at %s only on the web', (externalUrl, links) => {
  expect(
    show({ externalUrl })
      .findAll('a')
      .map((link) => link.attributes('href')),
  ).toEqual(links)
})

// Covers both ways to bring in an image, a raw tag and Markdown syntax. Neither may create an
// `img` element.
it('shows a document’s own HTML as text and loads none of its images', () => {
  const page = show({ contentMarkdown: '<img src=x onerror=alert(1)>\n\n![](https://lab.example/pixel.png)' })
  expect(page.find('img').exists()).toBe(false)
  expect(page.text()).toContain('Image not shown')
})

it('says so when the source is gone', () => {
  expect(show({}, '2').text()).toContain('Source not available')
})
