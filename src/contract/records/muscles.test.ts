/*
 * Pins the two lookups derived from the muscle table, and which regions are deep.
 */
import { expect, test } from 'vitest'
import { bodyRegionsById, muscleRegionIds, muscleRegions } from './muscles'

test('every muscle reaches its regions, and every region belongs to one muscle', () => {
  // A region id listed under two muscles would appear twice on the left but once among the keys,
  // and fail here.
  expect(Object.values(muscleRegionIds).flat()).toEqual(Object.keys(bodyRegionsById))
  expect(muscleRegionIds.trapezius).toEqual(['middle_trapezius', 'upper_trapezius'])
  // toBe compares identity: the lookup holds the table's own objects, not copies.
  expect(bodyRegionsById.external_oblique).toBe(muscleRegions.obliques.regions[0])
})

test('nine regions lie deep', () => {
  const deep = Object.values(bodyRegionsById).filter(({ depth }) => depth === 'deep')
  expect(deep.map(({ id }) => id)).toEqual([
    'brachialis',
    'hip_flexors',
    'rhomboids',
    'supraspinatus',
    'soleus',
    'gluteus_medius',
    'transversus_abdominis',
    'infraspinatus',
    'teres_minor',
  ])
})
