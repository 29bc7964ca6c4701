/*
 * Checks the overview of one heart measurement: its summary, its chart, its choice of sources and
 * what it says of a day. The helper overview fills in a history with four recorded days and a view
 * of twelve weeks, and a test overrides the parts it is about.
 */
import { expect, it } from 'vitest'
import type { VitalPoint, VitalSeries, VitalSeriesCode } from '@/contract/reads/vitals'
import { inBerlin } from '@tests/support/healthMetrics'
import { HeartOverview } from './heartOverview'

const sourceOf = (key: string, label = 'Watch') => ({ key, label, connectedService: null, dataOriginPackageName: null })
const watch = sourceOf('watch')
const pointOn = (day: number, value: number): VitalPoint => {
  const date = `2026-03-0${day}`
  return { date, value, lower: null, upper: null, observedAt: `${date}T06:00:00Z`, recording: null }
}
/**
 * The values are 52, 54, 56 and 58, whose average is 55.
 */
const points = [1, 2, 3, 4].map((day) => pointOn(day, 50 + 2 * day))

function overview(history: Partial<VitalSeries>, sourceKey = '', code: VitalSeriesCode = 'resting_heart_rate') {
  const whole = { fromOn: '2026-02-01', throughOn: '2026-03-04', source: watch, points, ...history }
  // 07:00 in Berlin is the 06:00 UTC of the last point, so the two match as instants but not as
  // text.
  const item = {
    code,
    label: '',
    latestValue: '',
    observedAt: '2026-03-04T07:00:00+01:00',
    source: null,
    history: whole,
  }
  return new HeartOverview(item, 12, sourceKey, inBerlin, 'Europe/Berlin')
}

it('sums up the chosen weeks and charts each of their days', () => {
  const { summary, chart } = overview({})
  expect(summary).toEqual(['Latest value, 4 Mar 2026', '12-week average: 55 bpm', 'Values on 4 of 84 days'])
  expect(chart?.points).toHaveLength(84)
  expect(chart?.points[0]?.description).toBe('Not recorded')
  expect(chart?.points.at(-1)).toMatchObject({
    trend: 55,
    detail: { value: '58 bpm', context: '7-day average 55 bpm' },
  })
})

it('makes neither an average nor a trend of single heart rate recordings', () => {
  // In place of an average, the summary tells when the latest value was measured, found through
  // the matching point.
  const { summary, chart } = overview({}, '', 'heart_rate')
  expect(summary).toEqual([
    'Latest value, 4 Mar 2026, 07:00',
    'Measured on 4 Mar 2026, 07:00',
    'Values on 4 of 84 days',
  ])
  expect(chart?.trendLabel).toBeUndefined()
})

it('tells sources of the same name apart, and shows all in place of one that is gone', () => {
  // The second source shares the label of the first, so both get a number. Ring has a name of its
  // own but no points, which leaves it without a chart.
  const series = [watch, sourceOf('old'), sourceOf('ring', 'Ring')].map((source) => ({
    source,
    points: source === watch ? points : [],
  }))
  const all = overview({ series }, 'gone')
  expect(all.sourceOptions.map(({ label }) => label)).toEqual(['All sources', 'Watch (1)', 'Watch (2)', 'Ring'])
  expect([all.sourceKey, all.mixedSourcesNote]).toEqual(['', expect.stringContaining('Devices measure differently')])
  expect(overview({ series }, 'ring')).toMatchObject({ chart: null, mixedSourcesNote: null })
})

it('says of a day only what adds to its value', () => {
  // Minimum and maximum are the same, and there is one recording, one sample and one source, so
  // nothing but the count of recordings is left to say.
  const plain = { date: '2026-03-03', value: 52, minimum: 52, maximum: 52, recordings: 1, samples: 1, sources: [watch] }
  const rich = {
    ...plain,
    date: '2026-03-04',
    minimum: 49,
    recordings: 2,
    samples: 90,
    sources: [watch, sourceOf('ring')],
  }
  const { chart } = overview({ daily: { points: [plain, rich], series: [] } })
  expect(chart?.points.slice(-2).map(({ detail }) => detail?.context)).toEqual([
    'Recordings: 1',
    'Recordings: 2 · Samples: 90 · Range 49 to 52 bpm · Sources: 2',
  ])
  expect(chart?.rangeLabel).toBe('Range of the day')
})
