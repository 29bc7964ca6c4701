/*
 * Checks which practices are offered to start, and which planned ones are still open, with the
 * order of both.
 */
import { expect, it } from 'vitest'
import type { CompanionPlan } from '@/contract/sync/plan'
import type { PlanItem } from '@/contract/sync/planItem'
import { pendingMindfulnessPlanItems, practiceChoices } from './practices'

it('offers all fourteen guided practices once, the recent one first', () => {
  // The first two are recent but no guided practices, so they drop out. The label 'Z' would sort
  // late, which shows that recent use counts before the name.
  const recent = ['yoga_flow', 'hangboard_repeaters', 'box_breathing'].map((exerciseCode) => ({
    exerciseCode,
    label: 'Z',
  }))
  const codes = practiceChoices(recent, (key) => key).map(({ exerciseCode }) => exerciseCode)
  expect([codes[0], codes.length, new Set(codes).size]).toEqual(['box_breathing', 14, 14])
})

it('lists the open items of the mindfulness plans that hold, by instant', () => {
  const plans = [
    { id: 'calm', type: 'mindfulness', freshness: 'current' },
    { id: 'old', type: 'mindfulness', freshness: 'superseded' },
    { id: 'gym', type: 'training', freshness: 'current' },
  ] as CompanionPlan[]
  const item = (id: string, planId: string, scheduledAt = '2026-03-01T08:00:00Z', status = 'pending') =>
    ({ id, planId, scheduledAt, status }) as PlanItem
  // Item 2 is at 01:00 UTC, before item 1 at 08:00, although its text sorts after it. The others
  // fail by plan or by status.
  const items = [
    item('1', 'calm'),
    item('2', 'calm', '2026-03-01T10:00:00+09:00'),
    item('3', 'old'),
    item('4', 'gym'),
    item('5', 'calm', undefined, 'completed'),
  ]
  expect(pendingMindfulnessPlanItems(plans, items).map((practice) => practice.item.id)).toEqual(['2', '1'])
})
