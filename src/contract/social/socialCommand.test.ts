/*
 * Checks what social commands accept and refuse: how a comment body is cleaned and counted, which
 * fields belong to which invitation action, and where targets and revisions draw the line. Most
 * cases go through a helper that adds the idempotency key, so the objects name only what the case
 * is about. The profile test removes the key from the schema instead.
 */
import { describe, expect, it } from 'vitest'
import { parseIssues } from '@/contract/records/parseIssues'
import { emptyShareScope } from './shareScope'
import { CommentBodySchema, SocialCommandSchema, SocialProfileCommandSchema } from './socialCommand'

/**
 * Nine characters, because a key needs at least 8; a shorter one would add an issue of its own to
 * the lists below.
 */
const idempotencyKey = 'command-1'
const issues = (command: object) => parseIssues(SocialCommandSchema, { idempotencyKey, ...command })

describe('a comment', () => {
  it('stays one readable line', () => {
    // The carriage return and line feed form one run and become one space, the tab becomes
    // another, and the bell character disappears without leaving a space.
    expect(CommentBodySchema.parse(' Great run,\r\nwell\tpaced\u0007! ')).toBe('Great run, well paced!')
  })

  it('holds 1 to 500 characters as people count them', () => {
    // This emoji takes two UTF-16 units, so the string has a length of 1000 and passes only
    // because code points are counted.
    expect(CommentBodySchema.safeParse('🎉'.repeat(500)).success).toBe(true)
    // The first body is empty once cleaned, so it gets the same message as the one that is too
    // long.
    for (const body of [' \n\t ', '🎉'.repeat(501)]) {
      expect(parseIssues(CommentBodySchema, body)).toEqual(['Comments must contain 1–500 characters.'])
    }
  })
})

describe('an invitation command', () => {
  const invite = (fields: object) => issues({ op: 'invitation', ...fields })
  const scope = emptyShareScope()
  const selection = { historyScope: scope, targetScope: scope }

  it.each([
    { action: 'create', scope, recipientHandle: 'runner' },
    { action: 'accept', invitationRef: 'i1', selection, expectedSelectionRevision: 0 },
    { action: 'claim', invitationRef: 'i1', token: 't', selection },
    { action: 'revoke', invitationRef: 'i1' },
  ])('accepts $action with its own fields', (command) => {
    expect(invite(command)).toEqual([])
  })

  it.each([
    { command: { action: 'create' }, message: /^Creating/ },
    { command: { action: 'create', scope, invitationRef: 'i1' }, message: /^Creating/ },
    { command: { action: 'claim', invitationRef: 'i1' }, message: /^Invitation responses/ },
    { command: { action: 'accept', invitationRef: 'i1', token: 't' }, message: /^Invitation responses/ },
    { command: { action: 'accept', invitationRef: 'i1', scope }, message: /^Invitation responses/ },
    { command: { action: 'decline', invitationRef: 'i1', selection }, message: /^Following choices/ },
  ])('refuses $command', ({ command, message }) => {
    // Expecting exactly one message shows that the rules do not overlap here: declining with a
    // selection satisfies the rule for responses and fails only the one for following choices.
    expect(invite(command)).toEqual([expect.stringMatching(message)])
  })
})

it('refuses a target that names two things instead of choosing one', () => {
  const react = { op: 'react', occurrenceRef: 'o1', nice: true }
  expect(issues({ ...react, source: { handle: 'runner' } })).toEqual([])
  expect(issues({ ...react, source: { handle: 'runner', profileRef: 'p1' } })).not.toEqual([])
  expect(issues({ op: 'comment', body: 'Nice', target: { recordId: 4, commentRef: crypto.randomUUID() } })).not.toEqual(
    [],
  )
})

it('starts revisions where each record has its first one', () => {
  expect(issues({ op: 'sharing', audience: 'public', scope: emptyShareScope(), expectedRevision: 0 })).toEqual([])
  // Sharing accepts 0 as the expected revision, but route sharing asks for a positive one.
  expect(issues({ op: 'route_sharing', shareRoutes: true, expectedRevision: 0 })).not.toEqual([])
})

it('checks an edited profile before it has a key', () => {
  const draft = SocialProfileCommandSchema.omit({ idempotencyKey: true })
  const profile = { op: 'profile', displayName: 'Ada', enabled: true, expectedRevision: 0 }
  expect(draft.safeParse({ ...profile, handle: 'ada_l' }).success).toBe(true)
  expect(draft.safeParse({ ...profile, handle: '1ada' }).success).toBe(false)
  expect(draft.safeParse({ ...profile, handle: 'ada_l', displayName: '  ' }).success).toBe(false)
})
