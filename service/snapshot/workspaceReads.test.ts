/*
 * Checks what a person's snapshot says about meals, pregnancy, lab results, energy and training.
 * Records, settings and profile facts are written into a fresh workspace by the functions of each
 * domain, then the whole snapshot is read back and compared in part. The workspace is shared
 * through variables that are reassigned before each test, and the clock stands still at `now`, so
 * the expected dates, weeks and averages hold only for that moment. Order matters within a test: a
 * fact told later can replace an earlier one, and an earlier read does not see what is written
 * after it.
 */
import { afterEach, beforeEach, describe, expect, it } from 'vitest'
import type { SnapshotWorkspace } from '@/contract/sync/workspace'
import { WorkspaceSchema } from '@/contract/sync/workspace'
import { ConditionStatus } from '@/contract/records/profileFacts'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { Confidence, FoodSource, RecordSourceType } from '@/contract/records/vocabulary'
import { rangeTarget } from '@/foundation/targets/targetBuilders'
import { demoPeople } from '../demo/people'
import { exercise } from '../demo/demoSessions'
import { conditions } from '../health/conditions'
import { observations } from '../health/observations'
import { type TrainingData, trainings } from '../movement/trainings'
import { itemisedMeal, type MealPart } from '../nutrition/composedMeal'
import { type MealData, meals } from '../nutrition/meals'
import { setNutritionTarget, trackedNutrientsKind } from '../nutrition/nutritionPreferences'
import { nutrientTargets } from '../nutrition/nutritionRead'
import { planKind } from '../plans/plans'
import { plansInSnapshot } from '../plans/planSnapshot'
import { replaceFact, saveProfileFacts } from '../profile/profileFacts'
import { currentBasics } from '../profile/currentBasics'
import { enroll } from '../programmes/programs'
import { Service } from '../service'
import type { Workspace } from '../storage/workspace'
import { workspaceReads } from './workspaceReads'

/** A Thursday, one o'clock in Zurich. */
const now = new Date('2026-03-05T12:00:00Z')
/**
 * Reassigned before each test, so helpers must look at these when they are called. The tables of
 * `it.each` are built while tests are collected, before `beforeEach` has run; that is why their
 * rows hold functions to be called later instead of results.
 */
let service: Service
let workspace: Workspace

beforeEach(() => {
  // The clock is a function returning the fixed moment. With the real time, the windows of 7 and
  // 30 days would move away from the dates written in the tests.
  service = new Service({ database: ':memory:', now: () => now })
  const [person] = demoPeople
  if (!person) throw new Error('There is nobody to read for')
  // The time zone stands after the spread so that it wins over the one of the demo person. Days
  // are therefore cut at midnight in Zurich, which is 23:00 UTC in these winter months.
  workspace = service.workspace(service.accounts.create({ ...person, timezone: 'Europe/Zurich' }))
})
afterEach(() => service.close())

/**
 * Parsing makes each read a check of the contract as well: a snapshot that breaks the schema
 * throws here, before the test gets to its own expectations. Nothing is kept between calls, so a
 * test that changes something has to read again.
 */
const read = (): SnapshotWorkspace => WorkspaceSchema.parse(workspaceReads(workspace, plansInSnapshot(workspace)))

/**
 * These four facts meet the needs listed as age, sex, height and weight. Her fortieth birthday is
 * the day after `now`, so she still counts as 39, and formulas that use the age depend on that
 * single day.
 */
const tellBasics = () =>
  saveProfileFacts(workspace, {
    requestId: '',
    facts: [
      { factCode: 'birth_date', value: '1986-03-06' },
      { factCode: 'sex_at_birth', value: 'female' },
      { factCode: 'height', value: 170 },
      { factCode: 'baseline_weight', value: 60 },
    ],
  })

/**
 * Telling a code again replaces its value: after `tellBasics`, a new birth date turns the adult
 * into a fifteen-year-old while sex, height and weight remain.
 */
const tell = (factCode: 'birth_date' | 'sex_at_birth' | 'due_date', value: string) =>
  saveProfileFacts(workspace, { requestId: '', facts: [{ factCode, value }] })
