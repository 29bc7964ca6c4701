// @vitest-environment happy-dom
import { mountWithApp } from '@tests/support/mountWithApp'
import { describe, expect, it } from 'vitest'
import {
  type GoalEvaluation,
  type GoalIndicator,
  GoalIndicatorSchema,
  type GoalReview,
  type WorkspaceGoal,
} from '@/contract/records/goal'
import { text } from '@/core/locale/textAccess'
import { Formatter } from '@/foundation/formatting/formatter'
import { tryAssessmentLabel } from './goalAssessment'
import GoalCard from './GoalCard.vue'
import { GoalList } from './useGoalsPresenter'

/**
 * The locale is fixed to English, which the literal dates and units expected below depend on. The
 * last callback ignores the code and hands back the fallback text.
 */
const formatting = new Formatter(
  () => 'en',
  text,
  (_code, fallback) => fallback,
)
/**
 * The dates come from the same formatter, as in useGoalsPresenter, so texts and dates follow one
 * locale.
 */
const host = { formatting, dates: formatting.dates }

/**
 * The label holds blanks rather than null, so the fallback to the source type is reached only if
 * the label is trimmed first. With "as const" the source type keeps its literal type and fits the
 * contract types this is spread into.
 */
const provenance = {
  sourceType: 'conversation',
  sourceLabel: '   ',
  sourceExcerpt: null,
  occurredAt: '2026-01-02T08:00:00Z',
} as const

/**
 * The parameter is a plain object, so the compiler does not check the fields; the schema does, and
 * a wrong fixture throws while the file loads. The default label comes before the spread so that
 * an indicator can bring its own, as the one for ferritin does.
 */
const indicator = (fields: object): GoalIndicator => GoalIndicatorSchema.parse({ label: 'Runs', ...fields })
const runs = indicator({
  indicatorKey: 'runs',
  kind: 'recurrence',
  aggregation: 'completed_count',
  requiredCount: 3,
  period: 'week',
})
const weight = indicator({
  indicatorKey: 'weight',
  kind: 'metric_window',
  label: 'Ferritin',
  metricCode: 'ferritin',
  unitCode: 'ug_l',
  aggregation: 'mean',
  windowKind: 'since_goal_start',
  operator: 'minimum',
  value: 10,
})

/**
 * Stands for two of three runs in a week that is still going on: the data reach 4 March, the
 * period ends on 8 March. The overrides are spread last and replace whole fields, so a test that
 * changes one day of the window must spread the old window itself.
 */
const evaluation = (fields: Partial<GoalEvaluation> = {}): GoalEvaluation => ({
  indicatorKey: 'runs',
  kind: 'recurrence',
  evaluation: 'in_progress',
  window: {
    startOn: '2026-03-02',
    endOn: '2026-03-04',
    periodEndOn: '2026-03-08',
    periodComplete: false,
    expectedPeriods: 3,
    periodsWithData: 2,
  },
  value: null,
  lower: null,
  upper: null,
  unitCode: null,
  numerator: 2,
  denominator: 3,
  coverage: null,
  daysRemaining: null,
  ...fields,
})

/**
 * Only the freshness can be passed in, and it is merged flag by flag over a review that is up to
 * date. Tests that need another id or next step spread the result instead.
 */
const review = (freshness: Partial<GoalReview['freshness']> = {}): GoalReview => ({
  ...provenance,
  goalReviewId: 5,
  goalRevisionId: 1,
  status: 'active',
  periodStart: '2026-02-01',
  periodEnd: '2026-02-28',
  evidenceThrough: '2026-02-28',
  assessment: 'on_track',
  recommendedAction: 'continue',
  summary: 'It goes well.',
  nextStep: 'Keep going.',
  nextReviewOn: null,
  confidence: 'high',
  createdAt: '2026-03-01T09:00:00Z',
  indicatorResults: [],
  freshness: { definitionStale: false, dependencyInvalidated: false, reviewDue: false, reasons: [], ...freshness },
})

/**
 * The definition cannot be overridden as a whole; a test names just the indicators, and the
 * builder puts them inside it.
 */
