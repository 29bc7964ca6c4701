/*
 * Reduces measured sessions to their movement and adds them up over periods. First sessions()
 * picks a source for minutes and energy and gives each session a day in the person's time zone;
 * its results then go to weeks() or sevenDayPeriods(), which cut the time into spans and leave the
 * adding to period(). Nothing is stored between calls. A measure that is not known stays null or
 * is marked partial and is never taken as zero.
 */
import { SessionDomain } from '@/contract/records/timelineEntity'
import { addDays, formatZonedDate, weekStart } from '../dates/dayKeys'
import { compareInstants } from '../dates/instants'
import { type BoundedValue, sumBoundedValues } from '../estimates/boundedValue'
import { estimateAggregator, estimateOf } from '../estimates/estimate'
import { type FieldAmount, fieldTotalValue } from '../estimates/fieldTotalValue'
import { preferRecordedEnergy, type SessionEnergy } from '../estimates/recordedEnergy'

type Estimated = BoundedValue & { readonly coverageProbability?: number | null }

interface MeasuredExercise {
  readonly domainCode: SessionDomain
  readonly values: readonly FieldAmount[]
  readonly entries: readonly { readonly values: readonly FieldAmount[] }[]
  readonly energy: BoundedValue | null
}

export interface MeasuredSession {
  readonly recordId: number
  readonly occurredAt: string
  readonly title: string
  readonly exercises: readonly MeasuredExercise[]
  /**
   * Metrics describe the session as a whole. The duration metric is used as minutes, whereas the
   * duration of an exercise is in seconds.
   */
  readonly metrics: readonly (Estimated &
    Pick<SessionEnergy, 'recordingMethod' | 'uncertaintyKind'> & { readonly metricCode: string })[]
}

export type ActivityMeasures = Readonly<Record<'minutes' | 'energy' | 'totalEnergy', Estimated | null>>

/**
 * A measure may be absent, which a period total treats the same as null.
 */
export interface ActivitySession extends Partial<ActivityMeasures> {
  readonly recordId: number
  readonly date: string
}

/**
 * Derived from the method, so a change to the object it returns changes this type as well.
 */
export type ActivityPeriod = ReturnType<MovementSessionPeriods['period']>

const exact = (value: number | null): BoundedValue | null =>
  value === null ? null : { value, lower: null, upper: null }

/**
 * The exercise's own value comes first, and its entries are only added up when it has none. Adding
 * both would count the same effort twice.
 */
function fieldTotal(exercises: readonly MeasuredExercise[], fieldCode: string): BoundedValue | null {
  const totalOf = ({ values }: Pick<MeasuredExercise, 'values'>) => exact(fieldTotalValue(values, fieldCode))
  return sumBoundedValues(
    exercises.map((exercise) => totalOf(exercise) ?? sumBoundedValues(exercise.entries.map(totalOf))),
  )
}

function periodTotal(values: readonly (Estimated | null | undefined)[]): Estimated | null {
  // Missing values disappear here; comparing the two lengths further down is what marks the total
  // as partial.
  const known = values.flatMap((value) => value ?? [])
  const total = estimateAggregator.sum(known.map(estimateOf))
  if (!total) return null
  // Bounds are passed on only if some known value has one, so a total of plain numbers doesn't
  // appear to have a range.
  const isBounded = known.some(({ lower, upper }) => lower !== null || upper !== null)
  // The optional keys are left out altogether where they don't apply, not set to false or
  // undefined. One missing or partial value is enough to make the total partial.
  return {
    value: total.value,
    lower: isBounded ? total.lower : null,
    upper: isBounded ? total.upper : null,
    ...(total.coverageProbability !== undefined && { coverageProbability: total.coverageProbability }),
    ...(known.some(({ estimated }) => estimated) && { estimated: true }),
    ...((known.length < values.length || known.some(({ partial }) => partial)) && { partial: true }),
  }
}

