import { RecordType } from '@/contract/records/timelineEntity'
import type { ConnectedService } from '@/contract/records/vocabulary'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { dayMilliseconds, minutesAfter } from '@/foundation/dates/instants'
import { type ObservationData, readingsOf } from '../health/observations'
import { type TrainingData, trainings } from '../movement/trainings'
import { listRecords, type StoredRecord } from '../records/records'
import type { Stored, Workspace } from '../storage/workspace'
import { directOrigin, type OwnRecord } from './importedRecords'

export type Twin = Pick<Stored<unknown>, 'id' | 'at'>

interface Time {
  readonly start: number
  readonly end: number
}

/** A source tells these once for a day, but its routes may date them differently. */
const toldOnceADay: ReadonlySet<string> = new Set([
  'step_count',
  'resting_heart_rate',
  'heart_rate_variability',
  'respiratory_rate',
  'vo2_max',
  'basal_metabolic_rate',
])

/** The routes of a source may differ by this much on when a single value was measured. */
const toleranceMinutes = 10
/** So much of the shorter one do two records of one thing have in common. */
const leastShare = 0.5

const lasting = (start: number, minutes: number): Time => ({ start, end: start + minutes * 60_000 })
const momentAt = (at: string): Time => lasting(Date.parse(at) - toleranceMinutes * 60_000, 2 * toleranceMinutes)

function timeOfReading(at: string, { details }: ObservationData): Time {
  const recording = details?.sleep ?? details?.recording
  return recording ? { start: Date.parse(recording.startedAt), end: Date.parse(recording.endedAt) } : momentAt(at)
}

function timeOfTraining(at: string, { durationMinutes, details }: TrainingData): Time {
  const minutes = details.elapsedMinutes ?? durationMinutes
  return minutes ? lasting(Date.parse(at), minutes) : momentAt(at)
}

function sharedPart(one: Time, other: Time): number {
  const shared = Math.min(one.end, other.end) - Math.max(one.start, other.start)
  return shared / Math.min(one.end - one.start, other.end - other.start)
}

type FromSource = Stored<Pick<StoredRecord, 'source'>>

/** The phone and the cloud know one night under two ids: what the source's other route has brought of it already. */
export function twinOf(
  workspace: Workspace,
  own: OwnRecord,
  service: ConnectedService,
  origin: string,
): Twin | undefined {
  const dayBefore = new Date(Date.parse(own.at) - dayMilliseconds).toISOString()
  const span = { from: dayBefore, before: minutesAfter(own.at, 1440) }
  const isDirect = (name: string | undefined) => name === undefined || name === directOrigin
  const isOfOtherRoute = ({ body: { source } }: FromSource) => {
    const other = source?.dataOriginPackageName
    return source?.connectedService === service && other !== origin && (isDirect(other) || isDirect(origin))
  }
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

  if (own.type === RecordType.Training) {
    const known = trainings.list(workspace, span)
    return closest(known, timeOfTraining(own.at, own.data), ({ at, body }) => timeOfTraining(at, body.data))
  }
  if (own.type !== RecordType.Observation) {
    return closest(listRecords(workspace, own.type, span), momentAt(own.at), ({ at }) => momentAt(at))
  }
  const { metricCode } = own.data
  const known = readingsOf(workspace, metricCode, span)
  if (!toldOnceADay.has(metricCode)) {
    return closest(known, timeOfReading(own.at, own.data), ({ at, body }) => timeOfReading(at, body.data))
  }
  const { timezone } = workspace.person()
  const day = formatZonedDate(own.at, timezone)
  return known.find((reading) => isOfOtherRoute(reading) && formatZonedDate(reading.at, timezone) === day)
}
