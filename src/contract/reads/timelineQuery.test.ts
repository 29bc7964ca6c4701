/*
 * Checks how a timeline query is written as parameters and where its lists are capped.
 */
import { expect, it } from 'vitest'
import { TimelineQuerySchema, timelineQueryParams } from './timelineQuery'

it('writes lists with commas and leaves empty filters out', () => {
  expect(timelineQueryParams({ q: '', actions: [], types: ['meal', 'training'] })).toEqual({ types: 'meal,training' })
})

it('filters by highlights as by a category, and names each action at most once over', () => {
  // Twelve copies are one too many and eleven fit, so this pins the number of known actions at
  // eleven. Repeats count towards the cap.
  const actions = Array.from({ length: 12 }, () => 'create')
  expect(TimelineQuerySchema.safeParse({ category: 'highlights', actions: actions.slice(1) }).success).toBe(true)
  expect(TimelineQuerySchema.safeParse({ actions }).success).toBe(false)
})
