import type { VitalDailyPoint, VitalPoint, VitalSeries, VitalSource } from '@/contract/reads/vitals'
import type { RecordSource } from '@/contract/records/recordSource'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { spanOfDays, startOfDay } from '@/foundation/dates/wallClock'
import { recoverySignalThresholds } from '@/foundation/health/recoverySignals'
import { groupBy } from '@/foundation/numbers/groupBy'
import { mean, sum } from '@/foundation/numbers/statistics'
import { rounded } from '../snapshot/workspaceValue'
import type { Workspace } from '../storage/workspace'
import { withoutOtherDevices } from './countedReadings'
import { type Observation, readingsOf } from './observations'
import { sourceKey } from './sourceUse'

const mostPoints = 370
const comparedDays = recoverySignalThresholds.recentDays + recoverySignalThresholds.baselineDays

const toVitalSource = (source: RecordSource | null): VitalSource => ({
  key: sourceKey(source),
  label: source?.label ?? null,
  connectedService: source?.connectedService ?? null,
  dataOriginPackageName: source?.dataOriginPackageName ?? null,
})

const bySourceOf = (readings: readonly Observation[]) =>
  [...groupBy(readings, ({ body }) => sourceKey(body.source)).values()].map((own) => ({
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

/** One source's value for each day, with its range: averages count by their samples. Not yet rounded. */
function daysOfSource(source: VitalSource, readings: readonly Observation[], timezone: string): VitalDailyPoint[] {
  const sources = [source]
  return [...groupBy(readings, ({ at }) => formatZonedDate(at, timezone))].map(([date, own]) => {
    let [minimum, maximum, total, samples] = [Infinity, -Infinity, 0, 0]
    for (const reading of own) {
      const { value, details } = reading.body.data
      minimum = Math.min(minimum, details?.recording?.minimum ?? value)
      maximum = Math.max(maximum, details?.recording?.maximum ?? value)
      total += value * samplesOf(reading)
      samples += samplesOf(reading)
    }
    return { date, value: total / samples, minimum, maximum, recordings: own.length, samples, sources }
  })
}

/** Sources count equally. */
const daysOfAll = (ofSources: readonly VitalDailyPoint[]): VitalDailyPoint[] =>
  [...groupBy(ofSources, ({ date }) => date)]
    .map(([date, own]) => ({
      date,
      value: mean(own.map(({ value }) => value)),
      minimum: Math.min(...own.map(({ minimum }) => minimum)),
      maximum: Math.max(...own.map(({ maximum }) => maximum)),
      recordings: sum(own.map(({ recordings }) => recordings)),
      samples: sum(own.map(({ samples }) => samples)),
      sources: own.flatMap(({ sources }) => sources),
    }))
    .sort((a, b) => (a.date < b.date ? -1 : 1))

const roundedDays = (days: readonly VitalDailyPoint[]) => days.map((day) => ({ ...day, value: rounded(day.value) }))

function dailyOf(bySource: ReturnType<typeof bySourceOf>, timezone: string): VitalSeries['daily'] {
  const series = bySource.map(({ source, readings }) => ({ source, points: daysOfSource(source, readings, timezone) }))
  const days = series.flatMap(({ points }) => points)
  // With one source there is none to choose.
  if (series.length === 1) return { points: roundedDays(days), series: [] }
  return {
    points: roundedDays(daysOfAll(days)),
    series: series.map(({ source, points }) => ({ source, points: roundedDays(points) })),
  }
}

/** The last weeks of a heart measurement. */
export function heartHistory(workspace: Workspace, metric: string, weeks = 12): VitalSeries | undefined {
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const fromOn = addDays(today, 1 - 7 * weeks)
  const recent = readingsOf(workspace, metric, spanOfDays(fromOn, addDays(today, 1), timezone))
  // The days tell of all devices. A single reading that the usual one made too would be taken for today's value.
  const counted = new Set(withoutOtherDevices(recent, workspace, metric))
  const latest = [...counted].at(-1)
  if (!latest) return undefined
  const bySource = bySourceOf(recent)
  const mainSource = toVitalSource(latest.body.source)
  const needsDays =
    bySource.length > 1 || recent.length > mostPoints || recent.some(({ body }) => body.data.details?.recording)
  // Where there are days, the chart draws those: single readings then serve only the baselines and the latest value.
  const firstSingle = startOfDay(needsDays ? addDays(today, -comparedDays) : fromOn, timezone)
  const series = bySource.map(({ source, readings }) => ({
    source,
    points: readings
      .filter((reading, index) => (reading.at >= firstSingle ? counted.has(reading) : index === readings.length - 1))
      .slice(-mostPoints)
      .map((reading) => toPoint(reading, timezone)),
  }))
  return {
    fromOn,
    throughOn: today,
    source: mainSource,
    points: series.find(({ source }) => source.key === mainSource.key)?.points ?? [],
    ...(series.length > 1 && { series }),
    ...(needsDays && { daily: dailyOf(bySource, timezone) }),
  }
}
