/*
 * Pins how loosely written supplement names resolve to catalogue codes, and that each catalogue
 * code leads to at least one publication.
 */
import { expect, test } from 'vitest'
import { findSupplement, supplementCatalogue, supplementPublications, supplementReferences } from './supplements'

// 'x' misses as a code, so its name decides. The subscript in 'Vitamin D₃' becomes a trailing
// underscore that is cut off, leaving vitamin_d. 'constructor' finds nothing because a Map has no
// inherited keys.
test.each([
  ['Fish Oil', undefined, 'omega_3'],
  ['dha', undefined, 'omega_3'],
  ['Beta-Alanine', undefined, 'beta_alanine'],
  ['fiber', undefined, 'fibre'],
  ['Créatine', undefined, 'creatine'],
  ['Vitamin D₃', undefined, 'vitamin_d'],
  ['x', 'Magnesium glycinate', 'magnesium'],
  ['constructor', '', null],
])('%s (%s) is %s', (code, name, supplement) => {
  expect(findSupplement(code, name)).toBe(supplement)
})

test('every supplement has publications, and an unknown one the general consensus', () => {
  expect(supplementCatalogue.filter(({ code }) => supplementReferences(code).length === 0)).toEqual([])
  expect(supplementReferences('creatine')).toEqual([
    supplementPublications.creatine,
    supplementPublications.athleteConsensus,
  ])
  expect(supplementReferences('custom_7')).toEqual([supplementPublications.athleteConsensus])
})
