import type { VitalDailyPoint, VitalPoint, VitalSeries, VitalSource } from '@/contract/reads/vitals'
import type { RecordSource } from '@/contract/records/recordSource'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { groupBy } from '@/foundation/numbers/groupBy'
import { mean, sum } from '@/foundation/numbers/statistics'
import { rounded } from '../snapshot/workspaceValue'
import type { Workspace } from '../storage/workspace'
import { type Observation, readingsOf } from './observations'

const mostPoints = 370

const keyOf = (source: RecordSource | null): string => source?.connectedService ?? source?.label ?? 'recorded'

const toVitalSource = (source: RecordSource | null): VitalSource => ({
  key: keyOf(source),
  label: source?.label ?? null,
  connectedService: source?.connectedService ?? null,
  dataOriginPackageName: source?.dataOriginPackageName ?? null,
})

const bySourceOf = (readings: readonly Observation[]) =>
  [...groupBy(readings, ({ body }) => keyOf(body.source)).values()].map((own) => ({
    source: toVitalSource(own.at(-1)?.body.source ?? null),
    readings: own,
  }))

function toPoint({ id, at, body: { data } }: Observation, timezone: string): VitalPoint {
  const { recording, context } = data.details ?? {}
  return {
    date: formatZonedDate(at, timezone),
    value: data.value,
    lower: data.lower ?? null,
    upper: data.upper ?? null,
    observedAt: at,
    recordId: id,
    ...(context && { measurementContext: context }),
    recording: recording
      ? { startedAt: recording.startedAt, endedAt: recording.endedAt, sampleCount: recording.sampleCount }
      : null,
  }
}

const samplesOf = ({ body }: Observation): number => body.data.details?.recording?.sampleCount ?? 1

const meanBySamples = (readings: readonly Observation[]): number =>
  sum(readings.map((reading) => reading.body.data.value * samplesOf(reading))) / sum(readings.map(samplesOf))

/** One value for each day, with its range. Within a source averages count by their samples; sources count equally. */
function dailyPoints(readings: readonly Observation[], timezone: string): VitalDailyPoint[] {
  const days = groupBy(readings, ({ at }) => formatZonedDate(at, timezone))
  return [...days].map(([date, own]) => {
    const range = { minimum: Infinity, maximum: -Infinity }
    for (const { body } of own) {
      const { value, details } = body.data
      range.minimum = Math.min(range.minimum, details?.recording?.minimum ?? value)
      range.maximum = Math.max(range.maximum, details?.recording?.maximum ?? value)
    }
    const bySource = bySourceOf(own)
    return {
      ...range,
      date,
      value: rounded(mean(bySource.map((ofSource) => meanBySamples(ofSource.readings)))),
      recordings: own.length,
      samples: sum(own.map(samplesOf)),
      sources: bySource.map(({ source }) => source),
    }
  })
}

/** The last weeks of a heart measurement. */
export function heartHistory(workspace: Workspace, metric: string, weeks = 12): VitalSeries | undefined {
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const fromOn = addDays(today, 1 - 7 * weeks)
  const recent = readingsOf(workspace, metric, spanOfDays(fromOn, addDays(today, 1), timezone))
  const latest = recent.at(-1)
  if (!latest) return undefined
  const bySource = bySourceOf(recent)
  const mainSource = toVitalSource(latest.body.source)
  const pointsOf = (own: readonly Observation[]) => own.slice(-mostPoints).map((reading) => toPoint(reading, timezone))
  // The single readings are cut to the newest; the days still cover the whole stretch.
  const needsDays =
    bySource.length > 1 || recent.length > mostPoints || recent.some(({ body }) => body.data.details?.recording)
  const days = needsDays && dailyPoints(recent, timezone)
  return {
    fromOn,
    throughOn: today,
    source: mainSource,
    points: pointsOf(recent.filter(({ body }) => keyOf(body.source) === mainSource.key)),
    ...(bySource.length > 1 && {
      series: bySource.map(({ source, readings: own }) => ({ source, points: pointsOf(own) })),
    }),
    ...(days && {
      daily: {
        points: days,
        series: bySource.map(({ source, readings: own }) => ({
          source,
          points: bySource.length === 1 ? days : dailyPoints(own, timezone),
        })),
      },
    }),
  }
}
