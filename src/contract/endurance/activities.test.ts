/*
 * Checks which parts of an activity's detail may be missing and which malformed parts are refused,
 * starting from a smallest valid activity.
 */
import { expect, it } from 'vitest'
import { EnduranceActivityDetailSchema } from './activities'

const detail = {
  contractVersion: 1,
  instanceId: 7,
  recordId: 3,
  exerciseCode: 'trail_run',
  label: 'Trail run',
  occurredAt: '2026-03-01T08:00:00Z',
  date: '2026-03-01',
  splits: [],
  bestEfforts: [],
  zones: [],
  sampleCount: 0,
  chartSampleStride: 1,
  samples: [],
}
const vo2Max = {
  recordId: 9,
  value: 48,
  lower: null,
  upper: null,
  unit: 'ml_kg_min',
  observedAt: '2026-03-01T08:00:00Z',
  sourceLabel: null,
}

it('reads an activity with and without its optional parts', () => {
  expect(EnduranceActivityDetailSchema.parse(detail)).toEqual(detail)
  expect(EnduranceActivityDetailSchema.parse({ ...detail, vo2Max }).vo2Max).toEqual(vo2Max)
})

it('refuses parts out of shape', () => {
  // Each part is laid over the valid `detail`, so it alone can cause the refusal: a unit other
  // than the literal, a route with a `pointCount` of 0, and the metric `heart_rate` where the
  // schema knows `heartRate`.
  for (const part of [
    { vo2Max: { ...vo2Max, unit: 'ml/kg/min' } },
    { route: { pointCount: 0, sampleStride: 1, points: [] } },
    {
      chart: {
        sampleCount: 0,
        durationMilliseconds: 0,
        series: [{ metric: 'heart_rate', sampleCount: 0, points: [] }],
      },
    },
  ]) {
    expect(EnduranceActivityDetailSchema.safeParse({ ...detail, ...part }).success).toBe(false)
  }
})
