/*
 * Checks how averages are worded, placed on their tracks and numbered with notes. The fixtures
 * start from a minimum of 100 g of protein without an average, and a case overrides just what it
 * needs. Most expected positions therefore follow from percentages of 100.
 */
import { expect, it } from 'vitest'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { attainmentOf, rangeOf, targetOf } from '@tests/support/nutritionTargets'
import { NutrientAttainment } from './nutrientAttainment'
import { NutritionAverageNotes, noAveragesKey } from './nutritionAverageNotes'

const limit = { operator: 'maximum' } as const

// A range is compared with its midpoint, so 75 against 40 to 60 is 50% above 50. An average of
// 100.4 deviates by less than half a percent and reads as at target, while a target of 0 allows no
// percentage. With an upper value of 400, an average of 500 breaks the limit although the minimum
// is met.
it.each([
  [{}, 80, 'Below target', '20% below target'],
  [{}, 90, 'Around target', '10% below target'],
  [{}, 100.4, 'Target met', 'at target'],
  [{}, null, 'Not enough data', 'No comparison with a target'],
  [{ value: 0 }, 5, 'Target met', 'No comparison with a target'],
  [limit, 101, 'Above limit', '1% above target'],
  [{ upperValue: 400 }, 120, 'Target met', '20% above target'],
  [{ upperValue: 400 }, 500, 'Above limit', '400% above target'],
  [rangeOf(40, 60), 50, 'In target range', 'at target'],
  [rangeOf(40, 60), 75, 'Outside target', '50% above target'],
])('judges an average against %j: %s', (target, average, status, deviation) => {
  const attainment = attainmentOf(target, { average })
  expect([attainment.statusLabel('7d'), attainment.deviationDescription('7d')]).toEqual([status, deviation])
})

it('draws from the target to the average, says where the range is cut off, and draws no unknown average', () => {
  // The scale runs from −30% to +30%. An average of 85 is −15%, a quarter of the way along, and 94
  // is −6%, at 40. The lower end of 55 is −45%, so it stops at 0 and is marked as clipped.
  const track = attainmentOf({}, { average: 85, averageLower: 55, averageUpper: 94 }).attainmentTrack('7d')
  expect(track).toMatchObject({
    target: 50,
    clippedLow: true,
    clippedHigh: false,
    bars: [{ from: 50, to: 25, lower: 0, upper: 40 }],
  })
  expect(track.label).toBe(
    'Protein: 85 g; ≥ 100 g; 15% below target; Below target. Scale from 30% below to 30% above the target. ' +
      'The range continues beyond the chart. Estimated range 55 to 94 g, days with values: 7.',
  )
  // The midpoint is 100, so the band ends lie at −15% and +15%, which is 25 and 75.
  expect(attainmentOf(rangeOf(85, 115)).attainmentTrack('7d')).toMatchObject({ bars: [], target: { from: 25, to: 75 } })
})

it.each([
  [55, ['−50%', '−25%', 'Target', '+25%', '+50%']],
  [80, ['−30%', '−15%', 'Target', '+15%', '+30%']],
])('gives all rows the scale that the farthest average, %d, needs', (average, labels) => {
  // Looks at the row near its target, to prove that the other row sets its scale: 55 is 45% away
  // and needs 50, while 80 is 20% away and stays at the smallest scale of 30.
  const [near] = NutrientAttainment.forAttainmentChart(
    [attainmentOf({}, { average: 99 }), attainmentOf({}, { average })],
    '7d',
  )
  expect(near?.attainmentScale.ticks.map(({ label }) => label)).toEqual(labels)
})

it('lengthens the track of a limit until the whole range fits', () => {
  const sodium = attainmentOf(
    { ...limit, metricCode: 'sodium', unit: 'mg', value: 2300 },
    { average: 3000, averageLower: 2400, averageUpper: 3600 },
  )
  expect(sodium.limitDescription('7d')).toBe('130% of the limit of 2,300 mg')
  const { target, bars } = sodium.limitTrack('7d')
  // The upper end of 3,600 is about 156.5% of 2,300. With 8% of room the track ends near 169%,
  // which puts the limit at 100 / 169, about 59.
  expect(target).toBeCloseTo(59.16, 1)
  expect(bars[0]?.upper).toBeCloseTo(100 / 1.08)
})

it('shows any amount as beyond a limit of nothing', () => {
  const ofNone = (average: number) => attainmentOf({ ...limit, value: 0 }, { average })
  expect([ofNone(21), ofNone(0)].map((row) => row.limitDescription('7d'))).toEqual([
    '≤ 0 g · Above limit',
    '≤ 0 g · Within limit',
  ])
  const { bars, target } = ofNone(21).limitTrack('7d')
  expect(bars).toMatchObject([{ from: 0, color: 'var(--outside-target)' }])
  // The mark stands at zero, and the bar reaches where an ordinary limit would be.
  expect([target, bars[0]?.to]).toEqual([0, ofNone(21).limitScale.limitPosition])
})

// A lone maximum is no target to reach, so it brings no promise of averages.
it.each([
  [[targetOf()], 'available', 'nutrition.noAverages'],
  [[], 'needs_profile', 'nutrition.targetsMissingHint'],
  [[targetOf(limit)], 'not_applicable', 'nutrition.referenceNotApplicable'],
] as const)('promises averages only to who has a target: %#', (targets, references, key) => {
  expect(noAveragesKey(targets, references)).toBe(key)
})

it('numbers the notes only where averages rest on different numbers of days', () => {
  const notesFor = (...days: number[]) =>
    new NutritionAverageNotes(
      [
        attainmentOf({ metricCode: 'unknown' }),
        ...days.map((periodsWithData, index) =>
          attainmentOf({ metricCode: `n${index}` }, { average: 1, periodsWithData }),
        ),
      ],
      '7d',
      'p',
      englishFormatting.text,
    )
  // Two nutrients share 7 days and one has 5, so there are two notes. The note for 7 days is
  // attached to n1, the first nutrient that has it, but n2 refers to the same marker.
  const mixed = notesFor(5, 7, 7)
  expect(mixed.notes).toMatchObject([
    { marker: '1', id: 'p-coverage-7', sourceId: 'p-average-n1' },
    { marker: '2', id: 'p-coverage-5' },
  ])
  expect(mixed.forTarget('n2')).toMatchObject({ marker: '1', sourceId: 'p-average-n2' })
  expect([mixed.common, mixed.forTarget('unknown')]).toEqual([undefined, undefined])
  // Equal coverage needs one common note, and then no nutrient has a marker of its own.
  expect([notesFor(7, 7).common?.marker, notesFor(7, 7).forTarget('n0')]).toEqual(['*', undefined])
})
