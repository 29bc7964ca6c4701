/*
 * Looks for a record that the same source has already brought by its other route, so that one
 * night or workout isn't stored twice. Trainings are matched by `recordingsLike`, metrics told
 * once a day by their date, and everything else by how much of the time the two share. For the
 * last group, records that the person has removed are searched when no stored one fits.
 */
import { RecordType } from '@/contract/records/timelineEntity'
import type { ConnectedService } from '@/contract/records/vocabulary'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { dayMilliseconds, minutesAfter } from '@/foundation/dates/instants'
import { readingsOf } from '../health/observations'
import { recordingsLike } from '../movement/sessions'
import { listRecords, type StoredRecord } from '../records/records'
import type { Stored, Workspace } from '../storage/workspace'
import { directOrigin, type OwnRecord } from './importedRecords'
import { momentAt, removedImportKind, type Time, timeOfReading } from './removedImports'

export type Twin = Pick<Stored<unknown>, 'id' | 'at'>

/** A source tells these once for a day, but its routes may date them differently. */
const toldOnceADay: ReadonlySet<string> = new Set([
  'step_count',
  'resting_heart_rate',
  'heart_rate_variability',
  'respiratory_rate',
  'vo2_max',
  'basal_metabolic_rate',
])

/** So much of the shorter one do two records of one thing have in common. */
const leastShare = 0.5

/**
 * Measured against the shorter time, so a record that lies wholly inside another shares 1. Eight
 * hours and ten hours with six in common give 6 / 8 = 0.75. Times that don't touch give 0 or less,
 * which falls below the least share.
 */
function sharedPart(one: Time, other: Time): number {
  const shared = Math.min(one.end, other.end) - Math.max(one.start, other.start)
  return shared / Math.min(one.end - one.start, other.end - other.start)
}

type FromSource = { readonly body: Pick<StoredRecord, 'source'> }

/**
 * The phone and the cloud know one night under two ids: what the source's other route has brought of it already, even if
 * the person has removed that since.
 */
export function twinOf(
  workspace: Workspace,
  own: OwnRecord,
  service: ConnectedService,
  origin: string,
): Twin | undefined {
  // The search covers a day before and a day after the record's instant, since the routes may date
  // one thing differently.
  const dayBefore = new Date(Date.parse(own.at) - dayMilliseconds).toISOString()
  const span = { from: dayBefore, before: minutesAfter(own.at, 1440) }
  // A source without a package name counts as direct, like one from the cloud.
  const isDirect = (name: string | undefined) => name === undefined || name === directOrigin
  // One of the two must have come directly. Records of two different apps on the phone aren't
  // twins, even at the same time.
  const isOfOtherRoute = ({ body: { source } }: FromSource) => {
    const other = source?.dataOriginPackageName
    return source?.connectedService === service && other !== origin && (isDirect(other) || isDirect(origin))
  }
  // Of the records from the other route that share enough time, the one that shares the most.
  const closest = <Record extends FromSource>(
    records: readonly Record[],
    time: Time,
    timeOf: (record: Record) => Time,
  ) =>
    records
      .filter(isOfOtherRoute)
      .map((record) => ({ record, share: sharedPart(time, timeOf(record)) }))
      .filter(({ share }) => share >= leastShare)
      .sort((a, b) => b.share - a.share)[0]?.record

  const removedOf = (subject: string, time: Time): Twin | undefined => {
    const removed = workspace.list(removedImportKind, span).filter(({ body }) => body.subject === subject)
    const twin = closest(removed, time, ({ body }) => body)
    // The id is that of the removed record itself, not of the note about its removal.
    return twin && { id: twin.body.recordId, at: twin.at }
  }

  if (own.type === RecordType.Training) {
    const twin = recordingsLike(workspace, { at: own.at, body: { data: own.data, source: null } }).find((other) =>
      isOfOtherRoute({ body: other }),
    )
    return twin && { id: twin.id, at: new Date(twin.told.start).toISOString() }
  }
  if (own.type !== RecordType.Observation) {
    const time = momentAt(own.at)
    const known = listRecords(workspace, own.type, span)
    // A record that is still there goes before a removed one.
    return closest(known, time, ({ at }) => momentAt(at)) ?? removedOf(own.type, time)
  }
  const { metricCode } = own.data
  const known = readingsOf(workspace, metricCode, span)
  if (!toldOnceADay.has(metricCode)) {
    const time = timeOfReading(own.at, own.data)
    return closest(known, time, ({ at, body }) => timeOfReading(at, body.data)) ?? removedOf(metricCode, time)
  }
  // These are compared by their day in the account's time zone, without a look at how much time
  // they share.
  const { timezone } = workspace.person()
  const day = formatZonedDate(own.at, timezone)
  return known.find((reading) => isOfOtherRoute(reading) && formatZonedDate(reading.at, timezone) === day)
}