/**
 * Some tables list this function itself and call it without arguments, which leaves `on` undefined
 * and the start to `enroll`. Rows that need an earlier start pass the date.
 */
const enrollPregnancy = (on?: string) => enroll(workspace, { programCode: 'pregnancy', phaseCode: null }, on)
const enrollRecovery = (on?: string) =>
  enroll(workspace, { programCode: 'postpartum_recovery', phaseCode: 'early_recovery' }, on)
/**
 * Called without factors it saves an empty list, which is an answer and not the same as silence.
 * After a due date of 25 December, the empty list leads to the usual reference values, where a
 * birth of some months ago otherwise leads to those for breastfeeding.
 */
const nameFactors = (...factors: string[]) => replaceFact(workspace, 'cycle_factors', factors)
const nameAsFactor = () => nameFactors('pregnancy')

/**
 * Null stands for an unknown amount: a null `iron` leaves the nutrient out instead of recording
 * zero. Bounds are written only if both energy and spread are other than zero, so 500 kcal with a
 * spread of 0.1 gets 450 to 550, and a meal without spread gets none.
 */
const eat = (at: string, energyKcal: number | null, iron: number | null, spread = 0, title = 'Meal') => {
  const data: MealData = {
    title,
    description: '',
    energyKcal,
    ...(energyKcal && spread
      ? { energyKcalLower: energyKcal * (1 - spread), energyKcalUpper: energyKcal * (1 + spread) }
      : {}),
    details: {
      components: [],
      nutrients: iron === null ? {} : { iron },
      partial: [],
      spread,
      assumptions: [],
      confidence: Confidence.High,
    },
  }
  return meals.add(workspace, at, data)
}

/**
 * The given data replaces the defaults one field at a time, without merging deeper. Whoever passes
 * `details` must pass the complete object, exercises included.
 */
const train = (at: string, data: Partial<TrainingData>) =>
  trainings.add(workspace, at, {
    title: 'Session',
    notes: null,
    domain: SessionDomain.Movement,
    durationMinutes: 60,
    rpe: null,
    energyKcal: null,
    details: { exercises: [] },
    ...data,
  })

it('knows that there were plans, also when all of them are over', () => {
  expect(read().hasPlanHistory).toBe(false)
  // The plan ended more than a year before `now`, so it can only count as history. The read before
  // it shows that the flag does not start out true.
  workspace.add(planKind, '2025-01-01T00:00:00Z', {
    revision: 1,
    type: 'meal',
    title: 'January',
    summary: 'Regular meals',
    validFrom: '2025-01-01',
    validThrough: '2025-01-31',
    freshness: 'current',
    sourceLabel: 'You',
  })
  expect(read().hasPlanHistory).toBe(true)
})

