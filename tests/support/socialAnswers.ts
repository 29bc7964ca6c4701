/*
 * Builds social data for tests from a short text or a number. The handle, code or body passed in
 * also serves as the ref, so a test can find an entry by the text it chose, and equal texts give
 * equal refs. Where a builder takes `rest`, it is spread last and replaces whole fields, nested
 * ones included.
 */
import { emptyShareScope } from '@/contract/social/shareScope'
import type { SocialProfile } from '@/contract/social/social'
import type { SocialMutationResult } from '@/contract/social/socialCommand'
import type { SharedSession, SocialPerson } from '@/contract/social/socialReads'
import type { CommentThread } from '@/features/social/comments/socialComments'
import type { SharedExercise } from '@/features/social/workspace/socialPresentation'

export const receipt: SocialMutationResult = { kind: 'receipt', operation: 'any', status: 'saved', replayed: false }

export const profileOf = (handle: string): SocialProfile => ({
  profileRef: handle,
  handle,
  displayName: handle,
  description: null,
  enabled: true,
  revision: 1,
  url: '',
  avatarUrl: null,
})

export const personOf = (handle: string, rest: Partial<SocialPerson> = {}): SocialPerson => ({
  profile: profileOf(handle),
  connectionRef: null,
  following: false,
  scope: emptyShareScope(),
  historyScope: emptyShareScope(),
  targetScope: emptyShareScope(),
  availableHistoryScope: emptyShareScope(),
  availableTargetScope: emptyShareScope(),
  followSelection: null,
  selectionRevision: null,
  privateAccess: false,
  publiclyShared: false,
  scopeRevision: '1',
  isSelf: false,
  ...rest,
})

export const sharedExercise = (exerciseCode: string, rest: Partial<SharedExercise> = {}): SharedExercise => ({
  occurrenceRef: exerciseCode,
  exerciseCode,
  categoryCode: 'any',
  schemaCode: 'any',
  label: exerciseCode,
  variantCode: null,
  variantLabel: null,
  values: [],
  entries: [],
  ...rest,
})

/**
 * Day 5 gives the date `2026-03-05`, the ref `day 5` and one exercise labelled `Workout 5`; days
 * from 1 to 31 give real dates.
 */
export function workoutOfDay(day: number): SharedSession {
  const date = `2026-03-${String(day).padStart(2, '0')}`
  return {
    person: profileOf('lena'),
    source: { profileRef: 'lena' },
    occurrenceRef: `day ${day}`,
    occurredAt: `${date}T08:00:00Z`,
    date,
    exercises: [sharedExercise(`Workout ${day}`)],
    nice: { count: 0, mine: false },
    commentCount: 0,
  }
}

/**
 * `replyCount` is not worked out from `replies`, so a test that needs them to agree sets both.
 */
export const commentOf = (body: string, rest: Partial<CommentThread> = {}): CommentThread => ({
  commentRef: body,
  author: profileOf('lena'),
  replyTo: null,
  body,
  createdAt: '2026-03-01T08:00:00Z',
  editedAt: null,
  canDelete: true,
  own: false,
  nice: { count: 0, mine: false },
  replyCount: 0,
  replies: [],
  ...rest,
})

/** Pages of two, whose cursor is the place in the list. */
export function pageOf<Item>(all: readonly Item[], cursor = '0'): { items: Item[]; nextCursor: string | null } {
  // Of five entries, cursor `2` gives the third and fourth with next cursor `4`, and that gives
  // the fifth with null. A list that ends exactly at a page's end also gives null, so no empty
  // page follows.
  const end = Number(cursor) + 2
  return { items: all.slice(end - 2, end), nextCursor: end < all.length ? String(end) : null }
}
