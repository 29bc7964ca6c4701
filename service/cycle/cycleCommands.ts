import { isDeepStrictEqual } from 'node:util'
import type { CycleCommand, CycleRead } from '@/contract/records/cycle'
import { ProfileFactCode } from '@/contract/records/profileFacts'
import { startOfDay } from '@/foundation/dates/wallClock'
import { cycleConflict } from '@/foundation/health/cycleEntries'
import { Refusal } from '../http/refusal'
import { replaceFact } from '../profile/profileFacts'
import { correctRecord, retractRecord } from '../records/records'
import type { Workspace } from '../storage/workspace'
import { inKeptYears } from '../storage/years'
import { textOf } from '../wording/texts'
import { refusalFor } from '../wording/refusalFor'
import { cycleRead } from './cycleRead'
import { cycleDayKind, cyclePreferencesKind, dayInstant, type PeriodData, periods } from './cycleRecords'

type DataOf<Kind> = Extract<CycleCommand, { kind: Kind }>['data']

const gone = (workspace: Workspace) =>
  refusalFor(workspace, 404, {
    en: 'This entry no longer exists.',
    de: 'Diesen Eintrag gibt es nicht mehr.',
  })

function savePeriod(workspace: Workspace, { recordId, startedOn, endedOn, flow, notes, exactDates }: DataOf<'period'>) {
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
  const { notes: _, approximate: __, ...before } = stored.body.data
  correctRecord(workspace, recordId, { ...before, ...data }, before.startedOn === startedOn ? {} : { movedTo: at })
}

function saveDay(workspace: Workspace, { recordId, details, notes, replaces }: DataOf<'day'>) {
  const entry = { ...details, symptoms: [...new Set(details.symptoms)], notes }
  if (recordId === null) return void workspace.add(cycleDayKind, dayInstant(details.date), entry)
  const stored = workspace.get(cycleDayKind, recordId)
  if (!stored) throw gone(workspace)
  const { sourceLabel: _, notes: notesBefore, ...before } = stored.body
  if (replaces && !isDeepStrictEqual(replaces, { details: before, notes: notesBefore }))
    throw refusalFor(workspace, 409, {
      en: 'This entry has been changed in the meantime. Close it and open it again to see how it stands now.',
      de: 'Dieser Eintrag wurde inzwischen geändert. Schließe ihn und öffne ihn erneut, um den aktuellen Stand zu sehen.',
    })
  const { dateUncertain: __, ...kept } = stored.body
  workspace.save(cycleDayKind, recordId, { ...kept, ...entry }, dayInstant(details.date))
}

function remove(workspace: Workspace, recordId: number) {
  if (periods.find(workspace, recordId)) retractRecord(workspace, recordId)
  else if (workspace.get(cycleDayKind, recordId)) workspace.remove(cycleDayKind, recordId)
  else throw gone(workspace)
}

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
  else if (kind === 'settings') workspace.saveSetting(cyclePreferencesKind, data.preferences)
  else if (kind === 'remove') remove(workspace, data.recordId)
  else replaceFact(workspace, ProfileFactCode.CycleFactors, data.factors.length > 0 ? [...new Set(data.factors)] : null)
  return cycleRead(workspace, 'whole')
}
