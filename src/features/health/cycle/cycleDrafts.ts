/*
 * Builds the editable drafts behind the period and day forms and turns them into the changes that
 * get saved. A draft starts from a date or from an existing entry, is altered in place, and ends
 * in `changeOf`. An edited entry travels along as `replaces`, so the change carries both the old
 * values and the new. Preferences have no draft: their changes are made directly from the new and
 * the previous settings.
 */
import {
  type CycleDay,
  type CycleDayDetails,
  type CycleGap,
  type CyclePeriod,
  type CyclePreferences,
  MenstrualFlow,
  mostAnsweredGaps,
} from '@/contract/records/cycle'
import type { CycleChange } from '@/foundation/health/cycleEntries'
import { isExactPeriod } from './cyclePresenter'

interface Draft {
  /**
   * Null for an entry that doesn't exist yet.
   */
  readonly recordId: number | null
  notes: string
  exact: boolean
  /** The dates came as approximate, so the person is asked to confirm them. */
  readonly asksExact: boolean
}

export interface PeriodDraft extends Draft {
  readonly kind: 'period'
  startedOn: string
  /** Empty while the period lasts. */
  endedOn: string
  flow: MenstrualFlow
  /** The entry that is edited, as it was. */
  readonly replaces?: PeriodFields
}

export interface DayDraft extends Draft {
  readonly kind: 'day'
  readonly details: Omit<CycleDayDetails, 'dateUncertain'>
  /** The entry that is edited, as it was. */
  readonly replaces?: { readonly details: CycleDayDetails; readonly notes: string }
}

type PeriodFields = NonNullable<Extract<CycleChange, { kind: 'period' }>['data']['replaces']>

/**
 * Written in the same shape as the new fields, with missing notes as an empty string, so that an
 * untouched draft gives equal values on both sides.
 */
const recordedPeriod = (period: CyclePeriod): PeriodFields => ({
  startedOn: period.startedOn,
  endedOn: period.endedOn,
  flow: period.flow,
  notes: period.notes ?? '',
  exactDates: isExactPeriod(period),
})

/**
 * Takes out the record's id and source; whatever remains, `dateUncertain` included, counts as
 * details.
 */
function recordedDay({ recordId: _id, sourceLabel: _label, notes, ...details }: CycleDay) {
  return { details, notes }
}

/**
 * The dates of an existing period win over `date`, which only fills in the start of a new one. A
 * new period begins as exact.
 */
export function periodDraft(date: string, period?: CyclePeriod): PeriodDraft {
  const exact = !period || isExactPeriod(period)
  return {
    kind: 'period',
    recordId: period?.recordId ?? null,
    startedOn: period?.startedOn ?? date,
    endedOn: period?.endedOn ?? '',
    flow: period?.flow ?? MenstrualFlow.NotRecorded,
    notes: period?.notes ?? '',
    exact,
    asksExact: !exact,
    ...(period && { replaces: recordedPeriod(period) }),
  }
}

/**
 * The symptoms are copied, so that changing the draft leaves the loaded entry as it was.
 */
export const dayDraft = (date: string, entry?: CycleDay): DayDraft => ({
  kind: 'day',
  recordId: entry?.recordId ?? null,
  notes: entry?.notes ?? '',
  exact: !entry?.dateUncertain,
  asksExact: Boolean(entry?.dateUncertain),
  details: {
    date: entry?.date ?? date,
    flow: entry?.flow ?? null,
    symptoms: [...(entry?.symptoms ?? [])],
    mood: entry?.mood ?? null,
    ovulationTest: entry?.ovulationTest ?? null,
    basalTemperatureC: entry?.basalTemperatureC ?? null,
    cervicalMucus: entry?.cervicalMucus ?? null,
    sexualActivity: entry?.sexualActivity ?? null,
  },
  ...(entry && { replaces: recordedDay(entry) }),
})

/**
 * A period counts by its start alone. A day needs notes other than blanks, a symptom or one fact
 * that isn't null, so a `false` for sexual activity is content. The date is left out because it is
 * filled in from the beginning and would make every day count.
 */
export function hasContent(draft: PeriodDraft | DayDraft): boolean {
  if (draft.kind === 'period') return true
  const { date: _, symptoms, ...facts } = draft.details
  return draft.notes.trim() !== '' || symptoms.length > 0 || Object.values(facts).some((fact) => fact !== null)
}

export function changeOf(draft: PeriodDraft | DayDraft): CycleChange {
  const { recordId, notes, exact } = draft
  if (draft.kind === 'day') {
    const details = { ...draft.details, symptoms: [...draft.details.symptoms], dateUncertain: !exact }
    return { kind: 'day', data: { recordId, notes, details, replaces: draft.replaces } }
  }
  const { startedOn, endedOn, flow, replaces } = draft
  // The form holds an open end as an empty string, while the change wants null.
  const fields = { startedOn, endedOn: endedOn || null, flow, notes, exactDates: exact }
  return { kind: 'period', data: { recordId, ...fields, replaces } }
}

/**
 * 27.6 becomes 28. Null, 0 and 0.4 all end as null, which means no length was entered.
 */
const wholeDays = (days: number | null) => Math.round(days ?? 0) || null

export const settingsChange = (preferences: CyclePreferences, replaces: CyclePreferences): CycleChange => ({
  kind: 'settings',
  data: {
    replaces,
    preferences: {
      ...preferences,
      initialCycleDays: wholeDays(preferences.initialCycleDays),
      initialPeriodDays: wholeDays(preferences.initialPeriodDays),
    },
  },
})

/** Tells whether a gap was one long cycle; otherwise its days don't count. */
export const gapAnswer = (preferences: CyclePreferences, { startedOn }: CycleGap, isCycle: boolean): CycleChange =>
  settingsChange(
    {
      ...preferences,
      answeredGaps: [...(preferences.answeredGaps ?? []), { startedOn, isCycle }].slice(-mostAnsweredGaps),
    },
    preferences,
  )

/** The chosen codes after one was ticked or unticked, in the order of all codes. */
export const withChoice = <Code>(all: readonly Code[], chosen: readonly Code[], code: Code, on: boolean): Code[] =>
  all.filter((candidate) => (candidate === code ? on : chosen.includes(candidate)))
