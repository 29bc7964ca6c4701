import type { VitalDailyPoint, VitalPoint, VitalSeries, VitalSource } from '@/contract/reads/vitals'
import type { RecordSource } from '@/contract/records/recordSource'
import { addDays, dayOf, startOfDay } from '../days'
import { rounded } from '../estimates'
import { groupBy } from '../groupBy'
import { sum } from '../statistics'
import type { Workspace } from '../storage/workspace'
import { type Observation, readingsOf } from './observations'

/** The longest stretch that the charts show. */
const daysInView = 84

const keyOf = (source: RecordSource | null): string => source?.connectedService ?? source?.label ?? 'recorded'

const toVitalSource = (source: RecordSource | null): VitalSource => ({
  key: keyOf(source),
  label: source?.label ?? null,
  connectedService: source?.connectedService ?? null,
  dataOriginPackageName: source?.dataOriginPackageName ?? null,
})

function toPoint({ id, at, body: { data } }: Observation, timezone: string): VitalPoint {
  const { recording, context } = data.details ?? {}
  return {
    date: dayOf(at, timezone),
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
  const days = groupBy(readings, ({ at }) => dayOf(at, timezone))
  return [...days].map(([date, own]) => {
    const counted = own.map(({ body: { data } }) => ({ value: data.value, ...data.details?.recording }))
    const samples = sum(counted.map(({ sampleCount = 1 }) => sampleCount))
    const total = sum(counted.map(({ value, sampleCount = 1 }) => value * sampleCount))
    return {
      date,
      value: rounded(total / samples),
      minimum: Math.min(...counted.map(({ value, minimum = value }) => minimum)),
      maximum: Math.max(...counted.map(({ value, maximum = value }) => maximum)),
      recordings: own.length,
      samples,
      sources: [...new Map(own.map(({ body }) => [keyOf(body.source), toVitalSource(body.source)])).values()],
    }
  })
}

/** The last weeks of a heart measurement. */
export function heartHistory(workspace: Workspace, metric: string): VitalSeries | undefined {
  const { timezone } = workspace.person()
  const today = dayOf(workspace.now, timezone)
  const fromOn = addDays(today, 1 - daysInView)
  const recent = readingsOf(workspace, metric, { from: startOfDay(fromOn, timezone) })
  const latest = recent.at(-1)
  if (!latest) return undefined
  const sources = new Map(recent.map(({ body }) => [keyOf(body.source), toVitalSource(body.source)]))
  const bySource = [...sources.values()].map((source) => ({
    source,
    readings: recent.filter(({ body }) => keyOf(body.source) === source.key),
  }))
  const mainSource = toVitalSource(latest.body.source)
  const pointsOf = (own: readonly Observation[]) => own.map((reading) => toPoint(reading, timezone))
  const isAveraged = recent.some(({ body }) => body.data.details?.recording)
  return {
    fromOn,
    throughOn: today,
    source: mainSource,
    points: pointsOf(recent.filter(({ body }) => keyOf(body.source) === mainSource.key)),
    ...(bySource.length > 1 && {
      series: bySource.map(({ source, readings: own }) => ({ source, points: pointsOf(own) })),
    }),
    ...(isAveraged && {
      daily: {
        points: dailyPoints(recent, timezone),
        series: bySource.map(({ source, readings: own }) => ({ source, points: dailyPoints(own, timezone) })),
      },
    }),
  }
}
