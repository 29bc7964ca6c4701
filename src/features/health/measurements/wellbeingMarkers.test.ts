/*
 * Checks how scores for sleep and stress are put into words, segments and trend bars. The
 * formatter echoes each message key followed by its values, so the expectations show both which
 * text was chosen and which numbers went into it. Markers are built from a map of dates to scores
 * and read through the presenter's getters.
 */
import { expect, it } from 'vitest'
import type { WellbeingScore } from '@/contract/reads/workspaceReads'
import { Formatter } from '@/foundation/formatting/formatter'
import { WellbeingMarkersPresenter } from './wellbeingMarkers'

const formatting = new Formatter(
  () => 'en',
  (key, values = {}) => [key, ...Object.values(values)].join(' '),
  (_code, label) => label,
  undefined,
  undefined,
  () => 'Europe/Zurich',
)
/**
 * The last entry becomes the latest score, so the dates have to be given in ascending order. An
 * empty map gives neither a latest score nor an average.
 */
const marker = (code: 'sleep' | 'stress', scores: Readonly<Record<string, number>>): WellbeingScore => {
  const series = Object.entries(scores).map(([date, score]) => ({ recordedAt: `${date}T23:30:00+01:00`, score }))
  const latest = series.at(-1)
  return {
    code,
    label: code,
    direction: 'higher',
    latest: latest ? { ...latest, notes: null } : null,
    average7d: latest ? 3.25 : null,
    daysWithData7d: series.length,
    series,
  }
}
const present = (...markers: WellbeingScore[]) => new WellbeingMarkersPresenter(markers, formatting).markers

it('tells the latest score in words, and the two weeks before it', () => {
  const [sleep] = present(marker('sleep', { '2026-03-01': 2, '2026-03-04': 4 }))
  expect(sleep).toMatchObject({
    valueLabel: 'wellbeing.sleep.restful',
    scaleDescription: 'wellbeing.markers.sleep: wellbeing.sleep.restful, wellbeing.score 4',
    activeSegments: [true, true, true, true, false],
    averageDescription: 'wellbeing.average 3.3 2',
    recordedDescription: '4 Mar',
  })
  // A score of 2 out of 5 fills 40 percent and 4 fills 80, while the two days between have no
  // score and so no height.
  expect(sleep?.trendDays.slice(-4).map(({ score, height }) => [score, height])).toEqual([
    [2, 40],
    [null, null],
    [null, null],
    [4, 80],
  ])
  expect(sleep?.trendDays).toHaveLength(14)
})

it('shows sleep also before it was recorded, and stress only afterwards', () => {
  const empty = present(marker('stress', {}), marker('sleep', {}))
  expect(empty.map(({ code, valueLabel, trendDays }) => [code, valueLabel, trendDays])).toEqual([
    ['sleep', 'common.notRecorded', []],
  ])
  // A score of 6 lies beyond the five worded ones, so the label falls back to the number and all
  // five segments are lit.
  const [, stress] = present(marker('stress', { '2026-03-04': 6 }), marker('sleep', {}))
  expect(stress).toMatchObject({ valueLabel: 'wellbeing.score 6', activeSegments: Array(5).fill(true) })
})
