// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { EnduranceActivityDetailSchema } from '@/contract/endurance/activities'
import { enduranceTimedStep } from '@/contract/endurance/library'
import type { RouteAvailability } from '@/contract/endurance/routeImport'
import { englishFormatting as formatting } from '@tests/support/exerciseHistories'
import { manualAnswers } from '@tests/support/manualAnswers'
import { mountWithApp } from '@tests/support/mountWithApp'
import EnduranceWorkoutPanel from './EnduranceWorkoutPanel.vue'
import { MeasuredSeries } from './measuredSeries'

/**
 * A minimal workout that passes the real schema; each test adds only the parts it is about.
 */
const workoutWith = (more: object) =>
  EnduranceActivityDetailSchema.parse({
    contractVersion: 1,
    instanceId: 1,
    recordId: 1,
    exerciseCode: 'easy_run',
    label: 'Run',
    occurredAt: '2026-03-01T08:00:00Z',
    date: '2026-03-01',
    splits: [],
    bestEfforts: [],
    zones: [],
    sampleCount: 0,
    chartSampleStride: 1,
    samples: [],
    ...more,
  })
const panelWith = (more: object, importRoute?: () => Promise<RouteAvailability>) =>
  mountWithApp(EnduranceWorkoutPanel, { props: { workout: workoutWith(more), formatting, importRoute } })
/**
 * Samples lie 20 seconds apart, so three speeds end at 40 seconds.
 */
const atSpeeds = (...speeds: number[]) =>
  speeds.map((speedMetersPerSecond, index) => ({
    elapsedMilliseconds: index * 20_000,
    speedMetersPerSecond,
    heartRate: 140,
  }))

// At 10 seconds the cursor stands midway between 4 and 2 m/s, that is between 250 and 500 seconds
// per kilometre. The estimate is the mean of the paces, 375 seconds or 6:15, not the pace of the
// mean speed, which would be 5:33. At 40 seconds the speed is zero, which has no pace.
it('reads all metrics at the cursor, which starts anew with another workout', async () => {
  const panel = panelWith({ samples: atSpeeds(4, 2, 0) })
  const cursor = panel.get<HTMLInputElement>('[type=range]')
  await cursor.setValue(10_000)
  expect(panel.text()).toContain('Estimated at 0:106:15 /km')
  await cursor.setValue(40_000)
  expect(panel.text()).toContain('Not moving')

  // Another instance puts the cursor back to zero. Without any movement there is no pace to
  // choose, so only the heart rate remains.
  await panel.setProps({ workout: workoutWith({ instanceId: 2, samples: atSpeeds(0, 0) }) })
  expect(cursor.element.value).toBe('0')
  expect(panel.findAll('[aria-pressed]').map((each) => each.text())).toEqual(['Heart rate (bpm)'])
})

it('gives the pace without the pauses, as the recorder and the list do, and says what GPS has missed', () => {
  // Moving time gives 2000 s over 6 km, or 5:33 per kilometre. When it is null, the elapsed pace
  // of 3800 s over 6 km gives 10:33, and the remark about pauses must go.
  const summary = { distanceMeters: 6000, elapsedSeconds: 3800, elapsedPaceSecondsPerKm: 3800 / 6 }
  const rested = panelWith({ summary: { ...summary, movingSeconds: 2000 } }).text()
  expect(rested).toMatch(/Average pace\s*5:33\s*\/km\s*without pauses/)
  expect(rested).not.toContain('GPS')
  const lost = panelWith({ summary: { ...summary, movingSeconds: null, lacksStretch: true } }).text()
  expect(lost).toMatch(/Average pace\s*10:33\s*\/km(?!\s*without)/)
  expect(lost).toContain('A stretch without GPS is missing')
})

it('draws a pace fastest at the top and without its outliers, and a speed from zero', () => {
  // After a standstill and a crawl, 2.5 and 4 m/s alternate, which are paces of 400 and 250
  // seconds.
  const samples = atSpeeds(0, 0.5, ...Array.from({ length: 40 }, (_, index) => (index % 2 ? 4 : 2.5)))
  const pace = new MeasuredSeries(workoutWith({ samples }), formatting).axis('pace')
  // The axis ends 22.5 below the pace of 400, so the 2000 seconds of the crawl do not stretch it.
  expect([pace.top, pace.bottom]).toEqual([250, 422.5])
  // The standstill is a gap, the crawl is held at the bottom, 400 lands at 22.5 / 172.5 or 13
  // percent, and 250 at the top.
  expect(pace.line.slice(0, 4).map(({ y }) => y && Math.round(y))).toEqual([null, 0, 13, 100])
  const speed = new MeasuredSeries(workoutWith({ samples, exerciseCode: 'road_ride' }), formatting).axis('pace')
  // A ride is drawn as speed from zero to 4 m/s, so 0.5 gives 12.5 percent and 2.5 gives 62.5. A
  // standstill is now a real point.
  expect(speed.line.slice(0, 4).map(({ y }) => y)).toEqual([0, 12.5, 62.5, 100])
})

