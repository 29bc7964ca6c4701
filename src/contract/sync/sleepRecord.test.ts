import { expect, it } from 'vitest'
import { SleepSessionSchema } from './sleepRecord'

const at = (clock: string) => `2026-03-02T${clock}:00Z`
const stage = (from: string, to: string) => ({ startedAt: at(from), endedAt: at(to), stage: 4 })

const issuesOf = (stages: object[], endedAt = at('06:00')) =>
  SleepSessionSchema.safeParse({
    startedAt: at('01:00'),
    endedAt,
    startZoneOffsetSeconds: 3600,
    endZoneOffsetSeconds: null,
    title: null,
    notes: null,
    stages,
    metadata: { recordingMethod: 0, clientRecordId: null, clientRecordVersion: '0', device: null },
  }).error?.issues.map(({ path }) => path.join('.')) ?? []

it('keeps the stages of a sleep in order and inside it', () => {
  expect(issuesOf([stage('01:00', '02:00'), stage('02:00', '06:00')])).toEqual([])
  expect(issuesOf([stage('01:00', '03:00'), stage('02:00', '06:00')])).toEqual(['stages.1'])
  expect(issuesOf([stage('01:00', '06:01')])).toEqual(['stages.0'])
  expect(issuesOf([stage('02:00', '02:00')])).toEqual(['stages.0'])
  expect(issuesOf([], at('01:00'))).toEqual(['endedAt'])
})

it('compares instants with different offsets as instants', () => {
  expect(issuesOf([{ startedAt: '2026-03-02T03:30:00+02:00', endedAt: '2026-03-02T01:45:00Z', stage: 5 }])).toEqual([])
})
