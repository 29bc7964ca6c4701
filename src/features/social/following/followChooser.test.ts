/*
 * Checks the follow choice against a port that answers each search with one exercise. The tests go
 * from the starting ticks through edits and searches to the command that is sent, and look at the
 * codes that survive each step.
 */
import { personOf } from '@tests/support/socialAnswers'
import { expect, it, vi } from 'vitest'
import { emptyShareScope } from '@/contract/social/shareScope'
import type { SocialPerson } from '@/contract/social/socialReads'
import type { SocialPort } from '../host/socialHost'
import { FollowChooser } from './followChooser'

const moving = (categoryCodes: string[], exerciseCodes: string[] = []) => ({
  ...emptyShareScope(),
  movement: { history: true, targets: false, categoryCodes, exerciseCodes },
})
/**
 * Offered for history but not for targets, so it shows up under one component.
 */
const option = (code: string) => ({
  code,
  label: code,
  categoryCode: 'strength',
  domain: 'movement' as const,
  history: true,
  targets: false,
})

async function opened(rest: Partial<SocialPerson> = {}, ...invitation: [ref?: string, token?: string]) {
  const person = personOf('lena', { availableHistoryScope: moving(['running', 'cycling'], ['squat']), ...rest })
  const read = vi.fn<SocialPort['read']>(async (request) => ({
    kind: 'follow_options',
    person,
    categories: ['running', 'cycling'].map(option),
    exercises: [option(('query' in request && request.query) || 'squat')],
    nextCursor: null,
  }))
  const chooser = new FollowChooser({ read })
  await chooser.open(person, ...invitation)
  return chooser
}

it('starts with all that is shared, and counts only a real difference as a change', async () => {
  const chooser = await opened()
  // The same two codes in another order are no change.
  chooser.edit('movement', 'history', { categoryCodes: ['cycling', 'running'] })
  expect(chooser.changed).toBe(false)
  chooser.edit('movement', 'history', { categoryCodes: [], exerciseCodes: [] })
  // The part is still switched on but has no codes left, so it counts both as changed and as
  // lacking selectors.
  expect([chooser.changed, chooser.lacksSelectors]).toEqual([true, true])
})

it('sends no codes of what is switched off', async () => {
  const chooser = await opened({ connectionRef: 'c', selectionRevision: 4 }, 'invitation', 'token')
  // This turns the flag off and leaves the codes; the empty scopes below come from serializing.
  chooser.removeComponent('movement', 'history')
  expect(chooser.command()).toEqual({
    op: 'invitation',
    action: 'claim',
    invitationRef: 'invitation',
    token: 'token',
    expectedConnectionRef: 'c',
    expectedSelectionRevision: 4,
    selection: { historyScope: emptyShareScope(), targetScope: emptyShareScope() },
  })
})

it('keeps the ticks through a search, and drops on request those that are no longer offered', async () => {
  // The saved choice holds "swimming", which is not offered, and "squat", which the opening search
  // makes known.
  const chooser = await opened({
    followSelection: { historyScope: moving(['swimming'], ['squat']), targetScope: emptyShareScope() },
  })
  // The answer brings "lunge" alone, so "squat" stays named through the earlier one.
  await chooser.load('lunge')
  expect(chooser.selectors('movement', 'history')).toMatchObject({
    exercises: [{ code: 'lunge' }],
    chosenExercises: [{ code: 'squat' }],
    unknownCount: 1,
  })
  chooser.dropUnknown('movement', 'history')
  // One known exercise is left, so history stays switched on.
  expect(chooser.serialize().historyScope).toEqual(moving([], ['squat']))
})
