/*
 * Checks the climbing predicates and the narrowing of a session to one domain on plain values,
 * without building a history. Much of it turns on missing options, which mean different things for
 * the context of a climb and for its outcome.
 */
import { expect, it } from 'vitest'
import { defaultClimbingFilter, matchesAscentOutcome, matchesClimbingContext } from './climbingFilter'
import { domainExercises } from './domainExercises'

it('matches where and how a climb took place; a missing answer is unspecified', () => {
  const filter = { ...defaultClimbingFilter, setting: 'unspecified' } as const
  expect(matchesClimbingContext(defaultClimbingFilter, null, undefined)).toBe(true)
  expect(matchesClimbingContext(filter, null, 'lead')).toBe(true)
  expect(matchesClimbingContext(filter, 'indoor', 'lead')).toBe(false)
  // A named type is not met by a missing one: null is read as 'unspecified', which is not 'lead'.
  expect(matchesClimbingContext({ setting: 'indoor', type: 'lead' }, 'indoor', null)).toBe(false)
})

it('matches the outcome of an ascent', () => {
  const sent = new Set(['onsight', 'flash', 'redpoint'])
  const outcomes = ['flash', 'redpoint', 'attempted', null]
  const matching = (choice: 'sent' | 'flash' | 'all' | 'attempted') =>
    outcomes.filter((outcome) => matchesAscentOutcome(choice, outcome, sent))
  expect(matching('sent')).toEqual(['flash', 'redpoint'])
  expect(matching('flash')).toEqual(['flash'])
  expect(matching('attempted')).toEqual(['attempted'])
  // Only 'all' keeps the ascent whose outcome is null.
  expect(matching('all')).toEqual(outcomes)
})

it('gives a session without exercises to movement', () => {
  const narrowed = (exercises: ('movement' | 'mindfulness')[], domain: 'movement' | 'mindfulness') =>
    domainExercises(exercises, domain, (exercise) => exercise)
  expect(narrowed(['movement', 'mindfulness'], 'mindfulness')).toEqual({ exercises: ['mindfulness'] })
  expect(narrowed([], 'movement')).toEqual({ exercises: [] })
  // An empty session belongs to movement alone, so asking for mindfulness gives null and not an
  // empty list.
  expect([narrowed(['movement'], 'mindfulness'), narrowed([], 'mindfulness')]).toEqual([null, null])
})
