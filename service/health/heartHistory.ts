/*
 * Condenses the readings of one heart metric into what a chart draws. `daysOfSources` sums up a
 * day for each source, and `heartHistory` regroups those days by source, decides whether the chart
 * needs daily values and picks the days whose single readings may show. The same `SourceDay`
 * objects feed both results: `toDailyPoint` and `dailyOf` make averages of them, while their
 * `points` become the single readings. The summing relies on readings that arrive oldest first.
 */
import type { VitalDailyPoint, VitalPoint, VitalSeries, VitalSource } from '@/contract/reads/vitals'
import type { RecordSource } from '@/contract/records/recordSource'
import { addDays } from '@/foundation/dates/dayKeys'
import { inTimeOrder } from '@/foundation/dates/instants'
import { recoverySignalThresholds } from '@/foundation/health/recoverySignals'
import { groupBy } from '@/foundation/numbers/groupBy'
import { mean, sum } from '@/foundation/numbers/statistics'
import { rounded } from '../snapshot/workspaceValue'
import { isImported } from '../records/recordOrigin'
import { daySummaries } from '../storage/daySummaries'
import type { Workspace } from '../storage/workspace'
import { isBeyondOrdinary } from './beyondOrdinary'
import { countingDevices } from './countedReadings'
import { type Observation, readingsByMetric } from './observations'
import { sourceKey } from './sourceUse'

/** With more readings than these the chart draws days. */
const mostSingle = 370
const comparedDays = recoverySignalThresholds.recentDays + recoverySignalThresholds.baselineDays

const toVitalSource = (source: RecordSource | null): VitalSource => ({
  key: sourceKey(source),
  label: source?.label ?? null,
  connectedService: source?.connectedService ?? null,
  dataOriginPackageName: source?.dataOriginPackageName ?? null,
})

