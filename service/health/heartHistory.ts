import type { VitalDailyPoint, VitalPoint, VitalSeries, VitalSource } from '@/contract/reads/vitals'
import type { RecordSource } from '@/contract/records/recordSource'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { groupBy } from '@/foundation/numbers/groupBy'
import { rounded } from '../snapshot/workspaceValue'
import type { Workspace } from '../storage/workspace'
import { type Observation, readingsOf } from './observations'

/** The longest stretch that the charts show. */
const daysInView = 84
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

/** One value for each day, with its range: averages count by their samples. */
function dailyPoints(readings: readonly Observation[], timezone: string): VitalDailyPoint[] {
  const days = groupBy(readings, ({ at }) => formatZonedDate(at, timezone))
  return [...days].map(([date, own]) => {
    const day = { minimum: Infinity, maximum: -Infinity, samples: 0 }
    let total = 0
    for (const { body } of own) {
      const { value, details } = body.data
      const sampleCount = details?.recording?.sampleCount ?? 1
      total += value * sampleCount
      day.samples += sampleCount
      day.minimum = Math.min(day.minimum, details?.recording?.minimum ?? value)
      day.maximum = Math.max(day.maximum, details?.recording?.maximum ?? value)
    }
    return {
      ...day,
      date,
      value: rounded(total / day.samples),
      recordings: own.length,
      sources: bySourceOf(own).map(({ source }) => source),
    }
  })
}

/** The last weeks of a heart measurement. */
export function heartHistory(workspace: Workspace, metric: string): VitalSeries | undefined {
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const fromOn = addDays(today, 1 - daysInView)
  const recent = readingsOf(workspace, metric, spanOfDays(fromOn, addDays(today, 1), timezone))
  const latest = recent.at(-1)
  if (!latest) return undefined
  const bySource = bySourceOf(recent)
  const mainSource = toVitalSource(latest.body.source)
  const pointsOf = (own: readonly Observation[]) => own.slice(-mostPoints).map((reading) => toPoint(reading, timezone))
  // The single readings are cut to the newest; the days still cover the whole stretch.
  const needsDays = recent.length > mostPoints || recent.some(({ body }) => body.data.details?.recording)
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
