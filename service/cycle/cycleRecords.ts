/*
 * Keeps menstrual periods, day entries and preferences in a workspace, and turns what is stored
 * into what the cycle page reads. Periods are records made by `recordsOf`, while day entries and
 * preferences have kinds of their own. Both readers list newest first, up to noon UTC of the day
 * after `today`, and hand `limit` on to the store.
 */
import {
  type CycleDay,
  type CycleDayDetails,
  type CyclePeriod,
  type CyclePreferences,
  defaultCyclePreferences,
  type MenstrualFlow,
  PeriodDateUncertainty,
} from '@/contract/records/cycle'
import { RecordType } from '@/contract/records/timelineEntity'
import { addDays } from '@/foundation/dates/dayKeys'
import { recordsOf } from '../records/recordsOf'
import { kind, type Workspace } from '../storage/workspace'

/** Dated by the start of its first day. */
export type PeriodData = {
  startedOn: string
  /**
   * Null as long as no end has been told.
   */
  endedOn: string | null
  flow: MenstrualFlow
  notes?: string
  /** Each date may be a day off, as when the source gave no time zone. */
  approximate?: true
}
export const periods = recordsOf<PeriodData>(RecordType.MenstrualPeriod)

/** What a day's entry tells is too private for the timeline, so it is no record of that sort. Dated by `dayInstant`. */
export type StoredCycleDay = CycleDayDetails & { notes: string; sourceLabel?: string }
export const cycleDayKind = kind<StoredCycleDay>('cycle_day')
/**
 * A base to spread under a new entry, which must bring its own `date`. A spread shares the
 * `symptoms` array, so replace that array and never push to it.
 */
export const nothingNoted: Omit<StoredCycleDay, 'date'> = {
  flow: null,
  symptoms: [],
  mood: null,
  ovulationTest: null,
  basalTemperatureC: null,
  cervicalMucus: null,
  sexualActivity: null,
  notes: '',
}
/**
 * Noon UTC keeps the date readable from the instant: 2026-03-04 becomes 2026-03-04T12:00:00.000Z.
 */
export const dayInstant = (date: string): string => `${date}T12:00:00.000Z`

export const cyclePreferencesKind = kind<CyclePreferences>('cycle_preferences')
/**
 * The defaults are copied, so that a caller who changes a field doesn't change them for everybody.
 */
export const cyclePreferences = (workspace: Workspace): CyclePreferences =>
  workspace.setting(cyclePreferencesKind) ?? { ...defaultCyclePreferences }

/** Newest first. */
export const periodsUntil = (workspace: Workspace, today: string, limit?: number): CyclePeriod[] =>
  periods
    .list(workspace, { newestFirst: true, before: dayInstant(addDays(today, 1)), limit })
    .filter(({ body }) => body.data.startedOn <= today)
    .map(({ id, body: { data, source } }) => {
      // Null for an exact period and for an end not yet told. An approximate start on 2026-03-04
      // gets the bounds 2026-03-03 and 2026-03-05.
      const bound = (day: string | null, days: number) => (day && data.approximate ? addDays(day, days) : null)
      return {
        recordId: id,
        sourceLabel: source?.label ?? null,
        startedOn: data.startedOn,
        startedOnLower: bound(data.startedOn, -1),
        startedOnUpper: bound(data.startedOn, 1),
        endedOn: data.endedOn,
        endedOnLower: bound(data.endedOn, -1),
        endedOnUpper: bound(data.endedOn, 1),
        flow: data.flow,
        uncertaintyKind: data.approximate ? PeriodDateUncertainty.EstimatedRange : PeriodDateUncertainty.Exact,
        notes: data.notes ?? null,
      }
    })

/** Newest first. */
export const cycleDaysUntil = (workspace: Workspace, today: string, limit?: number): CycleDay[] =>
  workspace
    .list(cycleDayKind, { newestFirst: true, before: dayInstant(addDays(today, 1)), limit })
    .map(({ id, body }) => ({ ...body, recordId: id }))
