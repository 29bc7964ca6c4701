/*
 * Checks how FieldObservations orders and places recorded values, and how the summaries built on
 * it find the highest grade, count sends and reduce numbers. The tests in the describe block share
 * one set of three sessions, which is deliberately out of time order and has one time that cannot
 * be read.
 */
import { describe, expect, it } from 'vitest'
import { ExerciseFieldSchema } from '@/contract/exercises/exerciseDefinition'
import type { ExerciseOccurrence } from '../history/exerciseHistory'
import { FieldObservations } from './fieldObservations'
import {
  aggregateNumbers,
  entryCompletionCounts,
  highestScaledValue,
  numericOccurrenceValue,
} from './observationSummaries'

/**
 * The given rest is spread last, so it overrides the values above it, as outcome does with
 * valueKind and options.
 */
const field = (code: string, rest: object) =>
  ExerciseFieldSchema.parse({
    code,
    label: code,
    description: '',
    scope: 'entry',
    valueKind: 'integer',
    unitSymbol: null,
    required: false,
    options: [],
    scaleFamilyCode: null,
    ...rest,
  })
const attempts = field('attempts', { aggregation: 'sum' })
const outcome = field('ascent_outcome', {
  valueKind: 'categorical',
  options: [
    { code: 'flash', label: 'Flash', completes: true },
    { code: 'attempted', label: 'Attempted' },
  ],
})

const climb = (grade: number | null, tries: number, option: string) => ({
  values: [
    { code: 'route_grade', value: grade, option: null },
    { code: 'attempts', value: tries, option: null },
    { code: 'ascent_outcome', value: null, option },
  ],
})
const session = (sessionId: number, occurredAt: string, ...entries: ExerciseOccurrence['entries']) => ({
  instanceId: sessionId,
  sessionId,
  occurredAt,
  durationMinutes: null,
  values: [{ code: 'average_heart_rate', value: 130.5, option: null }],
  entries,
})
/**
 * Index 2 is the oldest and index 0 the latest. Index 1 has no readable time and must drop out, or
 * its grade 9 would be the highest.
 */
const occurrences = [
  session(3, '2024-03-11T07:00:00+09:00', climb(6, 1, 'flash')),
  session(9, 'unknown', climb(9, 9, 'flash')),
  session(1, '2024-03-10T20:00:00Z', climb(5, 3, 'flash'), climb(6, 2, 'attempted'), climb(null, 1, 'attempted')),
]
/**
 * The time zone decides the day: 07:00+09:00 on the 11th is 22:00 UTC and 23:00 in Zurich on the
 * 10th, so both readable sessions share a day key.
 */
const observations = new FieldObservations([attempts, outcome], occurrences, 'Europe/Zurich')

describe('the observations of a history', () => {
  it('come in the order of their instants, with their day and place', () => {
    const placed = observations
      .of('route_grade')
      .map(({ value, dayKey, occurrenceIndex }) => [value.value, dayKey, occurrenceIndex])
    expect(placed).toEqual([
      [5, '2024-03-10', 2],
      [6, '2024-03-10', 2],
      [null, '2024-03-10', 2],
      [6, '2024-03-10', 0],
    ])
    // The climb without a grade is still an observation, but not a number, so three of four
    // remain.
    expect(observations.numbersOf('route_grade')).toHaveLength(3)
    // Values of the session itself come before those of its entries.
    expect(observations.observations[0]).toMatchObject({ value: { code: 'average_heart_rate' }, occurrenceIndex: 2 })
  })

  it('give the latest of the highest grades', () => {
    const scale = {
      scaleCode: 'french',
      label: 'French',
      values: [
        { value: 5, label: '6a' },
        { value: 6, label: '6b' },
      ],
    }
    // Grade 6 occurs in both readable sessions, and the later instant wins the tie.
    expect(highestScaledValue(scale, observations.numbersOf('route_grade'))).toEqual({
      value: 6,
      label: '6b',
      occurredAt: '2024-03-11T07:00:00+09:00',
      sessionId: 3,
      occurrenceIndex: 0,
    })
    const [heartRate] = observations.numbersOf('average_heart_rate')
    expect(heartRate && numericOccurrenceValue(heartRate)).toMatchObject({ value: 130.5, label: '130.5', sessionId: 1 })
  })

  it('count sends per attempts where an outcome is recorded', () => {
    // Two climbs are flashed, and the attempts add up to 3 + 2 + 1 + 1 = 7. The undated session
    // adds none of its 9.
    expect(entryCompletionCounts(observations)).toEqual({ completed: 2, total: 7, field: attempts })
    // Without an outcome field, or without observations, the answer is null rather than a count of
    // 0.
    expect(entryCompletionCounts(new FieldObservations([attempts], occurrences, 'UTC'))).toBeNull()
    expect(entryCompletionCounts(new FieldObservations([attempts, outcome], [], 'UTC'))).toBeNull()
  })
})

it('reduces numbers as their field asks', () => {
  const reduced = (['sum', 'average', 'maximum', 'minimum'] as const).map((how) => aggregateNumbers(how, [4, -1, 3]))
  expect(reduced).toEqual([6, 2, 4, -1])
  expect(aggregateNumbers('sum', [])).toBe(0)
})
