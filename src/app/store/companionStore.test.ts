/*
 * Runs the real store and the real snapshot cache against a server made of a map of answers, with
 * an IndexedDB held in memory. Before each test the store has started and refreshed once, and the
 * request log is emptied, so counts begin at zero. Many tests hold the server back with its gate,
 * look at what the store shows in the meantime, and then release it. Messages are compared by
 * their text keys.
 */
import 'fake-indexeddb/auto'
import { deleteDB } from 'idb'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { nextTick, watch } from 'vue'
import { normaliseMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import type { WorkspaceMeal } from '@/contract/reads/nutrition'
import type { PlanItemEvent } from '@/contract/sync/planItemEvent'
import { type CompanionSnapshot, parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { companionDatabaseName } from '@/core/cache/companionDatabase'
import { SnapshotCache } from '@/core/cache/snapshotCache'
import { CompanionRepository, CompanionRepositoryError } from '@/core/client/companionRepository'
import { CompanionStore } from './companionStore'
import { phoneStandIns } from '@tests/support/phoneStandIns'

const fixture = parseCompanionSnapshot(snapshotFixture())
const [training] = fixture.items
const [cue] = fixture.deliveryIntents
// Stops the whole file early and narrows both types, so that the copies below need no further
// checks.
if (!training || !cue) throw new Error('The fixture has an item with a reminder.')

/**
 * Meals that differ in nothing but their id, so a test can tell from the ids which one is gone.
 */
const mealOf = (id: string): WorkspaceMeal => ({
  id,
  title: 'Soup',
  description: 'With leek',
  occurredAt: '2026-03-02T12:00:00+01:00',
  revisionStatus: 'active',
  energy: null,
  components: [],
  assumptions: [],
  confidence: 'high',
  source: null,
  nutrients: [],
  notes: [],
})

/**
 * Three copies of one training item on one day, with the reminder on item 2. Removing item 2
 * therefore has to touch the items, the day and the reminders, and putting it back has to mend all
 * three.
 */
const workspace: CompanionSnapshot = {
  ...fixture,
  items: ['1', '2', '3'].map((id) => ({ ...training, id })),
  days: [{ date: '2026-03-02', label: 'Monday', itemIds: ['1', '2', '3'] }],
  deliveryIntents: [{ ...cue, planItemId: '2' }],
}

/** The server: a snapshot, and for each endpoint what it does with a request. */
class FakeServer extends CompanionRepository {
  /**
   * Tests put a new object here instead of changing this one, which they share through
   * `workspace`.
   */
  snapshot = workspace
  readonly requests: string[] = []
  /**
   * Keyed by the file name without its query. A file with no entry fails as
   * `temporarily_unavailable`, except `companion.php`, which falls back to the snapshot.
   */
  readonly answers = new Map<string, (body: unknown) => unknown>()
  /** What every request waits for. */
  gate: Promise<unknown> = Promise.resolve()

  constructor() {
    super({ apiBase: '/api', token: async () => null })
  }

  override async request<Answer>(endpoint: string, method: 'GET' | 'POST', body?: unknown): Promise<Answer> {
    const [file = ''] = endpoint.split('?')
    this.requests.push(`${method} ${file}`)
    // Taken before the gate: a read that is held back answers with the data from when it began,
    // even if a write has replaced the snapshot since. The tests for stale reads depend on this
    // order. The answer, by contrast, is looked up after the gate.
    const { snapshot } = this
    await this.gate
    const answer = this.answers.get(file)
    if (!answer && file !== 'companion.php') throw new CompanionRepositoryError('temporarily_unavailable')
    // The copy keeps the store's changes to its state out of the server's data.
    return structuredClone(answer ? answer(body) : snapshot) as Answer
  }

  reads(): number {
    return this.requests.filter((request) => request === 'GET companion.php').length
  }
}

let server: FakeServer
let online: boolean
let store: CompanionStore

/**
 * The default is evaluated on each call, so every store gets a new cache object over the same
 * database. The network never announces a change, which is why tests set `state.connected`
 * themselves.
 */
const storeOver = (cache = new SnapshotCache('device', false, 'api')) =>
  new CompanionStore({
    repository: server,
    cache,
    network: { currentStatus: async () => online, subscribe: () => () => undefined },
    ...phoneStandIns,
    // A fixed clock, so that the time of a read mark can be compared exactly.
    now: () => new Date('2026-03-02T09:00:00Z'),
  })

// The database goes first, or the store would start from what the test before has saved.
beforeEach(async () => {
  await deleteDB(companionDatabaseName)
  server = new FakeServer()
  online = true
  store = storeOver()
  await store.initialize()
  await store.refresh()
  server.requests.length = 0
})
afterEach(() => store.dispose())

const itemIds = () => store.state.bootstrap?.items.map(({ id }) => id)
/**
 * The detail matters as well as the code: a refused record removal shows this sentence to the
 * person.
 */
const refuse = () => {
  throw new CompanionRepositoryError('not_eligible', 'It is part of a review.')
}

describe('a removal', () => {
  it.each([
    ['online', true],
    ['offline', false],
  ])('comes back with its day and its reminder when it fails %s', async (_name, connected) => {
    const before = store.state.bootstrap
    store.state.connected = connected
    let release: () => void = () => undefined
    // Holds the answer back, so the checks below see the state between the tap and the server's
    // refusal.
    server.gate = new Promise<void>((resolve) => (release = resolve))
    if (connected) server.answers.set('exercise-session-plan-remove.php', refuse)
    const removal = store.removeExerciseSessionPlan({
      requestId: crypto.randomUUID(),
      planId: 1,
      expectedRevision: 1,
      scope: 'occurrence',
      planItemId: 2,
    })
    // Nothing has been awaited since the call, so this proves that the item disappears in the same
    // step and not after a round trip.
    expect(itemIds()).toEqual(['1', '3'])
    expect(store.state.bootstrap?.days[0]?.itemIds).toEqual(['1', '3'])
    expect(store.state.bootstrap?.deliveryIntents).toEqual([])
    // With the answer still held back in the online run, this saves the shortened day. The last
    // check of the test then shows that the restored day has replaced it on the device.
    await store.persist()

    release()
    await expect(removal).rejects.toThrow(CompanionRepositoryError)
    expect(store.state.bootstrap).toEqual(before)
    expect(store.state.error).toBe(connected ? 'removal.failed' : 'common.needsConnection')
    // The message about the missing connection goes once the connection is back, while a refusal
    // by the server stays. The tick gives reactive effects time to run.
    store.state.connected = true
    await nextTick()
    expect(store.state.error).toBe(connected ? 'removal.failed' : null)
    // A new cache object, so the result comes from the database and not from anything the store's
    // own cache remembers.
    const { bootstrap } = (await new SnapshotCache('device', false, 'api').load()) ?? {}
    expect(bootstrap?.items).toHaveLength(3)
  })

  it('of a whole record is confirmed first, then shows at once without making a read stale', async () => {
    const reads = fixture.workspace
    const nutrition = reads && { ...reads.nutrition, meals: [mealOf('11'), mealOf('12')] }
    server.snapshot = { ...fixture, workspace: reads && nutrition && { ...reads, nutrition } }
    await store.refresh()
    const version = store.snapshotVersion
    const shown: unknown[] = []
    // A synchronous watcher notes each change by itself; with the default flush, a removal and its
    // return within one tick could count as one change or none.
    const stop = watch(
      () => store.state.bootstrap?.workspace?.nutrition.meals,
      (meals) => shown.push([meals?.map(({ id }) => id), store.snapshotVersion === version]),
      { flush: 'sync' },
    )

    server.answers.set('record_removal.php', () => ({ operation: 'retract', reversible: true, staleReviews: 0 }))
    await store.removals.request({ kind: 'record', recordId: '11' }, 'Soup')
    // The first request only asks what the removal would do, so the list has not changed yet.
    expect([store.removals.state.pending?.subject, shown]).toEqual(['Soup', []])
    // Replaced between the preview and the confirmation, so that the preview succeeds and the
    // removal itself is refused.
    server.answers.set('record_removal.php', refuse)
    await store.removals.confirm()
    // Meal 11 goes and then comes back in its old place, and `snapshotVersion` stays the same both
    // times.
    expect(shown).toEqual([
      [['12'], true],
      [['11', '12'], true],
    ])
    expect(store.removals.state.failure).toEqual({ detail: 'It is part of a review.' })
    stop()
  })
})

describe('a choice of the person', () => {
  const units = normaliseMeasurementPreferences({ weightUnit: 'lb' })
  const reminders = { ...fixture.notificationPreferences, food: false }
  const readAt = '2026-03-02T09:00:00.000Z'

  // Each row has a name, the call on the store, and the change it should make. The same change
  // serves as the server's effect and as the expected result.
  it.each<[string, () => Promise<unknown>, (snapshot: CompanionSnapshot) => CompanionSnapshot]>([
    ['language', () => store.saveLocale('de'), (old) => ({ ...old, account: { ...old.account, locale: 'de' } })],
    [
      'units',
      () => store.saveMeasurementPreferences(units),
      (old) => ({ ...old, account: { ...old.account, measurementPreferences: units } }),
    ],
    [
      'reminders',
      () => store.saveNotificationPreferences(reminders),
      (old) => ({ ...old, notificationPreferences: reminders }),
    ],
    [
      'read marks',
      () => store.markNotificationsRead(['cue']),
      (old) => ({ ...old, deliveryIntents: old.deliveryIntents.map((intent) => ({ ...intent, readAt })) }),
    ],
  ])('(%s) is not undone by a read that began before it', async (_name, choose, change) => {
    // Applies the change to the server before answering, as a real write would. A read that is
    // already waiting still holds the older snapshot.
    const accept = (answer: unknown) => () => {
      server.snapshot = change(server.snapshot)
      return answer
    }
    server.answers.set('locale.php', accept({ locale: 'de' }))
    server.answers.set('measurement-preferences.php', accept(units))
    server.answers.set('notification-preferences.php', accept(reminders))
    server.answers.set('notification_read.php', accept(null))
    const wanted = change(workspace)

    let release: () => void = () => undefined
    server.gate = new Promise<void>((resolve) => (release = resolve))
    const reading = store.refresh()
    // Waits until the read has reached the server; otherwise the choice might come first and the
    // test would prove nothing.
    await expect.poll(() => server.reads()).toBe(1)
    const choosing = choose()
    release()
    await choosing
    // Checked twice: once when the choice is done, and again after the older read has finished,
    // which must not bring the old value back.
    expect(store.state.bootstrap).toEqual(wanted)
    await reading
    expect(store.state.bootstrap).toEqual(wanted)
  })

  it('reaches the server though the device cannot store it', async () => {
    // Set on the prototype because the store's cache already exists, and restored at the end so
    // that later tests can save again.
    const save = vi.spyOn(SnapshotCache.prototype, 'save').mockRejectedValue(new Error('full'))
    server.answers.set('notification-preferences.php', () => reminders)
    server.answers.set('notification_read.php', () => null)
    expect(await store.saveNotificationPreferences(reminders)).toBe(true)
    await store.markNotificationsRead(['cue'])
    expect(server.requests).toContain('POST notification_read.php')
    save.mockRestore()
  })

  it('needs no read of its own', async () => {
    server.answers.set('onboarding.php', () => null)
    server.answers.set('locale.php', () => ({ locale: 'de' }))
    await store.completeWelcome()
    await store.saveLocale('de')
    expect(server.reads()).toBe(0)
    // Without a read, the new language can have come to the device only from the store's own
    // state.
    expect((await new SnapshotCache('device', false, 'api').load())?.bootstrap?.account.locale).toBe('de')
  })
})

describe('a cached read', () => {
  it('is shared until the server’s data of its domain has changed', async () => {
    // The failure is swallowed because the test counts requests and doesn't look at the content.
    const read = () => store.loadMuscleRecovery().catch(() => undefined)
    server.answers.set('recovery.php', () => ({}))
    // Two reads at the same moment, and a single request for both.
    await Promise.all([read(), read()])
    expect(server.requests.filter((request) => request.includes('recovery'))).toHaveLength(1)
    expect(store.readVersion('recovery')).toBe('["1","cursor"]')
    server.snapshot = { ...server.snapshot, readVersions: { movement: '1', nutrition: '2', recovery: '3' } }
    await store.refresh()
    // Only the second part has moved, from `cursor` to the `3` that the server now names for
    // recovery.
    expect(store.readVersion('recovery')).toBe('["1","3"]')
  })
})

describe('the start', () => {
  it('works with a database that cannot be opened, and sends what was queued in it later', async () => {
    online = false
    store.state.connected = false
    // Queued by a store without a connection and left in the database for the next store to find.
    await store.skipPlanItem('1')
    store.dispose()

    online = true
    const cache = new SnapshotCache('device', false, 'api')
    // The first two loads fail, and later ones reach the real database again.
    vi.spyOn(cache, 'load').mockRejectedValueOnce(new Error('locked')).mockRejectedValueOnce(new Error('locked'))
    const save = vi.spyOn(cache, 'save')
    store = storeOver(cache)
    await store.initialize()
    expect(store.state).toMatchObject({ ready: true, error: null })

    const sent: PlanItemEvent[] = []
    server.answers.set('companion_plan_item_event.php', (body) => {
      const event = body as PlanItemEvent
      sent.push(event)
      return {
        contractVersion: 1,
        planItemId: event.planItemId,
        status: 'skipped',
        completedAt: null,
        stateVersion: 1,
        confirmation: { actor: 'you', channel: 'mobile', recordedAt: event.occurredAt },
        planRevisionState: 'current',
      }
    })
    await store.skipPlanItem('2')
    // The older skip goes out before the new one, although the store could not read it when it
    // started.
    expect(sent.map(({ planItemId }) => planItemId)).toEqual(['1', '2'])
    expect(save).toHaveBeenCalled()
  })

  it('tells a failure, and can be tried again', async () => {
    store.dispose()
    // Without stored data there is nothing to show in place of the refused snapshot, so the start
    // really fails.
    await deleteDB(companionDatabaseName)
    store = storeOver()
    server.answers.set('companion.php', refuse)
    await store.initialize()
    expect(store.state).toMatchObject({
      ready: false,
      error: 'mobile.feedback.loadFailed',
      errorRecovery: { retry: null },
    })
    server.answers.delete('companion.php')
    await store.initialize()
    expect(store.state).toMatchObject({ ready: true, error: null })
  })
})

it('clears a refresh error with the next refresh, but no newer error', async () => {
  server.answers.set('companion.php', refuse)
  await store.refreshFromUser()
  expect(store.state).toMatchObject({ error: 'app.refreshFailed', errorRecovery: { retry: 'refresh' } })
  server.answers.delete('companion.php')
  await store.refresh()
  expect(store.state.error).toBeNull()

  server.answers.set('companion.php', refuse)
  await store.refreshFromUser()
  // No answer is set for this request, so it fails and its message takes the place of the refresh
  // error. The next refresh succeeds but must leave that message alone.
  await store.setGoalStatus(4, 'pause')
  server.answers.delete('companion.php')
  await store.refresh()
  expect(store.state.error).toBe('mobile.feedback.goalFailed')
})

it('lets the person choose the session that completes a training item', async () => {
  await store.completePlanItem('1')
  expect(store.trainingCompletion.itemId).toBe('1')
  // Opening the choice queues nothing; the item changes once a session has been chosen.
  expect([store.state.pendingCommands, store.confirmationState('1')]).toEqual([[], 'synced'])
})
