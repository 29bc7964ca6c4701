/*
 * Checks the records, the overview, the rows of the movement page and the variant filter from the
 * outside, by the English texts they produce. The histories are small and dated by their day in
 * March, with the end of March as the current time, so periods can be counted by hand. The lift
 * tests share one history with a future workout in it, which none of the results may contain. Rows
 * are often built twice, first to learn the initial setup and then to narrow to it.
 */
import { describe, expect, it } from 'vitest'
import type { HistoryRange } from '@/contract/reads/historyQuery'
import { climbingHistoryFilter, defaultClimbingFilter } from '@/foundation/history/climbingFilter'
import type { ExerciseHistory } from '@/foundation/history/exerciseHistory'
import { endOfMarch, englishFormatting, historyOf, inMarch } from '@tests/support/exerciseHistories'
import { ClimbingProgress } from './climbingProgress'
import { ExerciseInsights } from './exerciseInsights'
import { ExerciseOverview } from './exerciseOverview'
import { MovementExerciseProgress } from './movementExerciseProgress'
import { StrengthProgress } from './strengthProgress'
import { type Variant, variantFilterGroups } from './variantSelection'

const set = (weight: number, repetitions: number) => ({ weight, repetitions })
/**
 * Reduces items to what a person reads, so these expectations do not depend on codes or ids.
 */
const said = (items: readonly { label: string; value: string }[]) =>
  items.map(({ label, value }) => `${label}: ${value}`)
/**
 * The second history has passed the default climbing filter. Records come from the first one, so
 * the two can disagree for climbing.
 */
const insightsOf = (history: ExerciseHistory, range: HistoryRange = 'all', variants?: Variant[]) =>
  new ExerciseInsights(
    history,
    climbingHistoryFilter(history, defaultClimbingFilter),
    endOfMarch,
    englishFormatting,
    range,
    variants,
  )
/**
 * Day 32 lies after the current time. If its 200 kg showed up anywhere, the cut at `now` would be
 * broken.
 */
const squats = historyOf(
  'back_squat',
  inMarch(1, [set(100, 5)]),
  inMarch(2, [set(80, 8), set(80, 8)]),
  inMarch(32, [set(200, 1)]),
)

describe('records', () => {
  // 100 × (1 + 5 / 30) is 116.7, shown as 117. The two sets of 80 × 8 make a workout volume of
  // 1,280 kg against 500 kg for the first workout, and the average of both is 890 kg.
  it('of a lift are its best sets and its best workout up to now', () => {
    const { records, activity } = insightsOf(squats)
    expect(said(records)).toEqual([
      'Estimated maximum: 117 kg',
      'Heaviest weight: 100 kg × 5',
      'Highest workout volume: 1,280 kg',
    ])
    // The instance ids are 100 plus the day, so they tell which workout a record came from. There
    // is no note, as no variant is involved.
    expect(records.map(({ instanceId, note }) => [instanceId, note])).toEqual([
      [101, undefined],
      [101, undefined],
      [102, undefined],
    ])
    expect(said(activity)).toEqual(['Workouts: 2', 'Sets: 3', 'Average workout volume: 890 kg'])
  })

  // The 30 days include the 31st itself, which makes the 2nd the first day that counts. The 100 kg
  // of the 1st fall out.
  it('of a month reach back 29 days', () => {
    expect(insightsOf(squats, 'month').records[1]?.value).toBe('80 kg × 8')
  })

  it('are kept apart by variant', () => {
    const history = historyOf(
      'back_squat',
      inMarch(1, [set(100, 12)]),
      inMarch(2, [set(60, 12)], {}, { variantCode: 'paused' }),
    )
    const heaviest = insightsOf(history, 'all', [{ code: 'paused', label: 'Paused' }]).records.filter(
      ({ code }) => code === 'heaviest',
    )
    // Both records share the code `heaviest`, and the id keeps them distinct. Nothing follows the
    // colon for the exercise without a variant.
    expect(heaviest).toMatchObject([
      { id: 'heaviest:', value: '100 kg × 12' },
      { note: 'Paused', value: '60 kg × 12' },
    ])
  })

  // The warm-up of 60 s is the longest hold but must lose to 45 s. Of the two equal holds the one
  // of day 4 is named, by instance 104. The warm-up still counts among the 3 sets.
  it('of a hold leave out warm-ups, and name the later of equal efforts', () => {
    const working = { duration: 45, set_role: 'working' }
    const { records, activity } = insightsOf(
      historyOf('plank', inMarch(2, [{ duration: 60, set_role: 'warmup' }, working]), inMarch(4, [working])),
    )
    expect(records).toMatchObject([{ value: '45 s', instanceId: 104, entryIndex: 0 }])
    expect(said(activity)).toEqual(['Sessions: 2', 'Sets: 3'])
  })

  // The only ascent was not completed, so the default filter removes it. It remains a record,
  // while sessions and distribution are left with nothing.
  it('of climbing ignore the outcome filter, which the activity follows', () => {
    const insights = insightsOf(
      historyOf('bouldering', inMarch(2, [{ boulder_grade: 8, ascent_outcome: 'attempted' }])),
    )
    expect(said(insights.records)).toEqual(['Hardest attempt: 6B'])
    expect(said(insights.activity)).toEqual(['Sessions: 0'])
    expect(insights.distribution).toEqual([])
  })
})

