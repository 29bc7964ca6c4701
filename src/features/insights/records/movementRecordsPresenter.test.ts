import { expect, it } from 'vitest'
import type { PersonalRecord, PersonalRecordKind } from '@/contract/reads/movementProgress'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { MovementRecordsPresenter } from './movementRecordsPresenter'

import '@tests/support/mountWithApp'

const record = (
  kind: PersonalRecordKind,
  value: number,
  date: string,
  more: Partial<PersonalRecord> = {},
): PersonalRecord => ({
  sport: 'strength',
  exerciseCode: 'back_squat',
  label: 'Squat',
  load: null,
  reps: null,
  elapsedSeconds: null,
  gradeLabel: null,
  recordId: 1,
  instanceId: 1,
  kind,
  value,
  date,
  ...more,
})
const run = (metres: number, elapsedSeconds: number) =>
  record('distance', metres, '2026-03-30', { sport: 'running', exerciseCode: null, elapsedSeconds })
const presenterOf = (...records: PersonalRecord[]) =>
  new MovementRecordsPresenter({ fromOn: '2026-01-01', throughOn: '2026-03-30', records }, englishFormatting)

it('groups by sport and exercise, with the shortest run first and a date only where it is shared', () => {
  const presenter = presenterOf(
    run(10_000, 3725),
    run(5000, 1500),
    record('heaviest', 82.5, '2026-03-01'),
    record('estimatedMax', 98.6, '2026-03-02'),
  )
  const entries = presenter.groups('all').flatMap((group) => group.entries)
  expect(entries.map(({ name, date, rows }) => [name, date !== null, ...rows.map(({ value }) => value)])).toEqual([
    ['Back squat', false, '82.5 kg × 1', '99 kg'],
    ['5 km', true, '25:00'],
    ['10 km', true, '62:05'],
  ])
  expect(presenter.filters.map(({ value }) => value)).toEqual(['all', 'strength', 'running'])
  expect(presenterOf(run(5000, 1500)).filters).toEqual([])
})

it('keeps the overview to its days, its exercises and five entries, newest first and without runs', () => {
  const lifts = ['02-28', '03-01', '03-02', '03-03', '03-04', '03-05', '03-06'].map((day) =>
    record('heaviest', 50, `2026-${day}`, { exerciseCode: day }),
  )
  const presenter = presenterOf(run(5000, 1500), ...lifts)
  expect(presenter.overview(null).map(({ key }) => key)).toEqual(['03-06', '03-05', '03-04', '03-03', '03-02'])
  expect(presenter.overview(30, ['02-28', '03-01']).map(({ key }) => key)).toEqual(['03-01'])
})
