/*
 * Checks the cards that the movement page offers, the migration of an old layout, and the store's
 * handling of answers that come late. The reads are built by one helper, so that the cases differ
 * in the presented views and the chosen exercises alone.
 */
import { expect, it } from 'vitest'
import type { EnduranceActivityDetail } from '@/contract/endurance/activities'
import type { MovementProgress } from '@/contract/reads/movementProgress'
import type { MovementVisualization } from '@/contract/records/movementVisualization'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { MovementInsightsStore } from './movementInsightsStore'
import { movementLayoutMigration, movementOverviewCards } from './movementOverviewCards'

import '@tests/support/mountWithApp'

/**
 * The squat is the one piece of data here, so exercise progress is the one card that can be
 * filled. The cast lets `records` stay out, which makes the cards fall back to `noRecords`.
 */
function readWith(visualizations: MovementVisualization[], exerciseCodes: string[] | null = null) {
  return {
    commitments: [],
    activity: { sessions: [], weeks: [] },
    sports: { cohorts: [], projects: [], exerciseChoices: [{ exerciseCode: 'back_squat', label: 'Squat' }] },
    running: { activities: [], weeks: [], races: [] },
    preferences: { visualizations: null, exerciseCodes },
    presentation: { visualizations },
  } as unknown as MovementProgress
}

// In the second row strength and hangboard become one card. In the third the person chose `plank`,
// which has no data, so that card isn't shown by default.
it.each<[MovementProgress, string[]]>([
  [readWith([]), []],
  [readWith(['targets', 'strength', 'hangboard']), ['targets', 'exercise_progress']],
  [readWith(['strength'], ['plank']), []],
])('shows the fixed cards, then those of presentation %#', (read, presented) => {
  const cards = movementOverviewCards(read, englishFormatting, { planned: false, exercises: false })
  const fixed = [
    'last_session',
    'planned',
    'activity',
    'endurance_status',
    'strength_status',
    'climbing_status',
    'hangboard_status',
    'records',
  ]
  expect(cards.filter(({ defaultVisible }) => defaultVisible).map(({ code }) => code)).toEqual([...fixed, ...presented])
  // This holds for the `plank` row too: whether a card is empty is decided without the chosen
  // exercises, which affect its default visibility alone.
  expect(cards.filter(({ empty }) => !empty).map(({ code }) => code)).toEqual(['exercise_progress'])
})

// First row: both former cards were hidden, so the merged one is hidden. Second row: hangboard was
// still visible, so the merged card stays visible and `strength` leaves the list.
it.each([
  [
    ['strength', 'records', 'hangboard'],
    ['exercise_progress', 'records'],
  ],
  [['strength'], []],
])('turns the hidden cards %j of an old layout into %j', (before, hidden) => {
  const layout = movementLayoutMigration(readWith(['strength', 'hangboard'])).apply({
    order: ['hangboard', 'records', 'strength'],
    hidden: before,
  })
  expect(layout).toEqual({ order: ['exercise_progress', 'records'], hidden, added: [] })
})

it('shows only the workout that was opened last, and none after closing', async () => {
  const answers = new Map<number, (workout: EnduranceActivityDetail) => void>()
  const store = new MovementInsightsStore({
    load: async () => readWith([]),
    workout: (id) => new Promise((answer) => answers.set(id, answer)),
  })
  const answer = (instanceId: number) => answers.get(instanceId)?.({ instanceId } as EnduranceActivityDetail)

  const opened = [store.openWorkout(1), store.openWorkout(2)]
  // The answers come in reverse order; the one for the first workout must not replace the second.
  answer(2)
  answer(1)
  await Promise.all(opened)
  expect(store.workout).toEqual({ instanceId: 2 })

  const late = store.openWorkout(3)
  // Closing while the answer is pending must both end the loading state and drop the answer.
  store.closeWorkout()
  answer(3)
  await late
  expect([store.workout, store.workoutLoading]).toEqual([null, false])
})