// The recent sets of 80 × 8 lose to the older 100 × 5 in estimate and weight, but win in the
// volume of one set, 640 against 500. Only that record may carry the note, and the older estimate
// moves to the details.
it('marks a recent record that is also the best of all time', () => {
  const { headline, highlights, details } = new StrengthProgress(squats, endOfMarch, englishFormatting)
  expect([headline, ...highlights].map((item) => item?.note)).toEqual([undefined, undefined, 'Personal best'])
  expect(details[0]?.value).toBe('117 kg')
})

// Both styles are recorded at the same grade, so the choice can only come from the kind of scale.
it.each([
  ['bouldering', 'boulder_grade', 'max-flash'],
  ['climbing', 'route_grade', 'max-onsight'],
])('knows one kind of first try for %s', (code, grade, style) => {
  const history = historyOf(
    code,
    inMarch(20, [
      { [grade]: 6, ascent_outcome: 'flash' },
      { [grade]: 6, ascent_outcome: 'onsight' },
    ]),
  )
  expect(new ClimbingProgress(history, endOfMarch, englishFormatting.text).highlights.map((item) => item.code)).toEqual(
    [style],
  )
})

describe('the overview', () => {
  // The repetitions are 8 + 8 from the 2nd. The later workout of day 32 is still to come and must
  // not be taken for the latest.
  it('of a lift is its latest workout and last set', () => {
    const overview = new ExerciseOverview(squats, endOfMarch, englishFormatting)
    expect([overview.title, ...said(overview.stats)]).toEqual(['Latest workout', 'Repetitions: 16', 'Sets: 2'])
    expect(overview.lastSet[0]?.value).toBe('80 kg')
  })

  // The 25th to the 31st are counted: 3,600 s and 1,800 s give 1 h 30 min, and the 600 s of the
  // 24th would show as ten minutes more. One of the two walks has no distance, which the note has
  // to admit.
  it('of walks adds up the last days, and says what is missing', () => {
    const history = historyOf(
      'walking_session',
      inMarch(24, [{ duration: 600 }]),
      inMarch(25, [{ duration: 3600, distance: 5000 }]),
      inMarch(31, [{ duration: 1800 }]),
    )
    const { stats } = new ExerciseOverview(history, endOfMarch, englishFormatting)
    expect(said(stats)).toEqual(['Time walked: 1 h 30 min', 'Distance walked: 5 km'])
    expect(stats[1]?.note).toBe('Distance fully recorded for 1 of 2 walks')
    expect(new ExerciseOverview(history, endOfMarch, englishFormatting, 14).coversSelectedPeriod).toBe(true)
  })
})