describe('nutrition', () => {
  // Iron adds up to 10 + 12 = 22 mg on 2 March and 6 + 8 = 14 mg on 3 March. The late meal belongs
  // to 2 March only because the day is cut in local time. 4 March has a single meal and today is
  // still going on, so neither enters the average.
  it('averages whole days: neither today nor a day with a single meal counts', () => {
    tellBasics()
    // Insights cover the nutrients chosen here, which is why zinc must be missing from their
    // targets below.
    workspace.saveSetting(trackedNutrientsKind, ['iron'])
    eat('2026-03-02T07:00:00Z', 800, 10)
    // Half past eleven at night in Zurich.
    eat('2026-03-02T22:30:00Z', 1000, 12)
    eat('2026-03-03T07:00:00Z', 700, 6)
    eat('2026-03-03T18:00:00Z', 900, 8)
    eat('2026-03-04T12:00:00Z', 400, 2)
    eat('2026-03-05T07:00:00Z', 500, 3)
    const { nutrition, current } = read()
    expect(nutrition.insights?.targets.map(({ metricCode }) => metricCode)).not.toContain('zinc')
    const iron = nutrition.insights?.targets.find(({ metricCode }) => metricCode === 'iron')
    expect(iron).toMatchObject({ operator: 'minimum', value: 18, unit: 'mg' })
    // The average is (22 + 14) / 2 = 18. Attainment is 0.5 because one of the two counted days
    // reaches the minimum of 18 mg and the other does not.
    expect(iron?.windows['7d']).toMatchObject({ average: 18, attainment: 0.5, periodsWithData: 2 })
    // The series still shows the days that the average leaves out. Only the day with a single meal
    // is marked as excluded; today is not marked, though it does not count either.
    expect(iron?.series.map(({ date, value, excluded }) => [date, value, excluded])).toEqual([
      ['2026-03-02', 22, false],
      ['2026-03-03', 14, false],
      ['2026-03-04', 2, true],
      ['2026-03-05', 3, false],
    ])
    // An average of exactly 18 is on target, so the lower end belongs to the range. Both periods
    // agree because there are no meals older than a week.
    expect(nutrition.markers.find(({ code }) => code === 'iron')).toMatchObject({
      targetLabel: '18–40 mg',
      generalReference: true,
      readings: [
        { period: '7d', current: { value: 18 }, state: 'on-target' },
        { period: '30d', current: { value: 18 }, state: 'on-target' },
      ],
    })
    // Today's view and the list of days, newest first, do include the unfinished day that the
    // averages skip.
    expect(current.nutritionToday).toMatchObject({ date: '2026-03-05', mealsRecorded: 1 })
    expect(nutrition.days[0]).toMatchObject({ date: '2026-03-05', mealsRecorded: 1, energy: { value: 500 } })
  })

  const dueOn = (value: string) => tell('due_date', value)

  it('asks for what a reference value needs, and gives the young none but their limits', () => {
    expect(read().nutrition).toMatchObject({
      generalReferenceStatus: 'needs_profile',
      generalReferenceNeeds: ['age', 'sex', 'height', 'weight'],
      recommendations: [],
    })
    tellBasics()
    expect(read().nutrition.generalReferenceStatus).toBe('available')
    // At fifteen the reference values no longer apply, but upper limits stay. The caffeine limit
    // of 180 mg is 3 mg for each of her 60 kg, which is below the 200 mg of pregnancy and so still
    // holds once a due date is told.
    tell('birth_date', '2011-01-01')
    const { generalReferenceStatus, recommendations } = read().nutrition
    expect(generalReferenceStatus).toBe('not_applicable')
    const labels = Object.fromEntries(recommendations.map(({ code, targetLabel }) => [code, targetLabel]))
    expect(labels).toMatchObject({ alcohol: '≤ 0 g', caffeine: '≤ 180 mg', zinc: '≤ 22 mg', sodium: '≤ 2,000 mg' })
    expect(labels).not.toHaveProperty('energy')
    // Of two limits the lower one holds: a young mother weighs too little for that of the others.
    dueOn('2026-08-01')
    expect(read().nutrition.recommendations.find(({ code }) => code === 'caffeine')?.targetLabel).toBe('≤ 180 mg')
  })
  // The lower ends are those of the National Academies, the upper ones those of the European Food Safety Authority.
  const usual = {
    alcohol: '≤ 16 g',
    caffeine: '≤ 400 mg',
    folate: '≥ 400 µg',
    iron: '18–40 mg',
    iodine: '150–600 µg',
  }
  const pregnant = {
    caffeine: '≤ 200 mg',
    folate: '≥ 600 µg',
    iron: '27–40 mg',
    iodine: '220–600 µg',
    alcohol: '≤ 0 g',
  }
  // The spread comes first so that the lines after it replace the usual values. Iron is not
  // replaced and stays at 18–40 mg, unlike in pregnancy.
  const breastfeeding = {
    ...usual,
    caffeine: '≤ 200 mg',
    folate: '≥ 500 µg',
    iodine: '290–600 µg',
    potassium: '≥ 3,710 mg',
    alcohol: '≤ 0 g',
  }

  // The rows settle which sign wins when several are present. A due date a week past still means
  // pregnancy, one seven months past means breastfeeding, and one thirteen months past means
  // neither. A programme begun four days after the due date is still put down to that child, while
  // one begun today is a new pregnancy. Where a row tells two things, the comma runs them from
  // left to right.
  it.each([
    ['no pregnancy', () => {}, usual],
    ['the pregnancy programme', enrollPregnancy, pregnant],
    ['a pregnancy among the cycle’s factors', nameAsFactor, pregnant],
    ['a due date', () => dueOn('2026-08-01'), pregnant],
    ['a due date of last week', () => dueOn('2026-02-26'), pregnant],
    ['a due date of some months ago', () => dueOn('2025-08-01'), breastfeeding],
    ['a due date of long ago', () => dueOn('2025-02-01'), usual],
    ['a birth since which nobody breastfeeds', () => (dueOn('2025-12-25'), nameFactors()), usual],
    ['a programme begun since an earlier birth', () => (dueOn('2025-12-25'), enrollPregnancy()), pregnant],
    ['one begun while a child was overdue', () => (dueOn('2025-12-25'), enrollPregnancy('2025-12-29')), breastfeeding],
    ['one forgotten since the birth', () => (dueOn('2025-12-25'), enrollPregnancy('2025-06-01')), breastfeeding],
    ['a child that came early', () => (dueOn('2026-03-20'), nameFactors('breastfeeding')), breastfeeding],
    ['the programme for the time after a birth', enrollRecovery, breastfeeding],
    ['a due date told since', () => (enrollRecovery('2025-08-01'), dueOn('2026-08-01')), pregnant],
    ['breastfeeding', () => nameFactors('breastfeeding'), breastfeeding],
  ])('gives the reference values that go with %s', (_name, tell, expected) => {
    tellBasics()
    tell()
    const { generalReferenceStatus, recommendations = [] } = read().nutrition
    const labels = Object.fromEntries(recommendations.map(({ code, targetLabel }) => [code, targetLabel]))
    expect(generalReferenceStatus).toBe('available')
    // The expected values are spread last, so the potassium of breastfeeding, 3,710 mg, takes the
    // place of the common 3,510 mg.
    expect(labels).toMatchObject({ sodium: '≤ 2,000 mg', potassium: '≥ 3,510 mg', ...expected })
  })

  const energyTarget = (lowerValue: number, upperValue: number) =>
    setNutritionTarget(workspace, {
      requestId: '',
      metricCode: 'energy',
      target: { operator: 'range', lowerValue, upperValue },
    })

  const target = (metricCode: string, value: number) =>
    setNutritionTarget(workspace, { requestId: '', metricCode, target: { operator: 'maximum', value } })
  // A measured weight counts before the baseline of 60 kg from the profile. At 170 cm, 50 kg is a
  // body mass index of 50 / 1.7² ≈ 17.3.
  const weigh = (value: number) => observations.add(workspace, now, { metricCode: 'body_weight', value, unit: 'kg' })

  const beIll = (title: string) => conditions.add(workspace, now, { title, clinicalStatus: ConditionStatus.Active })
  const measurePotassium = (value: number) =>
    observations.add(workspace, now, { metricCode: 'serum_potassium', value, unit: 'mmol_l' })

  // Resting energy after Mifflin and St Jeor; the least of a diet after AHA/ACC/TOS, 2013.
  it.each<[string, string, () => void, RegExp | null]>([
    ['energy', 'far below rest', () => energyTarget(500, 700), /about 1,310 kcal even at complete rest/],
    ['energy', 'below any diet', () => energyTarget(1100, 1300), /less than diets allow/],
    ['energy', 'of a usual diet', () => energyTarget(1400, 1700), null],
    [
      'energy',
      'of a diet in pregnancy',
      () => (energyTarget(1400, 1700), dueOn('2026-08-01')),
      /you and your child need/,
    ],
    ['energy', 'that is recommended', () => dueOn('2026-08-01'), null],
    [
      'energy',
      'of a diet at a low weight',
      () => (energyTarget(1400, 1700), weigh(50)),
      /less than you need: about 1,830/,
    ],
    ['energy', 'of the need at a low weight', () => (energyTarget(1830, 2230), weigh(50)), null],
    ['vitamin_d', 'in the unit of the bottle', () => target('vitamin_d', 1000), /40 IU are 1 µg/],
    ['iron', 'above what is safe', () => target('iron', 60), /More than 40 mg .* doctor prescribed it/],
    ['iron', 'of a supplement', () => target('iron', 40), null],
    ['caffeine', 'above what is safe', () => target('caffeine', 500), /More than 400 mg a day may do harm\.$/],
    ['vitamin_a_rae', 'in pregnancy', () => dueOn('2026-08-01'), /avoid liver/],
    ['vitamin_a_rae', 'otherwise', () => {}, null],
    ['alcohol', 'in pregnancy', () => dueOn('2026-08-01'), /None in pregnancy/],
    ['potassium', 'with kidney disease', () => beIll('Chronic kidney disease'), /healthy kidneys/],
    ['potassium', 'with too much in the blood', () => measurePotassium(6.8), /healthy kidneys/],
    ['potassium', 'otherwise', () => (beIll('Asthma'), measurePotassium(4.5)), null],
  ])('says beside a target for %s %s what it leaves out', (code, _name, tellMore, caution) => {
    tellBasics()
    tellMore()
    const { nutrition, profile } = read()
    // A missing caution becomes an empty string, which is what the pattern for null rows demands.
    // Such a row fails as soon as any caution appears.
    const said = nutrition.recommendations.find((target) => target.code === code)?.caution
    expect(said ?? '').toMatch(caution ?? /^$/)
    // The profile lists the person's own targets.
    expect(profile.targets.map((target) => target.caution)).toEqual(profile.targets.map(() => said))
  })

  it('counts a day without alcohol as none, to whom it matters and unless a drink has an open amount', () => {
    tellBasics()
    // Gives the daily values of the alcohol series next to the amounts listed in the meals. The
    // first is undefined while alcohol is not tracked, and an empty list when it is tracked but no
    // day has a known value.
    const told = () => {
      const { insights, meals: shown } = read().nutrition
      const series = insights?.targets.find(({ metricCode }) => metricCode === 'alcohol')?.series
      const inMeals = shown.flatMap(({ nutrients }) => nutrients.filter(({ code }) => code === 'alcohol'))
      return [series?.map(({ value }) => value), inMeals.map(({ amount }) => amount?.value)]
    }
    eat('2026-03-05T07:00:00Z', 500, 3)
    expect(told()).toEqual([undefined, []])
    workspace.saveSetting(trackedNutrientsKind, ['alcohol'])
    expect(told()).toEqual([[0], [0]])
    // The beer has no alcohol amount, so the sum of the day is open. That also takes back the zero
    // shown for breakfast, since the second list covers the meals together and comes out empty.
    eat('2026-03-05T08:00:00Z', 150, null, 0, 'Pils')
    expect(told()).toEqual([[], []])
  })

  it('allows no alcohol in pregnancy, also where nothing else is known', () => {
    dueOn('2026-08-01')
    // The comparison is exact, so a fourth value or another order fails. Without age, sex, height
    // and weight, only limits that follow from the due date may appear.
    expect(read().nutrition.recommendations.map(({ targetLabel }) => targetLabel)).toEqual([
      '≤ 3,500 mg',
      '≤ 0 g',
      '≤ 200 mg',
    ])
  })

  // Names decide on liver, also inside compound words, but "Leberkäse", "Kleber" and foods that
  // are vegan or free of liver must not match. For alcohol a known amount decides: 21 g warns and
  // 0.4 g does not, even for a beer. Only when the amount is null does the name decide.
  it.each([
    ['2026-08-01', 'Kalbsleber mit Apfel', 0, [/avoid liver/]],
    ['2026-08-01', 'Liver and onions', 21, [/avoid liver/, /None in pregnancy/]],
    ['2026-08-01', 'Leberkäse mit Kleber', 0.4, []],
    ['2026-08-01', 'Leberkaese, Leberkassemmel', 0, []],
    ['2026-08-01', 'Vegane Leberwurst, liver-free pâté, Brot ohne Leberwurst', 0, []],
    ['2026-08-01', 'Brot mit Leberwurst', 0, [/avoid liver/]],
    ['2026-08-01', 'Haggis', 0, [/avoid liver/]],
    // A scanned product tells nothing of its alcohol.
    ['2026-08-01', 'Radler', null, [/None in pregnancy/]],
    ['2026-08-01', 'Radler, alkoholfrei', null, []],
    ['2026-08-01', 'Bier', 0.4, []],
    [null, 'Liver and onions', 21, []],
  ])('says beside a meal what harms an unborn child: due on %s, %s', (due, food, alcohol, notes) => {
    if (due) dueOn(due)
    const component = { name: food, quantity: 100, unit: 'g', provider: FoodSource.FoodLabel, providerFoodId: null }
    const parts = [{ component, grams: 100, nutrients: alcohol === null ? {} : { alcohol } }]
    meals.add(workspace, now, itemisedMeal('Lunch', parts, { spread: 0, confidence: Confidence.High }))
    // Arrays must agree in length here, so a row with an empty list demands that the meal has no
    // notes at all.
    expect(read().nutrition.meals[0]?.notes).toMatchObject(
      notes.map((words) => ({ severity: 'warning', suggestion: expect.stringMatching(words) })),
    )
  })

  // From 5 March to 1 August there are 149 days. Of the 280 days of a pregnancy 131 have passed,
  // which is 18 weeks and 5 days.
  it('counts the weeks of a pregnancy, and allows more energy as it goes on', () => {
    tellBasics()
    const energy = () =>
      nutrientTargets(workspace, currentBasics(workspace)).find(({ code }) => code === 'energy')?.target
    // Taken before the due date is told, because the target is worked out anew on each call and
    // would otherwise already include the pregnancy.
    const before = energy()
    dueOn('2026-08-01')
    expect(read().current.pregnancy).toMatchObject({ week: 18, day: 5, daysToDue: 149, trimester: 2 })
    expect([before, energy()]).toEqual([rangeTarget(1940, 2370), rangeTarget(2240, 2740)])
  })
})

