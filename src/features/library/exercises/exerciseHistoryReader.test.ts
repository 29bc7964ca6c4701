/*
 * Covers the two steps between a history search and what a page shows: the translation into a
 * server query, and the cut of the answered sessions to one domain. The stubbed `load` notes each
 * query and answers with the same mixed session, so both steps can be compared exactly.
 */
import { expect, it } from 'vitest'
import type { TrainingHistoryPage } from '@/contract/reads/historyPage'
import type { TrainingHistoryQuery } from '@/contract/reads/historyQuery'
import { type MovementSession, MovementSessionSchema } from '@/contract/reads/movement'
import { exerciseHistoryReader } from './exerciseHistoryReader'
import { narrowSessions } from './narrowSessions'

/**
 * All share one code, so only the domain can decide which of them is kept.
 */
const exercise = (id: string, domain: string) => ({
  id,
  exerciseCode: 'any',
  label: 'Any',
  description: null,
  durationMinutes: null,
  perceivedExertion: null,
  videoUrl: null,
  videoTitle: null,
  domain,
  variantCode: null,
})
const session = (id: string, ...exercises: object[]): MovementSession =>
  MovementSessionSchema.parse({
    id,
    title: 'Morning',
    description: 'Outside',
    occurredAt: '2026-03-02T08:00:00Z',
    categoryLabel: 'Strength',
    elapsedMinutes: 50,
    durationMinutes: 45,
    activeEnergy: { value: 200, lower: null, upper: null, unit: 'kcal' },
    exercises,
    planItemId: null,
    source: null,
  })
const mixed = session('mixed', exercise('squat', 'movement'), exercise('scan', 'mindfulness'))
/**
 * One session spans two domains, one lies wholly in movement and one lists no exercise.
 */
const sessions = [mixed, session('run', exercise('run', 'movement')), session('bare')]

it('shows each domain its own part of a session, without what was measured over the whole', () => {
  const movement = narrowSessions(sessions, 'movement')
  // The mixed session loses its 45 minutes, since they also cover the scan. The one without
  // exercises stays in movement as it is.
  expect(movement.map(({ id, durationMinutes }) => [id, durationMinutes])).toEqual([
    ['mixed', null],
    ['run', 45],
    ['bare', 45],
  ])
  // The count still includes the scan that was cut away: 2, though one exercise is left.
  expect(movement[0]).toMatchObject({ originalExerciseCount: 2, activeEnergy: null, metrics: [] })
  expect(movement[0]).not.toHaveProperty('elapsedMinutes')
  const mindfulness = narrowSessions(sessions, 'mindfulness')
  expect(mindfulness.map(({ id, exercises }) => [id, exercises.map((each) => each.id)])).toEqual([['mixed', ['scan']]])
  // A count that is already there is kept, and not replaced by the 2 exercises in the list.
  expect(narrowSessions([{ ...mixed, originalExerciseCount: 5 }], 'movement')[0]?.originalExerciseCount).toBe(5)
})

it('finds a record wherever it is, and searches everything else in its own domain', async () => {
  const asked: TrainingHistoryQuery[] = []
  const load = async (query: TrainingHistoryQuery): Promise<TrainingHistoryPage> => {
    asked.push(query)
    return { items: [mixed], next: null, total: 1 }
  }
  const readAll = exerciseHistoryReader(load, { domain: 'movement' })
  const readOne = exerciseHistoryReader(load, { domain: 'movement', exercise: 'squat' })
  await readAll({ q: 'hill', activity: 'running' })
  await readOne({ activity: 'running', before: 'x' })
  await readOne({ instance: 7 })
  const page = await readAll({ record: 3, q: 'hill' })
  // In order: the activity becomes the exercise; the reader's own exercise beats the activity; an
  // instance drops the domain; a record drops the search text too.
  expect(asked).toEqual([
    { q: 'hill', domain: 'movement', exercise: 'running' },
    { before: 'x', domain: 'movement', exercise: 'squat' },
    { instance: 7, exercise: 'squat' },
    { record: 3 },
  ])
  // The answer to a record is cut to the domain as well, so the scan is gone.
  expect(page.items[0]?.exercises.map(({ id }) => id)).toEqual(['squat'])
})