describe('a row of the movement page', () => {
  const rowOf = (history: ExerciseHistory, options = {}) =>
    new MovementExerciseProgress(history, endOfMarch, 12, englishFormatting, options)

  // The first row is built without a setup, only to read which one it suggests; the second is
  // narrowed to that one.
  it('narrows to the setup that was used last', () => {
    const row = rowOf(squats, { setupKey: rowOf(squats).initialSetup })
    expect(row.performance?.highlights[0]?.value).toBe('80 kg × 8')
  })

  // Repetitions are part of a setup, the weight is not. In the first case 9 repetitions win with
  // two sets of three, in the second each setup has one set and the 60 kg decide, and in the third
  // the warm-ups are the majority but do not count.
  it.each([
    ['of most sets', [set(45, 9), set(45, 9), set(45, 6)], '45 kg × 9'],
    ['of the heaviest among equals', [set(50, 8), set(60, 5), set(55, 6)], '60 kg × 5'],
    [
      'that is no warm-up',
      [{ ...set(20, 10), set_role: 'warmup' }, { ...set(20, 10), set_role: 'warmup' }, set(45, 9)],
      '45 kg × 9',
    ],
  ])('takes the setup %s from the latest workout', (_, sets, heaviest) => {
    // The earlier workout has three sets alike, which would win a count over the whole history.
    // This shows that only the latest workout is asked.
    const history = historyOf('back_squat', inMarch(1, [set(30, 12), set(30, 12), set(30, 12)]), inMarch(2, sets))
    const row = rowOf(history, { setupKey: rowOf(history).initialSetup })
    expect(row.performance?.highlights[0]?.value).toBe(heaviest)
  })

  // 80 × 8 gives an estimate of 101 kg. An earlier 100 × 5 gives 117 and is mentioned, whereas 60
  // × 5 gives 70 and leaves nothing to add.
  it.each([
    ['beside a lesser one', set(100, 5), 'Estimated maximum of all setups: 117 kg'],
    ['unless it is the one shown', set(60, 5), undefined],
  ])('says the best of all setups, as the folded card does, %s', (_, earlier, expected) => {
    const history = historyOf('back_squat', inMarch(1, [earlier]), inMarch(2, [set(80, 8)]))
    const { performance, bestOfAllSetups } = rowOf(history, { setupKey: rowOf(history).initialSetup })
    expect([performance?.headline?.value, bestOfAllSetups]).toEqual(['101 kg', expected])
    // Without narrowing, the row covers all setups already, so the extra line would repeat it.
    expect(rowOf(history).bestOfAllSetups).toBeUndefined()
  })

  // The key belongs to sets of 8 repetitions, and the history has only 6. The row falls back to
  // the empty key instead of showing nothing.
  it('shows all setups when no set has the chosen one any longer', () => {
    const row = rowOf(historyOf('back_squat', inMarch(2, [set(80, 6)])), { setupKey: rowOf(squats).initialSetup })
    expect([row.setupKey, row.input.occurrences.length]).toEqual(['', 1])
  })

  // The chosen outcomes cover both that occur, so only the place narrows the list and is named.
  // The indoor session of the 2nd drops out.
  it('names the climbing groups that are narrowed', () => {
    const history = historyOf(
      'bouldering',
      inMarch(2, [{ ascent_outcome: 'flash' }], { climbing_setting: 'indoor' }),
      inMarch(3, []),
    )
    const row = rowOf(history, { climbingSelection: { settings: ['unspecified'], outcomes: ['flash', 'unspecified'] } })
    expect(row.climbingScopeDescription).toBe('Place: Not specified')
    expect(row.input.occurrences).toMatchObject([{ sessionId: 3 }])
  })
})

// The variant `box` is known only from the history, which also supplies its label. The plain
// exercise comes first, then the listed variants, then the recorded one.
it('offers variants that were recorded but are no longer listed, and no choice without any', () => {
  const history = historyOf('back_squat', inMarch(2, [], {}, { variantCode: 'box', variantLabel: 'To a box' }))
  const [group] = variantFilterGroups(history, [{ code: 'paused', label: 'Paused' }], 'Variants', 'Plain')
  expect(group?.options.map(({ label }) => label)).toEqual(['Plain', 'Paused', 'To a box'])
  expect(variantFilterGroups(squats, [], 'Variants', 'Plain')).toEqual([])
})