it('writes the bounds of heart-rate zones, and a coverage that is not quite whole', () => {
  // Given out of order, because the panel has to sort them by zone.
  const zones = [
    { zone: 5, lowerBpm: 170, upperBpm: null, durationSeconds: 3700 },
    { zone: 2, lowerBpm: 130, upperBpm: 150, durationSeconds: 59.6 },
    { zone: 3, lowerBpm: 150, upperBpm: 160.5, durationSeconds: 0, label: 'Tempo' },
  ]
  const panel = panelWith({ heartRate: { zones, recordedPercent: 99.95 } })
  // An upper bound is exclusive: 150 is written as 149, while the fractional 160.5 keeps a
  // less-than sign. Without one the zone is open, and 59.6 seconds round to 1:00. The replacement
  // evens out the joiner of the range.
  expect(panel.findAll('[data-zone]').map((row) => row.text().replace(/\s*(–|to)\s*/, '–'))).toEqual([
    'Zone 2 · 130–149 bpm1:00',
    'Tempo · 150–<160.5 bpm0:00',
    'Zone 5 · 170+ bpm1:01:40',
  ])
  // Rounding up to 100 would claim a complete recording.
  expect(panel.text()).toContain('99.9% coverage')
})

it('judges the steps of a guided run against their plan', () => {
  const prescription = {
    purpose: 'easy',
    steps: [{ id: 'r', repeat: 4, steps: [enduranceTimedStep('a', 'work', 600)] }],
  }
  // Three of the four planned repeats were recorded: one in full, one stopped at 540 of 600
  // seconds, one skipped. The skipped one shows no time, and the fourth gets no row.
  const steps = [
    { outcome: 'completed', durationSeconds: 600, distanceMetres: 2500 },
    { outcome: 'completed', durationSeconds: 540 },
    { outcome: 'skipped', durationSeconds: 20 },
  ].map((step, index) => ({ ...step, stepKey: `r:${index}:a`, entryKey: crypto.randomUUID() }))
  const panel = panelWith({ guide: { prescription, observations: { recordedAt: '2026-03-01T09:00:00Z', steps } } })
  const { text } = formatting
  expect(panel.text()).toContain(text('running.player.partlyFollowed'))
  const [first, second, third, fourth] = panel.findAll('li').map((row) => row.text())
  expect(first).toMatch(/10:00 · 2\.5\skm/)
  expect(second).toContain(`2/4${text('running.player.partial')}`)
  expect(third).not.toContain('0:20')
  expect(fourth).toBeUndefined()
})

it('opens the table of splits that have no pace, and speaks of rides to a cyclist', () => {
  const earlier = {
    instanceId: 5,
    recordId: 5,
    date: '2026-02-01',
    label: 'Ring',
    sourceLabel: null,
    distanceMeters: 1,
  }
  const similarRoutes = [{ ...earlier, elapsedSeconds: 60, elapsedDifferenceSeconds: -5 }]
  const history = { examinedRuns: 1, moreAvailable: false, similarRoutes, bestEfforts: [] }
  // A split of zero metres has no pace, yet its time of 90 seconds must still be readable.
  const panel = panelWith({ exerciseCode: 'road_ride', splits: [{ elapsedSeconds: 90, distanceMeters: 0 }], history })
  expect(panel.get('tbody').text()).toContain('1:30')
  // The difference of -5 appears without its sign, and the link leads to the cycling page with the
  // earlier instance.
  expect(panel.get('a[href="/exercises/cycling_session?detail=5"]').text()).toMatch(/ride took 0:05 more/)
})

it('tells what became of a route import, but not for a workout that is no longer shown', async () => {
  const late = manualAnswers<RouteAvailability>()
  // One answer for each press: refused, failed, imported, and one held back until the workout has
  // changed.
  const importRoute = vi
    .fn()
    .mockResolvedValueOnce('denied')
    .mockRejectedValueOnce(new Error('Offline'))
    .mockResolvedValueOnce('available')
    .mockImplementation(late.ask)
  const routeImportSource = { service: 'polar', externalRecordId: 'a' }
  const panel = panelWith({ routeImportSource }, importRoute)
  const press = () => panel.get('[aria-label="Import GPS route"]').trigger('click').then(flushPromises)
  await press()
  expect(panel.get('[role=alert]').text()).toContain('not granted')
  await press()
  expect(panel.get('[role=alert]').text()).toContain('could not be imported')
  await press()
  await press()
  await panel.setProps({ workout: workoutWith({ instanceId: 2, routeImportSource }) })
  await late.answer('available')
  // Only the third press reports a change; the late answer belongs to a workout that has left the
  // panel.
  expect(panel.emitted('changed')).toHaveLength(1)
})
