/*
 * Corrects recorded sessions and compares what the timeline says of each correction with the
 * expected lines. A case supplies a function that builds an edit from the ids of the session's two
 * exercises. The session is recorded, edited and read back as a timeline entry, which the view's
 * own functions then turn into text. The cases share one running service, but each records a
 * session of its own.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { defaultMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { exerciseChangeFacts } from '@/features/today/timeline/exerciseChangeFacts'
import { timelineEntryView } from '@/features/today/timeline/timelineEntryView'
import { Formatter } from '@/foundation/formatting/formatter'
import { TestService } from '@tests/support/testService'
import { demoUsername } from '../demo/people'
import { instanceIdOf } from '../movement/trainings'
import type { Workspace } from '../storage/workspace'
import { editSession } from '../workouts/recordedEdits'
import { recordSession } from '../workouts/recordSession'
import { timelinePage } from './timelinePage'

let running: TestService
let workspace: Workspace

beforeAll(async () => {
  await loadLocaleMessages('en')
  running = await TestService.start()
  workspace = running.service.workspace(running.service.accounts.idOf(demoUsername) ?? 0)
})
afterAll(() => running.close())

/**
 * Repetitions stay at 8 unless given, so the sets of a session differ by weight alone.
 */
const set = (weight: number, repetitions = 8) => ({
  values: [
    { fieldCode: 'repetitions', value: repetitions },
    { fieldCode: 'weight', value: weight },
  ],
})

type Edit = Parameters<typeof editSession>[1]['edit']

/**
 * This shows times in UTC, while an edit gives them on the person's own clock. That is why 20:30
 * in an edit below is told as 19:30.
 */
const formatting = new Formatter(
  () => 'en',
  text,
  (_code, fallback) => fallback,
  undefined,
  () => defaultMeasurementPreferences,
  () => 'UTC',
)

/** What the timeline says of an edit of a session with two exercises, the first of three sets. */
function changesOf(edit: (squat: number, press: number) => Edit): string[] {
  const squat = { exerciseCode: 'back_squat', values: [], entries: [set(50), set(60), set(70)] }
  const press = { exerciseCode: 'bench_press', values: [], entries: [set(40)] }
  const startedAt = '2026-03-02T18:00:00Z'
  const recordId = recordSession(workspace, {
    startedAt,
    title: 'Legs',
    exercises: [squat, press],
    durationSeconds: 3600,
  })
  // An edit names exercises by instance ids, which are made from the record's id and the
  // exercise's number, counted from 1.
  const [first, second] = [1, 2].map((number) => instanceIdOf(recordId, { number }))
  editSession(workspace, { recordId, edit: edit(first ?? 0, second ?? 0) })
  // Entries come newest first, so the first one is the correction and not the recording.
  const [entry] = timelinePage(workspace, { record: String(recordId) }).entries
  if (!entry) throw new Error('The correction has no entry.')
  return [...timelineEntryView(entry, formatting).details, ...exerciseChangeFacts(entry, formatting)].map(
    ({ label, before, after }) => `${label}: ${before ? `${before} → ` : ''}${after}`,
  )
}

// An edit counts the sets from 0 and the text from 1, so entry 1 is told as Set 2. Where an edit
// lists entries, those left out are removed, and null stands for a new set.
it.each<[string, (squat: number, press: number) => Edit, string[]]>([
  [
    'a weight',
    (instanceId) => ({ exercises: [{ instanceId, changes: [{ entry: 1, fieldCode: 'weight', value: 110 }] }] }),
    ['Back squat · Set 2 · Weight: 60 kg → 110 kg'],
  ],
  ['an exercise that was removed', (_, press) => ({ removeInstanceIds: [press] }), ['Bench press: Removed']],
  ['a new name', () => ({ sessionTitle: 'Legs and chest' }), ['Name: Legs → Legs and chest']],
  ['new notes', () => ({ sessionNotes: 'Felt light.' }), ['Notes: Added']],
  [
    'another time on the same day',
    () => ({ occurredAt: { date: '2026-03-02', time: '20:30' } }),
    ['Time: 2 Mar 2026, 18:00 → 2 Mar 2026, 19:30'],
  ],
  [
    'a set that was removed, without the ones that moved up',
    (instanceId) => ({ exercises: [{ instanceId, changes: [], entries: [{ entry: 1 }, { entry: 2 }] }] }),
    ['Back squat · Set 1: Removed'],
  ],
  [
    'a set that was added',
    (instanceId) => ({
      exercises: [
        { instanceId, changes: [], entries: [{ entry: 0 }, { entry: 1 }, { entry: 2 }, { entry: null, ...set(80) }] },
      ],
    }),
    ['Back squat · Set 4: Added'],
  ],
])('a correction of a session names %s', (_, edit, expected) => {
  // The whole list is compared, so a case also fails if something is told that the edit did not
  // change.
  expect(changesOf(edit)).toEqual(expected)
})