interface GoalFields extends Partial<Omit<WorkspaceGoal, 'definition'>> {
  indicators?: GoalIndicator[]
}
/**
 * The indicators are taken out of the fields first, because they belong in the definition and
 * would otherwise land on the goal itself. The other fields are spread last and win over the
 * defaults.
 */
const goal = ({ indicators = [], ...fields }: GoalFields = {}): WorkspaceGoal => ({
  goalId: 1,
  goalRevisionId: 1,
  revisionNumber: 1,
  status: 'active',
  sortOrder: 0,
  currentProminence: 'standard',
  definition: {
    kind: 'outcome',
    title: 'Run',
    statement: 'Run more often.',
    motivation: 'Fun.',
    successDescription: 'Three runs a week.',
    startsOn: null,
    targetOn: null,
    reviewCadence: 'on_demand',
    reviewIntervalDays: null,
    currentProminence: 'standard',
    sortOrder: 0,
    indicators,
    links: { targets: [], plans: [], programs: [], milestones: [], sources: [] },
  },
  evaluations: [],
  reviews: [],
  latestReview: null,
  definitionProvenance: { ...provenance, confidence: 'high' },
  indicatorEvidence: [],
  relationships: [],
  sources: [],
  ...fields,
})

/**
 * Goes through GoalList, so these tests cover the way the screens get a presenter. The throw
 * narrows the type, as the first entry of an array may be undefined.
 */
function present(fields?: GoalFields) {
  const [presenter] = new GoalList(host, { items: [goal(fields)] }).all
  if (!presenter) throw new Error('There is no goal.')
  return presenter
}
/**
 * Builds a goal with a single indicator and returns its one evidence entry.
 */
const evidenceOf = (definition: GoalIndicator, result: Partial<GoalEvaluation>) => {
  // The evaluation takes over the indicator's key, since the two are joined by it. With the
  // default key "runs", the ferritin indicator would find no evaluation, be left out, and end in
  // the throw below.
  const { indicatorKey } = definition
  const [entry] = present({ indicators: [definition], evaluations: [evaluation({ indicatorKey, ...result })] }).evidence
  if (!entry) throw new Error('There is no evidence.')
  return entry
}

// Four goals share sort order 0, so their ids decide: 2, 4, 5, 9. Goal 3 has sort order 2 and
// comes last despite its lower id. The filtered lists keep that order, which is why the history
// reads 4, 3.
it('lists goals in their order, and the finished ones apart', () => {
  const list = new GoalList(host, {
    items: [
      goal({ goalId: 9 }),
      goal({ goalId: 4, status: 'retired' }),
      goal({ goalId: 3, status: 'achieved', sortOrder: 2 }),
      goal({ goalId: 2, status: 'paused' }),
      goal({ goalId: 5 }),
    ],
  })
  const ids = (goals: readonly { id: number }[]) => goals.map(({ id }) => id)
  expect([ids(list.all), ids(list.active), ids(list.paused), ids(list.history)]).toEqual([
    [2, 4, 5, 9, 3],
    [5, 9],
    [2],
    [4, 3],
  ])
})

// Retiring is open to all but a retired goal, completing to an active or paused one, and reopening
// to the two finished ones.
it('offers what the status allows', () => {
  const offered = (status: WorkspaceGoal['status']) => {
    const { canPause, canResume, canComplete, canReopen, canRetire } = present({ status })
    // Entries come in the order written above, so the joined words have a fixed order. Cutting
    // three letters turns "canPause" into "Pause".
    return Object.entries({ canPause, canResume, canComplete, canReopen, canRetire })
      .filter(([, can]) => can)
      .map(([name]) => name.slice(3))
      .join(' ')
  }
  expect([offered('active'), offered('paused'), offered('achieved'), offered('retired')]).toEqual([
    'Pause Complete Retire',
    'Resume Complete Retire',
    'Reopen Retire',
    'Reopen',
  ])
})

