/*
 * Runs SocialController against a fake port and looks at the state and the port calls that result;
 * SocialIdentityDraft and updateKudos are also tried directly. The fixtures answer reads with
 * settings, with or without a profile, and commands with a plain receipt. Tests swap the mocks
 * midway to fail a command, hold back an answer or make a profile appear. No screen is mounted, so
 * the controller's state stands for what a person would see.
 */
import { describe, expect, it, vi } from 'vitest'
import type { SocialMutationResult } from '@/contract/social/socialCommand'
import type { SharedSession, SocialReadResponse } from '@/contract/social/socialReads'
import { updateKudos } from '../kudos/kudosSummary'
import { SocialController } from './socialController'
import { SocialIdentityDraft } from '../people/socialIdentityDraft'
import type { SocialPort } from './socialHost'

it('keeps what is being typed when newer settings arrive', () => {
  const draft = new SocialIdentityDraft()
  draft.begin(null, 0)
  draft.state.displayName = 'Mara'
  // Revision 4 arrives after typing began. The draft goes on expecting revision 0, the one the
  // typing started from, and doesn't pair the typed name with a revision it wasn't based on.
  draft.synchronize(null, 4)
  expect(draft.state).toMatchObject({ displayName: 'Mara', expectedRevision: 0 })
})

const receipt: SocialMutationResult = { kind: 'receipt', operation: 'x', status: 'saved', replayed: false }
const profile = {
  profileRef: 'me',
  handle: 'mara',
  displayName: 'Mara',
  description: null,
  enabled: true,
  revision: 1,
  url: '',
  avatarUrl: null,
}
/**
 * A null profile is how the controller learns that the person has none yet, and that commands have
 * to wait.
 */
const settings = (enabled: boolean): SocialReadResponse => ({
  kind: 'settings',
  profile: enabled ? profile : null,
  revision: 1,
  publicScope: {
    nutrition: { history: false, targets: false },
    movement: { history: false, targets: false, categoryCodes: [], exerciseCodes: [] },
    mindfulness: { history: false, targets: false, categoryCodes: [], exerciseCodes: [] },
  },
  privateShares: [],
  invitations: [],
  blockedProfiles: [],
  shareRoutes: false,
  nextCursor: null,
})
/**
 * Both calls are wrapped in vi.fn so that a test can replace an answer midway and count the calls.
 * Only a profile command gets a profile back in its receipt.
 */
const portOf = (read: SocialPort['read']) => ({
  read: vi.fn(read),
  command: vi.fn<SocialPort['command']>(async (command) =>
    command.op === 'profile' ? { ...receipt, profile } : receipt,
  ),
})
const follow = { op: 'connection', action: 'follow', source: { handle: 'jonas' } } as const

describe('commands', () => {
  it('wait for the person’s profile, and go out once there is one', async () => {
    const port = portOf(async () => settings(false))
    const controller = new SocialController(port, { identityOnly: true })
    await controller.open({ view: 'sharing' })
    // Without a profile the follow resolves with null and raises setupRequired instead of an
    // error. The port isn't called, but the command is kept for later.
    expect(await controller.act(follow)).toBeNull()
    expect(controller.state).toMatchObject({ setupRequired: true, error: false, busy: false })
    expect(port.command).not.toHaveBeenCalled()

    port.read.mockImplementation(async () => settings(true))
    await controller.act({ op: 'profile', handle: 'mara', displayName: 'Mara', enabled: true, expectedRevision: 1 })
    // Saving the profile sends the waiting follow by itself, after the profile command and without
    // a second act(follow). The notice left standing is therefore the follow's, not the one for a
    // saved profile.
    expect(port.command.mock.calls.map(([{ op }]) => op)).toEqual(['profile', 'connection'])
    expect(controller.state).toMatchObject({ setupRequired: false, notice: 'social.followStarted', busy: false })
  })

  it('are confirmed at once, also when another page is opened before the view was read again', async () => {
    const port = portOf(async () => settings(true))
    const controller = new SocialController(port, { identityOnly: true })
    await controller.open({ view: 'sharing' })
    port.command.mockImplementationOnce(async () => {
      // From here on reads never settle, so the read that follows the command hangs. The notice
      // can only appear if it is set before that read ends.
      port.read.mockReturnValue(new Promise(() => {}))
      return receipt
    })
    // Not awaited, because with a hanging read this promise may never resolve.
    void controller.act(follow)
    await vi.waitFor(() => expect(port.command).toHaveBeenCalled())
    // Two microtask turns let the steps after the command's answer run; the hanging read can't
    // finish in them.
    await Promise.resolve()
    await Promise.resolve()
    expect(controller.state.notice).toBe('social.followStarted')
  })

  it('keep their key until they succeed', async () => {
    const port = portOf(async () => settings(true))
    const controller = new SocialController(port, { identityOnly: true })
    port.command.mockRejectedValueOnce(new Error('offline'))
    // The first call fails, the second is its retry and succeeds, and the third is a new command.
    // So calls one and two share a key while three gets another. The loop also shows that act
    // doesn't reject when the port does.
    for (let times = 0; times < 3; times++) await controller.act(follow)
    const [failed, retried, repeated] = port.command.mock.calls.map(([{ idempotencyKey }]) => idempotencyKey)
    expect(retried).toBe(failed)
    expect(repeated).not.toBe(retried)
  })
})

