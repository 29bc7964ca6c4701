/*
 * These tests send lists of bounds through the whole update schema and compare the paths of the
 * issues, so they pin which zone is blamed and not the wording.
 */
import { expect, it } from 'vitest'
import { TrainingZonesUpdateSchema } from './trainingZones'

const issues = (bounds: [lower: number, upper: number | null][]) => {
  const zones = bounds.map(([lower, upper], index) => ({ label: `Zone ${index}`, lower, upper }))
  const update = { metric: 'heart_rate', effectiveFromOn: '2026-01-05', zones, rationale: 'New test' }
  return TrainingZonesUpdateSchema.safeParse(update).error?.issues.map((issue) => issue.path) ?? []
}

it('accepts zones that ascend without overlap, gaps included', () => {
  expect(issues([])).toEqual([])
  expect(
    issues([
      [0, 130],
      [130, 150],
      [160, null],
    ]),
  ).toEqual([])
})

it('reports each zone that breaks the order', () => {
  expect(
    issues([
      [0, 130],
      [120, 150],
    ]),
  ).toEqual([['zones', 1]])
  expect(
    issues([
      [0, null],
      [130, 150],
    ]),
  ).toEqual([['zones', 1]])
  // Zone 0 is empty because 140 is not above 140. Zone 1 both descends and starts below 140, yet
  // it yields a single issue.
  expect(
    issues([
      [140, 140],
      [130, 120],
    ]),
  ).toEqual([
    ['zones', 0],
    ['zones', 1],
  ])
})