// Each row gives the latest review, the kind of notice expected and the message key of the next
// step. The rows run from no review at all, through a current review without a next step, to the
// reasons that make a review outdated.
it.each([
  [null, undefined, 'goals.nextSteps.noReview'],
  [{ ...review(), nextStep: null }, undefined, 'goals.noNextStep'],
  [review({ reviewDue: true }), 'assessment_due', 'goals.nextSteps.assessmentDue'],
  // A changed goal wins over a review that is only due.
  [review({ reviewDue: true, reasons: ['target_changed'] }), 'context_changed', 'goals.nextSteps.contextChanged'],
  [review({ definitionStale: true }), 'context_changed', 'goals.nextSteps.contextChanged'],
  [review({ dependencyInvalidated: true }), 'context_changed', 'goals.nextSteps.contextChanged'],
] as const)('says what to do next after the latest review (%#)', (latestReview, kind, key) => {
  const { nextStep, freshnessNotice } = present({ latestReview })
  expect([freshnessNotice?.kind, nextStep]).toEqual([kind, text(key)])
  // Guards the comparison above: if a message were missing and its key came back instead, both
  // sides there would be equal and the row would pass.
  expect(nextStep).not.toBe(key)
  // A review that is up to date has its own next step shown word for word.
  expect(present({ latestReview: review() }).nextStep).toBe('Keep going.')
})

// The history holds reviews 5 and 3. With 5 as the latest only 3 is earlier; without a latest
// review nothing is taken out and both remain.
it('keeps the latest review out of the earlier ones', () => {
  const earlier = { ...review(), goalReviewId: 3 }
  const ids = (latestReview: GoalReview | null) =>
    present({ latestReview, reviews: [review(), earlier] }).previousReviews.map((entry) => entry.review.goalReviewId)
  expect([ids(review()), ids(null)]).toEqual([[3], [5, 3]])
})

describe('an indicator', () => {
  it('stands by its role first, and is left out without an evaluation', () => {
    // Indicator "d" gets no evaluation here. It would sort first, as a primary one with sort order
    // 0, but must not appear at all.
    const evaluations = ['a', 'b', 'c'].map((indicatorKey) => evaluation({ indicatorKey }))
    // Spreading the parsed indicator and parsing again keeps a valid recurrence while key, role
    // and order change.
    const named = (indicatorKey: string, role: string, sortOrder: number) =>
      indicator({ ...runs, indicatorKey, role, sortOrder })
    // "c" has the highest sort order and still leads, because the role is compared before the
    // order. "b" goes to the context list, whatever its order.
    const indicators = [
      named('a', 'supporting', 0),
      named('b', 'context', 0),
      named('c', 'primary', 5),
      named('d', 'primary', 0),
    ]
    const { summaryEvidence, contextEvidence } = present({ indicators, evaluations })
    const keys = (entries: typeof summaryEvidence) => entries.map(({ definition }) => definition.indicatorKey)
    expect([keys(summaryEvidence), keys(contextEvidence)]).toEqual([['c', 'a'], ['b']])
  })

  it('that counts shows its count and no rule', () => {
    // The period runs from the start to periodEndOn, 8 March, and not to endOn, 4 March. The
    // pattern allows for any single space around the dash, as the date formatter may use special
    // ones. toEqual ignores properties that are undefined, so a rule that is present but undefined
    // would pass as absent.
    expect(evidenceOf(runs, {}).measurement).toEqual({
      id: 'runs',
      label: 'Runs',
      value: text('goals.evidence.count', { value: '2', target: '3' }),
      evaluation: 'in_progress',
      period: expect.stringMatching(/^2\s?–\s?8 Mar 2026$/u),
      progress: 2 / 3,
    })
    // With a target of zero there is nothing to divide by, and the rule and the evaluation are
    // told in words.
    expect(evidenceOf(runs, { denominator: 0 }).measurement).toMatchObject({
      value: text('goals.evidence.count', { value: '2', target: '0' }),
      target: text('goals.rule.recurrence', { target: '3', period: 'week' }),
      evaluationLabel: text('goals.evaluation.in_progress'),
    })
    // Known remaining days choose another message, which adds them to the count.
    expect(evidenceOf(runs, { daysRemaining: 4 }).valueDescription).toBe(
      text('goals.evidence.countDays', { value: '2', target: '3', days: 4 }),
    )
    // Progress stays between 0 and 1: five of three runs would be 1.67 and gives 1, and minus one
    // gives 0.
    expect([5, -1].map((numerator) => evidenceOf(runs, { numerator }).progress)).toEqual([1, 0])
  })

  it('that measures says what is missing, in a unit that people write', () => {
    // Clears the count that the builder sets by default, so that only a measured value can speak.
    const measured = { kind: 'metric_window', numerator: null, denominator: null, unitCode: 'ug_l' } as const
    // The mean of 7 is below the minimum of 10, so 3 remain. As both bounds are given, the value
    // is shown as the range 6 to 8, while the rest is still reckoned from the 7.
    const short = evidenceOf(weight, { ...measured, value: 7, lower: 6, upper: 8 })
    expect([short.valueDescription, short.ruleDescription]).toEqual([
      '6 to 8 µg/L',
      text('goals.rule.minimum', { value: '10 µg/L' }),
    ])
    expect(short.remainingDescription).toBe(text('goals.evidence.remaining', { value: '3 µg/L' }))
    // The 2 and the 3 are periodsWithData and expectedPeriods from the default window.
    expect(short.coverageDescription).toBe(text('goals.evidence.daysWithValues', { days: 2, expected: 3 }))
    // A value equal to the minimum meets it, so nothing remains to be told.
    expect(evidenceOf(weight, { ...measured, value: 10 }).remainingDescription).toBeUndefined()
    expect(evidenceOf(weight, measured).valueDescription).toBe(text('goals.evidence.noEvidence'))
  })

  it('shows no period that ends before it starts', () => {
    // Without periodEndOn, the end still in the window is endOn, 4 March, which lies before the
    // new start of 9 March.
    const window = { ...evaluation().window, startOn: '2026-03-09', periodEndOn: null }
    const entry = evidenceOf(runs, { window })
    expect(entry.measurement.period).toBeUndefined()
    // The summary leaves the period out along with its separator.
    expect(entry.currentSummary).toBe(`Runs · ${entry.valueDescription}`)
  })
})

