/*
 * Checks featuring and searching on one small catalogue, with German labels and English codes so
 * that a hit on one can be told from a hit on the other.
 */
import { expect, it } from 'vitest'
import { catalogueGroupsWithFeatured, matchingGroups } from './catalogueGroups'

const labels: Record<string, string> = { iron: 'Eisen', folate: 'Folsäure', zinc: 'Zink' }
const groups = catalogueGroupsWithFeatured(
  [
    { code: 'iron', groupCode: 'minerals' },
    { code: 'folate', groupCode: 'vitamins' },
    { code: 'zinc', groupCode: 'minerals' },
  ],
  new Set(['iron']),
  ['zinc'],
  (code) => labels[code] ?? code,
  String,
  (code) => (code === 'minerals' ? 'Für Knochen' : ''),
)

// Iron is featured because it is selected, zinc because it is named, and folate is neither.
it('features what is selected and what is named besides', () => {
  expect(groups.map(({ items }) => items)).toMatchObject([
    [
      { selected: true, featured: true },
      { selected: false, featured: true },
    ],
    [{ selected: false, featured: false }],
  ])
})

// A blank search keeps everything. Accents and case are ignored on both sides, and "fur kno"
// brings back both minerals although only their group's description fits.
it.each([
  [' ', [['iron', 'zinc'], ['folate']]],
  ['FOLSAU ', [['folate']]],
  ['Éis', [['iron']]],
  ['zinc', [['zinc']]],
  ['fur kno', [['iron', 'zinc']]],
  ['gold', []],
])('searches labels, codes and descriptions for "%s"', (search, found) => {
  expect(matchingGroups(groups, search).map(({ items }) => items.map(({ code }) => code))).toEqual(found)
})