/** How much a person moved, by session and over periods. */
export class MovementSessionPeriods {
  /** Oldest first. Of a session that holds practices too, only its movement counts. */
  sessions({ sessions, asOf, timezone }: { sessions: readonly MeasuredSession[]; asOf: string; timezone: string }) {
    // A session exactly at asOf still counts. An unreadable time parses to NaN, fails the
    // comparison and is dropped.
    const past = sessions.filter(({ occurredAt }) => Date.parse(occurredAt) <= Date.parse(asOf))
    // Of sessions with the same recordId the last in the list wins. Equal instants are ordered by
    // recordId, so the result doesn't depend on the order of the input.
    return [...new Map(past.map((session) => [session.recordId, session])).values()]
      .sort((a, b) => compareInstants(a.occurredAt, b.occurredAt) || a.recordId - b.recordId)
      .flatMap(({ recordId, occurredAt, title, exercises, metrics }) => {
        const movement = exercises.filter(({ domainCode }) => domainCode === SessionDomain.Movement)
        const mixedDomains = movement.length < exercises.length
        // A session without any exercises is not mixed, so it passes and can still count by its
        // metrics.
        if (mixedDomains && movement.length === 0) return []
        // The metrics of a mixed session can't be split between movement and practice, so they are
        // ignored and only the exercises speak.
        const metric = (code: string) =>
          mixedDomains ? null : (metrics.find(({ metricCode }) => metricCode === code) ?? null)
        const seconds = fieldTotal(movement, 'duration')
        // Minutes prefer the session's metric and fall back to the exercises, where 1800 seconds
        // become 30. Total energy has no metric to prefer and comes from the exercises alone.
        const measures: ActivityMeasures = {
          minutes: metric('duration') ?? (seconds && { ...seconds, value: seconds.value / 60 }),
          energy: preferRecordedEnergy(sumBoundedValues(movement.map(({ energy }) => energy)), metric('active_energy')),
          totalEnergy: fieldTotal(movement, 'total_energy'),
        }
        return { recordId, occurredAt, date: formatZonedDate(occurredAt, timezone), title, ...measures, mixedDomains }
      })
  }

  period(sessions: readonly ActivitySession[], { startOn, endOn }: { startOn: string; endOn: string }) {
    // Both ends are included. Day keys sort as text in the order of time, so comparing strings is
    // enough.
    const own = sessions.filter(({ date }) => date >= startOn && date <= endOn)
    const total = (measure: keyof ActivityMeasures) => periodTotal(own.map((session) => session[measure]))
    // Counts only sessions that are fully measured. One with a partial value adds to the total but
    // not to this count, while a measured value of 0 does count, since the test is on the object.
    const measured = (measure: keyof ActivityMeasures) =>
      own.filter((session) => session[measure] && !session[measure].partial).length
    return {
      startsOn: startOn,
      endsOn: endOn,
      sessions: own.length,
      activeDays: new Set(own.map(({ date }) => date)).size,
      minutes: total('minutes'),
      energy: total('energy'),
      totalEnergy: total('totalEnergy'),
      sessionsWithMinutes: measured('minutes'),
      sessionsWithEnergy: measured('energy'),
      sessionsWithTotalEnergy: measured('totalEnergy'),
      recordIds: own.map(({ recordId }) => recordId),
    }
  }

  /** From Monday; the last one ends with the last day. */
  weeks(sessions: readonly ActivitySession[], from: string, through: string): ActivityPeriod[] {
    const weeks: ActivityPeriod[] = []
    // The first week starts on the Monday on or before from, so it can include days ahead of from,
    // and sessions on those days count.
    for (let startOn = weekStart(from); startOn <= through; startOn = addDays(startOn, 7)) {
      const sunday = addDays(startOn, 6)
      // Only the last week can be cut: through 10 March, the week of the 9th ends on the 10th.
      weeks.push(this.period(sessions, { startOn, endOn: sunday < through ? sunday : through }))
    }
    return weeks
  }

  /** Whole blocks of seven days, the last of which ends with the last day. */
  sevenDayPeriods(sessions: readonly ActivitySession[], from: string, through: string): ActivityPeriod[] {
    const periods: ActivityPeriod[] = []
    // Runs backwards from the last day and stops at the first block that would begin before from,
    // so leftover early days are in no block. Fewer than seven days give an empty list.
    for (let startOn = addDays(through, -6); startOn >= from; startOn = addDays(startOn, -7)) {
      // Put in front because the loop goes back in time; the result is oldest first like that of
      // weeks().
      periods.unshift(this.period(sessions, { startOn, endOn: addDays(startOn, 6) }))
    }
    return periods
  }
}