// The fixture's label is three blanks, so the text for a conversation takes its place.
it('falls back to the kind of source when its label is blank', () => {
  expect(present().definitionProvenance.sourceLabel).toBe(text('provenance.conversation'))
})

it('labels only what is an assessment', () => {
  expect(tryAssessmentLabel('not_reviewed', text)).toBe(text('goals.assessment.not_reviewed'))
  // A number is no assessment. "constructor" is a name that plain objects inherit, so a lookup
  // that did not check for own keys would find something under it.
  expect([tryAssessmentLabel(3, text), tryAssessmentLabel('constructor', text)]).toEqual([undefined, undefined])
})

it('links from a goal’s card to its sources, and to the plan item that a record has fulfilled', () => {
  // The value fields are null, so the record has only its title and its match with plan item 31 to
  // show.
  const contribution = {
    ...provenance,
    recordId: 7,
    createdAt: provenance.occurredAt,
    title: 'Morning run',
    value: null,
    lower: null,
    upper: null,
    unitCode: null,
    notes: null,
    planMatches: [
      { planId: 3, planTitle: 'Spring', planItemId: 31, planItemTitle: 'Easy run', relationship: 'fulfills' },
    ],
  }
  // The key "runs" ties the indicator, its evaluation and its contributions together; with another
  // key in the evidence, the record and its plan link would not reach the card.
  const goal = present({
    indicators: [runs],
    evaluations: [evaluation()],
    indicatorEvidence: [{ indicatorKey: 'runs', contributions: [contribution], relatedPlan: null }],
    sources: [{ sourceMaterialId: 12, title: 'Handout', authoredOn: null, role: 'supporting_evidence' }],
  })
  const card = mountWithApp(GoalCard, { props: { goal, expanded: true, text, anchorId: 'goal' } })
  // Finds a link by a part of its text, and gives undefined if there is none, so a missing link
  // fails the comparison.
  const addressOf = (label: string) =>
    card
      .findAll('a')
      .find((link) => link.text().includes(label))
      ?.attributes('href')
  expect(addressOf('Handout')).toBe('/sources/12')
  // Both the plan and the item are in the address, so the link leads to the item and not just to
  // its plan.
  expect(addressOf('Easy run')).toBe('/plans?plan=3&item=31')
})