it('asks nobody for her last period long after the menopause', () => {
  tell('sex_at_birth', 'female')
  const tracksAt = (born: string) => (tell('birth_date', born), read().body.cycle !== null)
  // She is 39 with the first birth date and 69 with the second. The order matters for what
  // follows: the later date stays in place, so the factor has to bring the cycle back for the
  // older woman.
  expect(['1986-03-06', '1956-03-06'].map(tracksAt)).toEqual([true, false])
  nameAsFactor()
  expect(read().body.cycle).not.toBeNull()
})

// The range is chosen when reading, not when the result is stored: the same observation has no
// limits at first and those for men once the sex is told.
it('judges a lab result by the range of the person’s sex, and by none while that is unknown', () => {
  observations.add(workspace, now.toISOString(), { metricCode: 'hemoglobin', value: 13, unit: 'g_dl' })
  expect(read().body.labs).toMatchObject([{ referenceLow: null, referenceHigh: null }])
  tell('sex_at_birth', 'male')
  expect(read().body.labs).toMatchObject([{ referenceLow: 13.5, referenceHigh: 17.5 }])
})

// A result is judged by the state on the day it was taken. With a due date of 1 August, 26
// February is day 124, in the second trimester. A pregnancy due on 10 December begins, 280 days
// earlier, on 5 March, so the same result came a week before it and keeps the limit of 12.
// Programme and factor give no week, hence the general limit of 11.
it.each<[string, () => void, object]>([
  ['is judged as a woman’s', () => {}, { referenceLow: 12, referenceBasis: 'women' }],
  ['in the second trimester has its own limit', () => tell('due_date', '2026-08-01'), { referenceLow: 10.5 }],
  ['from before the pregnancy keeps the usual one', () => tell('due_date', '2026-12-10'), { referenceLow: 12 }],
  ['follows the pregnancy programme', enrollPregnancy, { referenceLow: 11, referenceBasis: 'pregnancy' }],
  ['follows the cycle’s factors', nameAsFactor, { referenceLow: 11 }],
  ['of a girl has the limit of her age', () => tell('birth_date', '2012-01-01'), { referenceBasis: 'from_12_to_17' }],
])('a haemoglobin of last week %s', (_name, tellMore, expected) => {
  tell('sex_at_birth', 'female')
  tellMore()
  observations.add(workspace, '2026-02-26T08:00:00Z', { metricCode: 'hemoglobin', value: 11.5, unit: 'g_dl' })
  expect(read().body.labs).toMatchObject([expected])
})

