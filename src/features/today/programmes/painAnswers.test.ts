// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { text } from '@/core/locale/textAccess'
import SessionReview from '@/features/climbing/guided/views/SessionReview.vue'
import EnduranceTrainingReview from '@/features/endurance/progress/EnduranceTrainingReview.vue'
import { trainingPlanFromProgramme } from '@/foundation/planning/trainingPlanTemplate'
import { inBerlin } from '@tests/support/healthMetrics'
import { mountWithApp } from '@tests/support/mountWithApp'
import TrainingProgrammeReview from './TrainingProgrammeReview.vue'

it.each([
  ['discomfort', true],
  ['demanding', false],
])(
  'after the answer "%s" speaks of chest pain, which needs a doctor even if it has passed: %s',
  (modelValue, speaks) => {
    // Each label repeats its value, so the words about chest pain cannot come from the options
    // themselves. The pattern needs both phrases in this order.
    const options = ['comfortable', 'demanding', 'discomfort'].map((value) => ({ value, label: value }))
    const props = { text, modelValue, options, summary: { recorded: 1, total: 2 } }
    const review = mountWithApp(TrainingProgrammeReview, { props })
    expect(/chest pain.*even if it has passed/.test(review.text())).toBe(speaks)
  },
)

it('speaks of it in the review of a week too', async () => {
  // There are no weeks and no plan, so the warning has to depend on the answer alone. The cast
  // lets this partial data pass the type check.
  const data = { sport: 'running', throughOn: '2026-03-01', progress: { weeks: [], plan: null } }
  const review = mountWithApp(EnduranceTrainingReview, {
    props: { data: data as never, formatting: inBerlin },
    global: { stubs: { PlanWithAssistant: true } },
  })
  // The answers are looked for only after this click has opened the review. Either kind of toggle
  // will do, a summary or a button that tells whether it is expanded.
  await review.get('summary, button[aria-expanded]').trigger('click')
  const answer = review.findAll('button, input').find((one) => one.text() === 'Pain or discomfort')
  // If the answer is not found, nothing is clicked, and the check for the warning fails.
  await answer?.trigger('click')
  expect(review.text()).toMatch(/chest pain.*even if it has passed/)
})

it.each([
  ['yes', true],
  ['no', false],
] as const)('answers finger discomfort after a hangboard session: %s', (discomfort, answers) => {
  // No hangs are recorded and both rest times are zero, so the two cases differ in the feedback
  // alone.
  const hangboard = { hangs: [], restSeconds: 0, setRestSeconds: 0, feedback: { discomfort } }
  const startedAt = '2026-03-02T08:00:00Z'
  const draft = {
    sessionId: '',
    exerciseCode: 'hangboard_repeaters',
    startedAt,
    durationSeconds: 60,
    notes: '',
  } as const
  const review = mountWithApp(SessionReview, { props: { hangboard, draft, empty: false, busy: false, locked: false } })
  expect(review.text().includes('Let the discomfort settle before you hang again')).toBe(answers)
})

it('tells in the notes of heavy triples how many sets each week has, and to take less weight for fives', () => {
  // Weeks are listed from the first, so skipping two gives week 3, the one that the notes below
  // speak of.
  const [, , third] = trainingPlanFromProgramme('advanced_strength', text).weeks
  for (const { notes, exercises } of third?.sessions ?? []) {
    // The first exercise has to prescribe as many sets as the note promises: five entries for
    // 'five of five'.
    expect(exercises[0]?.prescription.entries).toHaveLength(5)
    expect(notes).toMatch(/five of five in week 3.*In week 3 take about a tenth less weight/)
  }
})
