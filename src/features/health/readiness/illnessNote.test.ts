/*
 * Runs the note on small workspaces at a fixed time in Berlin and compares just the names it
 * mentions. Each case gives conditions, temperatures by time, their unit and the expected names,
 * where null means no note at all.
 */
import { expect, it } from 'vitest'
import { emptyWorkspaceBody, type SnapshotWorkspace } from '@/contract/sync/workspace'
import { healthMetric, inBerlin } from '@tests/support/healthMetrics'
import { illnessNote } from './illnessNote'

const now = '2026-03-05T11:00:00Z'
type Condition = SnapshotWorkspace['profile']['conditions'][number]
const condition = (label: string, more: Partial<Condition> = {}): Condition => ({
  label,
  status: 'active',
  since: '2026-03-04',
  note: null,
  ...more,
})

// The reading of 38.6 is five hours older than the normal 37 and still counts. The lasting cases
// differ by label: myocarditis is named months later, a chronic infection and asthma are not.
it.each<[string, Condition[], Record<string, number>, string, string | null]>([
  [
    'an illness and a fever',
    [condition('Influenza')],
    { '2026-03-05T06:00:00Z': 39.4 },
    'celsius',
    'Influenza, 39.4 °C',
  ],
  ['a fever that a remedy brought down', [], { '2026-03-05T06:00:00Z': 38.6, [now]: 37 }, 'celsius', '38.6 °C'],
  ['a fever in Fahrenheit', [], { [now]: 101.5 }, '°F', '101.5 °F'],
  ['a normal temperature', [], { [now]: 37.4 }, 'celsius', null],
  ['a fever of last week', [], { '2026-02-27T06:00:00Z': 39 }, 'celsius', null],
  ['an illness that lasts', [condition('Myocarditis', { since: '2025-12-01' })], {}, 'celsius', 'Myocarditis'],
  ['an infection that stays', [condition('Chronic HIV infection', { since: '2025-12-01' })], {}, 'celsius', null],
  ['an illness that is over', [condition('Cold', { status: 'resolved' })], {}, 'celsius', null],
  ['a lasting condition', [condition('Asthma', { since: '2019-05-01' })], {}, 'celsius', null],
])('names %s beside the score', (_name, conditions, temperatures, unit, names) => {
  // Without temperatures there is no such lab at all, rather than one with an empty history.
  const readings = Object.keys(temperatures).length > 0 ? [healthMetric('body_temperature', unit, temperatures)] : []
  const workspace = { body: { ...emptyWorkspaceBody, labs: readings }, profile: { conditions } }
  const note = illnessNote(workspace, now, 'Europe/Berlin', inBerlin)
  // A null note is compared as null, whereas a note in another wording gives undefined and fails
  // every case.
  expect(note && /^Recorded: (.*?)\. This score ignores it\..* rest\.$/.exec(note)?.[1]).toBe(names)
})