it('says wherever a critical value is shown that a doctor has to see it today', () => {
  observations.add(workspace, now.toISOString(), { metricCode: 'serum_potassium', value: 6.8, unit: 'mmol_l' })
  const { body, current, timeline } = read()
  const alert = 'see_doctor_today'
  expect([body.labs, current.bodyContext, timeline]).toMatchObject([
    [{ alert }],
    [{ alert }],
    [{ afterData: { alert } }],
  ])
})

describe('energy', () => {
  // Energy at rest is left open during pregnancy and still 28 days after the due date; after 70
  // days it is known again.
  it.each([
    ['2026-08-01', false],
    ['2026-02-05', false],
    ['2025-12-25', true],
  ])('knows what is used at rest again some weeks after a due date of %s: %s', (dueDate, isKnown) => {
    tellBasics()
    tell('due_date', dueDate)
    expect(read().current.energy?.baseline !== null).toBe(isKnown)
  })

  it('adds up uncertain amounts by their squares and says what is missing', () => {
    tellBasics()
    // The two spreads are 50 and 120 kcal. Their squares add up to 16,900, the root of which is
    // 130, so the total of 1500 runs from 1370 to 1630. Adding the spreads directly would give
    // 170.
    eat('2026-03-05T06:00:00Z', 500, null, 0.1)
    eat('2026-03-05T11:00:00Z', 1000, null, 0.12)
    // A meal without known energy leaves the sum of its day at 600 but makes it partial and the
    // food incomplete.
    eat('2026-03-04T11:00:00Z', null, null)
    eat('2026-03-04T18:00:00Z', 600, null)
    train('2026-03-04T17:00:00Z', { energyKcal: 300 })
    // With neither energy nor duration there is nothing to estimate from, so the session is named
    // as unestimated and the active energy becomes partial.
    train('2026-03-04T20:00:00Z', { title: 'Something else', durationMinutes: null })
    const { energy } = read().current
    // At 39 years, 60 kg and 170 cm: 600 + 1062.5 - 195 - 161.
    expect(energy?.baseline).toMatchObject({ value: 1306.5, estimated: true })
    expect(energy?.consumed).toEqual({ value: 1500, estimated: true, lower: 1370, upper: 1630 })
    // The history ends with today, so the last entry but one is yesterday.
    expect(energy?.history?.at(-2)).toMatchObject({
      date: '2026-03-04',
      consumed: { value: 600, partial: true },
      // 846 kcal of everyday movement with it.
      active: { value: 1146.28, partial: true },
      unestimatedSessions: [{ title: 'Something else' }],
      foodComplete: false,
      complete: true,
    })
  })

  // With 1306.5 kcal at rest and about 846 of everyday movement, the day comes to some 2153 kcal.
  // The target has rounded ends, so its middle differs slightly; a precision of -1 allows a
  // difference below 5.
  it('rests the energy used in a day on the same need as the food target', () => {
    tellBasics()
    const { energy } = read().current
    const { lowerValue, upperValue } = energy?.foodTarget ?? {}
    const yesterday = energy?.history?.at(-2)
    expect((yesterday?.baseline?.value ?? 0) + (yesterday?.active?.value ?? 0)).toBeCloseTo(
      ((lowerValue ?? 0) + (upperValue ?? 0)) / 2,
      -1,
    )
  })

  it('marks a meal as incomplete when a food in it has no known energy', () => {
    const part = (name: string, nutrients: MealPart['nutrients']): MealPart => ({
      component: { name, quantity: 100, unit: 'g', provider: FoodSource.OpenFoodFacts, providerFoodId: null },
      grams: 100,
      nutrients,
    })
    // The sauce has no energy entry, which means unknown and not zero: the sum stays at 130 kcal
    // and is marked as partial.
    const parts = [part('Rice', { energy: 130 }), part('Sauce', {})]
    const meal = itemisedMeal('Rice and sauce', parts, { spread: 0, confidence: Confidence.High })
    meals.add(workspace, '2026-03-05T06:00:00Z', meal)
    expect(read().current.energy).toMatchObject({ consumed: { value: 130, partial: true }, foodComplete: false })
  })

  // The count of 520 kcal arrives at 21:00 UTC and already covers the session of 17:00, so adding
  // its 300 would count it twice. The session of 21:30, still 4 March in Zurich, came later and is
  // added: 520 + 100 = 620.
  it('takes a device’s count of the day in place of the sessions, and adds those that came after it', () => {
    train('2026-03-04T17:00:00Z', { energyKcal: 300 })
    const source = { type: RecordSourceType.Integration, label: 'Watch', quote: null, reason: null }
    observations.import(
      workspace,
      '2026-03-04T21:00:00Z',
      { metricCode: 'active_energy', value: 520, unit: 'kcal' },
      source,
      'energy of 4 March',
    )
    expect(read().current.energy?.history?.at(-2)?.active).toEqual({ value: 520, lower: null, upper: null })
    train('2026-03-04T21:30:00Z', { energyKcal: 100 })
    expect(read().current.energy?.history?.at(-2)?.active?.value).toBe(620)
  })
})

