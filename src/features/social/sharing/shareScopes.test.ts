/*
 * Checks the scope helpers and the tick box states against one inherited scope, which shares the
 * history of the running group. The cases follow one rule from several sides: inherited codes
 * count only while the inherited components include all that the private scope asks for.
 */
import { expect, test } from 'vitest'
import {
  emptyShareScope,
  sameShareScope,
  type ShareScope,
  type ShareScopeComponent,
} from '@/contract/social/shareScope'
import { scopeChoice, withScopeChoice } from './scopeChoices'
import { editShareScopeDomain, fullShareScope, mergeShareScopes, shareScopeDifference } from './shareScopes'

const empty = emptyShareScope()
const movement = (part: Partial<ShareScopeComponent>): ShareScope => ({
  ...empty,
  movement: { ...empty.movement, ...part },
})
const inherited = movement({ history: true, categoryCodes: ['running'] })
/**
 * One exercise inside the inherited group and one outside it.
 */
const known = [
  { code: 'easy_run', label: 'Easy run', categoryCode: 'running', domain: 'movement' },
  { code: 'back_squat', label: 'Back squat', categoryCode: 'strength', domain: 'movement' },
] as const

// Each row gives what is ticked and what must remain. In the first, running is already public with
// its history, so the code goes, and the history flag with it as no code is left. In the last,
// targets are not public, so running stays as a code of its own.
test.each<[string, Partial<ShareScopeComponent>, Partial<ShareScopeComponent>]>([
  ['a public group', { history: true, categoryCodes: ['running'] }, {}],
  ['an exercise of a public group', { history: true, exerciseCodes: ['easy_run'] }, {}],
  [
    'a further group',
    { history: true, categoryCodes: ['running', 'cycling'] },
    { history: true, categoryCodes: ['cycling'] },
  ],
  [
    'the targets of a public group',
    { targets: true, categoryCodes: ['running'] },
    { targets: true, categoryCodes: ['running'] },
  ],
])('a private scope keeps only what it adds: %s', (_name, ticked, kept) => {
  const edited = editShareScopeDomain(empty, 'movement', (part) => Object.assign(part, ticked), inherited, known)
  expect(edited).toEqual(movement(kept))
  // The edit assigns into a copy, so the scope passed in must still be empty.
  expect(empty).toEqual(emptyShareScope())
})

test('everything adds nothing to everything, and neither order nor repeats make a difference', () => {
  const full = fullShareScope({ categories: [{ code: 'running', label: 'Running', domain: 'movement' }] })
  expect(full.movement.categoryCodes).toEqual(['running'])
  expect(shareScopeDifference(full, full)).toEqual(empty)
  const groups = (...categoryCodes: string[]) => movement({ categoryCodes })
  // The repeated 'a' and the swapped order must not count as a difference.
  expect(sameShareScope(groups('a', 'b'), groups('b', 'a', 'a'))).toBe(true)
  expect(sameShareScope(groups('a'), groups('a', 'b'))).toBe(false)
})

test('a public group is locked only while it is public in all that is ticked', () => {
  const running = (scope: ShareScope) =>
    scopeChoice({ scope, inherited, known }, 'movement', 'categoryCodes', 'running')
  // An empty scope asks for no component, so the inherited one covers it and running shows as
  // ticked.
  expect(running(empty)).toMatchObject({ ticked: true, locked: true, publicly: 'wholly' })
  // Targets are not inherited, so coverage ends: running loses its tick and its lock, and only its
  // history is still public.
  expect(running(movement({ targets: true }))).toMatchObject({ ticked: false, locked: false, publicly: ['history'] })
  // The flags are joined, but running is left out, since its targets are not public.
  expect(mergeShareScopes(movement({ targets: true }), inherited)).toEqual(movement({ history: true, targets: true }))
})

test('the first group brings the inherited components with it, and includes its exercises', () => {
  const scope = withScopeChoice({ scope: empty, inherited, known }, 'movement', 'categoryCodes', 'strength', true)
  expect(scope).toEqual(movement({ history: true, categoryCodes: ['strength'] }))
  const squat = scopeChoice({ scope, inherited, known }, 'movement', 'exerciseCodes', 'back_squat')
  // The lock comes from the strength group in the scope itself; nothing public includes the squat,
  // so `publicly` is undefined.
  expect(squat).toEqual({ ticked: true, locked: true, inGroup: true, publicly: undefined })
})