function toPoint({ id, at, body: { data } }: Observation, date: string): VitalPoint {
  const { recording, context } = data.details ?? {}
  // A missing bound or recording becomes null, but a missing context leaves its field out. The
  // date is the day handed in, not worked out again from the instant.
  return {
    date,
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

/** What one source has measured on a day: averages count by their samples. */
interface SourceDay extends Omit<VitalDailyPoint, 'value' | 'sources'> {
  readonly source: VitalSource
  readonly isImported: boolean
  /**
   * The values times their samples, added up and not yet averaged: `toDailyPoint` divides by
   * `samples`.
   */
  readonly total: number
  /** The last reading of each way of measuring, the newest at the end. */
  readonly points: readonly VitalPoint[]
}

const samplesOf = ({ body }: Observation): number => body.data.details?.recording?.sampleCount ?? 1

function daysOfSources(readings: readonly Observation[], date: string): SourceDay[] {
  return [...groupBy(readings, ({ body }) => sourceKey(body.source)).values()].map((own) => {
    let [minimum, maximum, total, samples] = [Infinity, -Infinity, 0, 0]
    const last = new Map<string, Observation>()
    for (const reading of own) {
      const { value, details } = reading.body.data
      // An average hides its extremes, so those of its recording count where there are any: a mean
      // of 70 with a recorded minimum of 52 gives 52.
      minimum = Math.min(minimum, details?.recording?.minimum ?? value)
      maximum = Math.max(maximum, details?.recording?.maximum ?? value)
      // An average of 60 over 30 samples and a single 90 make 1890 over 31 samples, about 61
      // rather than 75.
      total += value * samplesOf(reading)
      samples += samplesOf(reading)
      const way = JSON.stringify(details?.context)
      // A Map leaves a key in its old place when it is set again. Deleting it first moves it to
      // the end, which keeps the newest reading last.
      last.delete(way)
      last.set(way, reading)
    }
    const latest = own.at(-1)?.body
    return {
      date,
      source: toVitalSource(latest?.source ?? null),
      isImported: latest !== undefined && isImported(latest),
      total,
      minimum,
      maximum,
      recordings: own.length,
      samples,
      points: [...last.values()].map((reading) => toPoint(reading, date)),
    }
  })
}

/** A watch may send its pulse every few minutes. */
const heartDays = daySummaries(readingsByMetric, 'source', daysOfSources)

const toDailyPoint = ({ date, source, total, minimum, maximum, recordings, samples }: SourceDay): VitalDailyPoint => ({
  date,
  value: total / samples,
  minimum,
  maximum,
  recordings,
  samples,
  sources: [source],
})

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

function dailyOf(series: NonNullable<VitalSeries['daily']>['series']): VitalSeries['daily'] {
  // With one source there is none to choose.
  if (series.length === 1) return { points: roundedDays(series[0]?.points ?? []), series: [] }
  // The mean over the sources is taken from unrounded values and rounded only afterwards.
  return {
    points: roundedDays(daysOfAll(series.flatMap(({ points }) => points))),
    series: series.map(({ source, points }) => ({ source, points: roundedDays(points) })),
  }
}

const lastOf = ({ points }: SourceDay): string => points.at(-1)?.observedAt ?? ''

/**
 * Judged by the extremes of the day, since its average could hide one extraordinary reading. Only
 * an imported source is named as a device.
 */
const asMeasured =
  (metricCode: string) =>
  ({ source, isImported: isDevice, minimum, maximum }: SourceDay) => ({
    device: isDevice ? source.key : undefined,
    isUnusual: [minimum, maximum].some((value) => isBeyondOrdinary({ metricCode, value, unit: 'bpm' })),
  })

/** The last weeks of a heart measurement. */
export function heartHistory(workspace: Workspace, metric: string, weeks = 12): VitalSeries | undefined {
  const today = workspace.dayOf()
  // Today is one of the days: 12 weeks give 1 - 84, so 83 days back and 84 in all.
  const fromOn = addDays(today, 1 - 7 * weeks)
  const days = heartDays(workspace, metric, fromOn, addDays(today, 1))
  const all = [...days.values()].flat()
  const bySource = [...groupBy(all, ({ source }) => source.key).values()]
  const needsDays =
    bySource.length > 1 ||
    sum(all.map(({ recordings }) => recordings)) > mostSingle ||
    all.some(({ points }) => points.some(({ recording }) => recording))

  // Where there are days, the chart draws those: single readings then serve only the baselines and the latest value.
  const firstSingle = needsDays ? addDays(today, -comparedDays) : fromOn
  const lastDay = all.at(-1)?.date ?? today
  // The days tell of all devices. A single reading that the usual one made too would be taken for today's value.
  const choose = countingDevices(workspace, metric)
  // Days before `firstSingle` are skipped, except the last one with data: without it, someone
  // whose readings ended long ago would have no latest value. The set holds the day objects
  // themselves, and the filter below finds them by identity.
  const counted = new Set(
    [...days].flatMap(([date, ofDay]) =>
      date < firstSingle && date < lastDay ? [] : choose(ofDay, date, asMeasured(metric)),
    ),
  )
  const latest = inTimeOrder([...counted], lastOf).at(-1)
  if (!latest) return undefined
  // Before `firstSingle` only the last day of a source keeps its points, counted or not, so a
  // source that fell silent still shows its last readings.
  const series = bySource.map((own) => ({
    source: own.at(-1)?.source ?? latest.source,
    days: own,
    points: own
      .filter((day, index) => (day.date >= firstSingle ? counted.has(day) : index === own.length - 1))
      .flatMap(({ points }) => points),
  }))
  // `points` are those of the source that measured last. The daily values also include days whose
  // single readings were not counted.
  return {
    fromOn,
    throughOn: today,
    source: latest.source,
    points: series.find(({ source }) => source.key === latest.source.key)?.points ?? [],
    ...(series.length > 1 && { series: series.map(({ source, points }) => ({ source, points })) }),
    ...(needsDays && {
      daily: dailyOf(series.map(({ source, days }) => ({ source, points: days.map(toDailyPoint) }))),
    }),
  }
}
