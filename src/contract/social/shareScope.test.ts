/*
 * Checks the size limits on share scopes and the separation of history and target selections by
 * comparing complete issue lists. The tests start from an empty scope and switch on only what a
 * case needs, so an unexpected extra issue fails them too.
 */
import { expect, it } from 'vitest'
import { parseIssues } from '@/contract/records/parseIssues'
import { FollowSelectionSchema, LimitedShareScopeSchema, emptyShareScope } from './shareScope'
import type { ShareScope } from './shareScope'

/**
 * Pads the index with x on the left, so the codes stay distinct and their total length is count
 * times length: codes(2) gives xxx0 and xxx1.
 */
const codes = (count: number, length = 4) =>
  Array.from({ length: count }, (_, index) => String(index).padStart(length, 'x'))

const scopeWith = (movement: Partial<ShareScope['movement']>): ShareScope => {
  const scope = emptyShareScope()
  return { ...scope, movement: { ...scope.movement, ...movement } }
}

it('limits how many codes a proposed scope may name, and their length together', () => {
  const limits = (movement: Partial<ShareScope['movement']>) =>
    parseIssues(LimitedShareScopeSchema, scopeWith(movement))
  expect(limits({ categoryCodes: codes(16), exerciseCodes: codes(64) })).toEqual([])
  expect(limits({ categoryCodes: codes(17) })).toEqual([
    'movement.categoryCodes: Select at most 16 categoryCodes; whole groups include their current and future exercises.',
  ])
  // Sixty codes stay within the limit of 64, but 60 times 70 is 4200 characters, so only the total
  // is reported.
  expect(limits({ exerciseCodes: codes(60, 70) })).toEqual([
    'Selected category/exercise codes exceed 4000 characters. Select whole groups or fewer exact exercises.',
  ])
})

it('keeps followed history apart from followed targets', () => {
  const follow = (historyScope: ShareScope, targetScope: ShareScope) =>
    parseIssues(FollowSelectionSchema, { historyScope, targetScope })
  const history = scopeWith({ history: true, exerciseCodes: ['bench_press'] })
  const targets = scopeWith({ targets: true })
  expect(follow(history, targets)).toEqual([])
  // Swapping the two breaks the rule on both sides, yet movement is reported once because one
  // condition covers both.
  expect(follow(targets, history)).toEqual(['movement: History and target follow selections must remain separate.'])
  expect(follow({ ...history, nutrition: { history: true, targets: true } }, targets)).toEqual([
    'nutrition: History and target follow selections must remain separate.',
  ])
  expect(follow(history, scopeWith({ categoryCodes: ['running'] }))).toEqual([
    'targetScope.movement: An inactive follow component must not contain selectors.',
  ])
})