it('shows only the answer of the view that is open', async () => {
  const answers = new Map<number, (answer: SocialReadResponse) => void>()
  // Each request parks its resolver under its routine id, which lets the test choose the order of
  // the answers.
  const port = portOf(
    (request) =>
      new Promise((resolve) => answers.set(request.op === 'routine_publication' ? request.routineId : 0, resolve)),
  )
  const answer = (routineId: number) =>
    answers.get(routineId)?.({
      kind: 'routine_publication',
      routineId,
      routineVersion: 1,
      title: 'Legs',
      publicationRef: null,
      revision: 0,
      publishedRoutineVersion: null,
      published: false,
      audience: 'private',
      recipients: [],
      importCount: 0,
    })
  const controller = new SocialController(port)
  // Both opens start before any answer, and the second makes the first one's read stale. The
  // resolvers must be registered during these calls, since an answer without one is silently
  // dropped and the await would hang.
  const opened = [1, 2].map((routineId) => controller.open({ view: 'routines', routineId }))
  answer(2)
  await opened[1]
  // The late answer for routine 1 must still let its open resolve, but without replacing routine 2
  // or touching loading.
  answer(1)
  await opened[0]
  expect(controller.state).toMatchObject({ loading: false, publication: { routineId: 2 } })
})

it('counts a changed reaction without reading again', async () => {
  const summary = {
    count: 3,
    mine: true,
    kinds: [
      { kind: 'lithmore' as const, count: 2 },
      { kind: 'fire' as const, count: 1 },
    ],
  }
  // The summary has mine set but no mineKind, and the reaction is then taken from 'lithmore': it
  // goes from 2 to 1 and 'fire' from 1 to 2. The total stays 3, because a changed reaction isn't a
  // new one.
  expect(updateKudos(summary, 'fire')).toEqual({
    count: 3,
    mine: true,
    mineKind: 'fire',
    kinds: [
      { kind: 'lithmore', count: 1 },
      { kind: 'fire', count: 2 },
    ],
  })
  expect(updateKudos(summary, null)).toMatchObject({ count: 2, mine: false, mineKind: null })
  // Taking back a reaction from a count of 0 stays at 0 and doesn't reach -1; missing kinds become
  // an empty list.
  expect(updateKudos({ count: 0, mine: true }, null)).toEqual({ count: 0, mine: false, mineKind: null, kinds: [] })

  const item: SharedSession = {
    person: profile,
    source: { profileRef: 'jonas' },
    occurrenceRef: 'run',
    occurredAt: '',
    date: '2026-01-01',
    exercises: [],
    nice: summary,
    commentCount: 0,
  }
  const port = portOf(async ({ op }) =>
    op === 'feed' ? { kind: 'feed', generatedAt: '', items: [item], nextCursor: null } : settings(true),
  )
  const controller = new SocialController(port)
  await controller.open({ view: 'feed' })
  await controller.toggleKudos(item, 'fire')
  expect(controller.state.feed[0]?.nice.mineKind).toBe('fire')
  // The single feed read is the one from open. The mock would answer a second read with the old
  // summary.
  expect(port.read.mock.calls.filter(([{ op }]) => op === 'feed')).toHaveLength(1)
})
