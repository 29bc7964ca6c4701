/*
 * Chooses, names and words the planned sessions of a running plan for display. The functions share
 * no state: one picks and orders sessions, one gives a session a single state, and one writes its
 * planned ranges in the reader's unit and number format.
 */
import type { EnduranceRange } from '@/contract/endurance/endurancePrescription'
import type { RunningPlan } from '@/contract/reads/enduranceProgress'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { weekStart } from '@/foundation/dates/dayKeys'
import { formatHoursMinutes } from '@/foundation/formatting/activityFormats'
import type { Formatter } from '@/foundation/formatting/formatter'
import { unitTable } from '@/foundation/units/unit'

type Session = RunningPlan['sessions'][number]

/**
 * Day keys start with the year, so as text this comes after them.
 */
const afterEveryDay = '9'

/** Those of a week, else the open ones: the overdue first, then by date, those without one last. */
export const listedSessions = (sessions: readonly Session[], week?: string | null): Session[] =>
  sessions
    .filter(({ scheduledOn, overdue, upcoming }) =>
      week ? scheduledOn && weekStart(scheduledOn) === week : overdue || upcoming,
    )
    .sort(
      (first, second) =>
        Number(second.overdue) - Number(first.overdue) ||
        (first.scheduledOn ?? afterEveryDay).localeCompare(second.scheduledOn ?? afterEveryDay),
    )

/**
 * The first match wins, so the order is the rule: a substituted session that is also overdue reads
 * as substituted.
 */
export function sessionState(session: Session) {
  if (session.substituted) return 'substituted'
  if (session.matched) return 'matched'
  // Some occurrences have a record, but the session as a whole isn't matched.
  if (session.matchedOccurrences > 0) return 'partial'
  if (session.completedWithoutRecord) return 'unrecorded'
  if (session.status === PlanItemStatus.Skipped) return 'skipped'
  return session.overdue ? 'overdue' : 'upcoming'
}

/**
 * The set works on the written text, so bounds that differ but read alike are shown once: 5000 and
 * 5001 metres both give 5 in kilometres.
 */
const bounds = ({ lower, upper }: EnduranceRange, write: (bound: number) => string) =>
  [...new Set([write(lower), write(upper)])].join('–')

/** The planned distance and the planned time, as far as there are any. */
export function plannedAmounts(
  { distanceMeters, durationSeconds }: Pick<Session, 'distanceMeters' | 'durationSeconds'>,
  formatting: Formatter,
): string[] {
  const unit = formatting.measurements().distanceUnit
  const distance = (metres: number) =>
    formatting.number(unitTable.m.convert(metres, unitTable[unit]), { maximumFractionDigits: 2 })
  return [
    ...(distanceMeters ? [`${bounds(distanceMeters, distance)} ${unit}`] : []),
    ...(durationSeconds
      ? [`${bounds(durationSeconds, (seconds) => formatHoursMinutes(seconds, formatting))}\u00A0h`]
      : []),
  ]
}