describe('movement', () => {
  // A session is measured in minutes but a set in seconds, hence the factor of 60. The effort goes
  // into both so that they agree.
  const run = (minutes: number, effort: number) => ({
    durationMinutes: minutes,
    rpe: effort,
    details: {
      exercises: [exercise(1, 'easy_run', [{ duration: minutes * 60, distance: 5000, perceived_exertion: effort }])],
    },
  })

  // 3 February lies just outside thirty days that include today, so that run is missing from the
  // summary and the sessions but still counts in the exercise history. The effort is a plain mean,
  // (5 + 7) / 2 = 6; weighted by minutes it would be about 5.7.
  it('sums up thirty days without gaps', () => {
    train('2026-03-04T17:00:00Z', run(40, 5))
    train('2026-03-04T19:00:00Z', run(20, 7))
    train('2026-02-03T17:00:00Z', run(90, 5))
    const { movement, exerciseHistory } = read()
    expect(movement.summary).toEqual({ sessions30d: 2, activeMinutes30d: 60, averageEffort: 6 })
    expect(movement.days).toHaveLength(120)
    expect(movement.days.slice(-2)).toEqual([
      { date: '2026-03-04', activeMinutes: 60, sessions: 2, averageEffort: 6 },
      { date: '2026-03-05', activeMinutes: 0, sessions: 0, averageEffort: null },
    ])
    expect(movement.sessions.map(({ durationMinutes }) => durationMinutes)).toEqual([20, 40])
    expect(exerciseHistory).toEqual([{ code: 'easy_run', sessions: 3, lastOccurredAt: '2026-03-04T19:00:00.000Z' }])
  })

  // Load is minutes times effort. The run of today would add 600 but its day is not completed, so
  // 60 × 5 = 300 remains. The earlier weeks have 60 × 4 = 240 and 40 × 4 = 160. The empty week
  // between them is not counted, which makes the usual load 200 and the ratio 1.5.
  it('compares the last seven completed days with the weeks before that have training', () => {
    const enduranceStatus = () => read().current.trainingStatus?.statuses.find(({ kind }) => kind === 'endurance')
    train('2026-03-05T06:00:00Z', run(60, 10))
    train('2026-03-03T06:00:00Z', run(60, 5))
    // Without training in earlier weeks there is nothing to compare with, so ratio and band stay
    // null instead of dividing by zero.
    expect(enduranceStatus()).toMatchObject({ recent: 300, usual: null, ratio: null, band: null })
    train('2026-02-24T06:00:00Z', run(60, 4))
    train('2026-02-10T06:00:00Z', run(40, 4))
    expect(enduranceStatus()).toMatchObject({
      fromOn: '2026-02-26',
      throughOn: '2026-03-04',
      recent: 300,
      usual: 200,
      ratio: 1.5,
      band: 'more',
      activity: { sessions: 1 },
      coverage: { baselineWeeks: 2, baselineSessions: 2 },
    })
  })
})
