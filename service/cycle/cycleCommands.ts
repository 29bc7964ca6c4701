/*
 * Carries out one change to the cycle data and returns the whole cycle read anew. A command is
 * first held against the state before it, so a day in the future or a conflict is refused before
 * anything is written. Then its kind decides which helper or setting takes the data. Edits that
 * bring along the values they replace are compared or merged with what is stored, so that a change
 * made elsewhere in the meantime isn't silently lost.
 */
import { isDeepStrictEqual } from 'node:util'
import { type CycleCommand, type CycleRead, mostAnsweredGaps } from '@/contract/records/cycle'
import { ProfileFactCode } from '@/contract/records/profileFacts'
import { RecordType } from '@/contract/records/timelineEntity'
import { startOfDay } from '@/foundation/dates/wallClock'
import { cycleConflict } from '@/foundation/health/cycleEntries'
import { withOthersChanges } from '@/contract/sync/withOthersChanges'
import { rememberRemoved } from '../connections/removedImports'
import { lastBirth } from '../health/lastBirth'
import { Refusal } from '../http/refusal'
import { replaceFact } from '../profile/profileFacts'
import { correctRecord, retractRecord } from '../records/records'
import type { Workspace } from '../storage/workspace'
import { inKeptYears } from '../storage/years'
import { textOf } from '../wording/texts'
import { changedMeanwhile, refusalFor } from '../wording/refusalFor'
import { cycleRead } from './cycleRead'
import {
  cycleDayKind,
  cyclePreferences,
  cyclePreferencesKind,
  dayInstant,
  type PeriodData,
  periods,
} from './cycleRecords'

type DataOf<Kind> = Extract<CycleCommand, { kind: Kind }>['data']

const gone = (workspace: Workspace) =>
  refusalFor(workspace, 404, {
    en: 'This entry no longer exists.',
    de: 'Diesen Eintrag gibt es nicht mehr.',
  })

function savePeriod(
  workspace: Workspace,
  { recordId, startedOn, endedOn, flow, notes, exactDates, replaces }: DataOf<'period'>,
) {
  // Blank notes and exact dates leave no key behind, so absence is what stands for them in
  // storage.
  const data: PeriodData = {
    startedOn,
    endedOn,
    flow,
    ...(notes.trim() && { notes }),
    ...(!exactDates && { approximate: true }),
  }
  const at = startOfDay(startedOn, workspace.person().timezone)
  if (recordId === null) return void periods.add(workspace, at, data)
  const stored = periods.find(workspace, recordId)
  if (!stored) throw gone(workspace)
  // These two are told by being there.
  const { notes: notesBefore = '', approximate = false, ...before } = stored.body.data
  const { startedOn: from, endedOn: until, flow: flowBefore } = before
  // The stored period in the form in which `replaces` describes it, with the absent keys turned
  // back into empty notes and exact dates. Without that, an untouched period would look changed.
  const shown = { startedOn: from, endedOn: until, flow: flowBefore, notes: notesBefore, exactDates: !approximate }
  if (replaces && !isDeepStrictEqual(replaces, shown)) throw changedMeanwhile(workspace)
  // `before` comes without notes and approximate because a spread can't delete a key: notes that
  // were just cleared would otherwise survive from the old record. The instant is passed only if
  // the start day differs, so editing the flow alone asks for no move.
  correctRecord(workspace, recordId, { ...before, ...data }, before.startedOn === startedOn ? {} : { movedTo: at })
}

function saveDay(workspace: Workspace, { recordId, details, notes, replaces }: DataOf<'day'>) {
  const entry = { ...details, symptoms: [...new Set(details.symptoms)], notes }
  if (recordId === null) return void workspace.add(cycleDayKind, dayInstant(details.date), entry)
  const stored = workspace.get(cycleDayKind, recordId)
  if (!stored) throw gone(workspace)
  const { sourceLabel: _, notes: notesBefore, ...before } = stored.body
  if (replaces && !isDeepStrictEqual(replaces, { details: before, notes: notesBefore }))
    throw changedMeanwhile(workspace)
  // The old uncertainty about the date isn't carried over, while a source label stays with the
  // entry.
  const { dateUncertain: __, ...kept } = stored.body
  workspace.save(cycleDayKind, recordId, { ...kept, ...entry }, dayInstant(details.date))
}

/**
 * An id may belong to a period or to a day entry, so both are tried before the entry counts as
 * gone. Only periods are remembered as removed, and of those only imported ones, which
 * `rememberRemoved` checks itself.
 */
function remove(workspace: Workspace, recordId: number) {
  const period = periods.find(workspace, recordId)
  if (period) {
    retractRecord(workspace, recordId)
    rememberRemoved(workspace, RecordType.MenstrualPeriod, period)
  } else if (workspace.get(cycleDayKind, recordId)) workspace.remove(cycleDayKind, recordId)
  else throw gone(workspace)
}

/**
 * A period without an end gives its start twice. Commands without dates give an empty list and so
 * pass the check for future days.
 */
function datesOf({ kind, data }: CycleCommand): string[] {
  if (kind === 'period') return [data.startedOn, data.endedOn ?? data.startedOn]
  return kind === 'day' ? [data.details.date] : []
}

export function changeCycle(workspace: Workspace, command: CycleCommand): CycleRead | null {
  const refusal = (key: string) => new Refusal(422, textOf(workspace.person().locale, key))
  const before = cycleRead(workspace, 'whole')
  if (!before) throw refusal('cycle.unavailable')
  if (datesOf(command).some((date) => inKeptYears(workspace, date) > before.today)) throw refusal('cycle.futureDay')
  const conflict = cycleConflict(before, command)
  if (conflict) throw refusal(conflict)

  const { kind, data } = command
  if (kind === 'period') savePeriod(workspace, data)
  else if (kind === 'day') saveDay(workspace, data)
  else if (kind === 'settings') {
    const preferences = withOthersChanges(cyclePreferences(workspace), data.preferences, data.replaces)
    // Keeps the end of the list when there are too many answers, so the earliest in it drop out
    // first.
    const answeredGaps = preferences.answeredGaps?.slice(-mostAnsweredGaps)
    workspace.saveSetting(cyclePreferencesKind, { ...preferences, answeredGaps })
  } else if (kind === 'remove') remove(workspace, data.recordId)
  else {
    const factors = [...new Set(withOthersChanges(before.factors, data.factors, data.replaces))]
    // After a birth, none of them is news too: the child isn't breastfed.
    const isNews = factors.length > 0 || lastBirth(workspace) !== null
    // An empty list is stored only after a birth, where its date matters: once told no earlier
    // than the birth, it stops `currentFactors` from assuming breastfeeding.
    replaceFact(workspace, ProfileFactCode.CycleFactors, isNews ? factors : null)
  }
  return cycleRead(workspace, 'whole')
}
