import { TargetMetric } from '@/contract/records/target'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { groupBy } from '@/foundation/numbers/groupBy'
import { isImported } from '../records/recordOrigin'
import type { Span } from '../storage/selection'
import type { Workspace } from '../storage/workspace'
import { countedSleeps } from './countedSleep'
import { type Observation, observations, readingsByMetric, readingsOf } from './observations'
import { recordedSleeps, sleepMetric } from './sleepNights'
import { readingsOfDevice, sourceKey, sourceUse } from './sourceUse'

/** Each device counts these up over the day, and misses what happens while it isn't worn. */
const dayTotals: ReadonlySet<string> = new Set(['step_count', TargetMetric.ActiveEnergy])

/** Each device measures these in its own way: the values of two make no average and no trend. */
const ownScales: ReadonlySet<string> = new Set([
  'heart_rate_variability',
  'resting_heart_rate',
  'heart_rate',
  'respiratory_rate',
  'oxygen_saturation',
  'body_temperature',
  'vo2_max',
])

/** So many devices may have measured the same. */
const mostDevices = 4
/** A device that measures once a week is still in use. */
const daysInUse = 8

/** Of the devices in use at an instant, the source of the one that has measured most. */
function usualSource(workspace: Workspace, metric: string, before?: string): string | undefined {
  const end = Math.min(before ? Date.parse(before) : Infinity, workspace.now.getTime() + 1)
  const until = { before: new Date(end).toISOString() }
  const from = new Date(end - daysInUse * dayMilliseconds).toISOString()
  const sourcesIn = (span: Span) => [
    ...new Set(
      readingsOf(workspace, metric, { ...until, ...span }).flatMap(({ body }) =>
        isImported(body) ? sourceKey(body.source) : [],
      ),
    ),
  ]
  const sources = sourcesIn({ from })
  if (sources.length === 0) return sourcesIn({ newestFirst: true, limit: mostDevices })[0]
  if (sources.length === 1) return sources[0]
  const useOf = sourceUse(workspace, metric)
  return sources.sort((a, b) => useOf(b).readings - useOf(a).readings)[0]
}

type Choice = (readings: readonly Observation[], workspace: Workspace, metric: string) => Observation[]

const fullestOfEachDay: Choice = (readings, workspace) => {
  const { timezone } = workspace.person()
  const days = groupBy(readings, ({ at }) => formatZonedDate(at, timezone))
  return [...days.values()].flatMap((own) => own.toSorted((a, b) => b.body.data.value - a.body.data.value).slice(0, 1))
}

/** Another device's readings count on days without the usual one; what the person measured always does. */
export const withoutOtherDevices: Choice = (readings, workspace, metric) => {
  const keys = new Set(readings.map(({ body }) => sourceKey(body.source)))
  if (keys.size < 2) return [...readings]
  const { timezone } = workspace.person()
  const usual = usualSource(workspace, metric)
  const isUsual = ({ body }: Observation) => sourceKey(body.source) === usual
  const dayOf = ({ at }: Observation) => formatZonedDate(at, timezone)
  const days = new Set(readings.filter(isUsual).map(dayOf))
  return readings.filter((reading) => isUsual(reading) || !isImported(reading.body) || !days.has(dayOf(reading)))
}

const withoutSleepTwins: Choice = (readings, workspace, metric) => {
  const counted = countedSleeps(recordedSleeps(readings), sourceUse(workspace, metric))
  const ids = new Set(counted.map(({ id }) => id))
  return readings.filter(({ id, body }) => !body.data.details?.sleep || ids.has(id))
}

function choiceFor(metric: string): Choice | undefined {
  if (metric === sleepMetric) return withoutSleepTwins
  if (dayTotals.has(metric)) return fullestOfEachDay
  return ownScales.has(metric) ? withoutOtherDevices : undefined
}

/** The readings to list, draw and sum up: what several devices measured is in them once. `readingsOf` has them all. */
export function countedReadings(workspace: Workspace, metric: string, span: Span = {}): Observation[] {
  const choose = choiceFor(metric)
  if (!choose) return readingsOf(workspace, metric, span)
  const { limit, ...rest } = span
  const readings = readingsOf(workspace, metric, { ...rest, ...(limit && { limit: limit * mostDevices }) })
  return choose(readings, workspace, metric).slice(0, limit)
}

/** The readings to average and to compare with each other: those of one device, where devices differ. */
export function comparableReadings(workspace: Workspace, metric: string, span: Span = {}): Observation[] {
  if (!ownScales.has(metric)) return countedReadings(workspace, metric, span)
  const usual = usualSource(workspace, metric, span.before)
  return observations.list(workspace, { ...span, where: [readingsOfDevice(metric, usual)] })
}

/** The latest reading of each metric; the metric that was measured first comes first. */
export const latestReadings = (workspace: Workspace): Observation[] =>
  [...workspace.latestOfEach(readingsByMetric)].map(([metric, latest]) =>
    choiceFor(metric) ? (countedReadings(workspace, metric, { newestFirst: true, limit: 1 })[0] ?? latest) : latest,
  )
