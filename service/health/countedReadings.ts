import { TargetMetric } from '@/contract/records/target'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { startOfDay } from '@/foundation/dates/wallClock'
import { sleepDuration } from '@/foundation/health/sleepNight'
import { groupBy } from '@/foundation/numbers/groupBy'
import { isImported } from '../records/recordOrigin'
import type { Span } from '../storage/selection'
import type { Workspace } from '../storage/workspace'
import { isBeyondOrdinary } from './beyondOrdinary'
import { type Observation, readingsByMetric, readingsOf } from './observations'
import { recordedSleeps, sleepMetric, type SleepNight, sleepNights } from './sleepNights'
import { daysInUse, sourceKey, sourcesByUse } from './sourceUse'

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

/** Which of a day's readings count. */
type Choice = (ofDay: readonly Observation[], day: string) => Observation[]

const fullest: Choice = (ofDay) => ofDay.toSorted((a, b) => b.body.data.value - a.body.data.value).slice(0, 1)

/** What decides whether a reading counts; no device has measured what the person did. */
interface Measured {
  readonly device: string | undefined
  readonly isUnusual: boolean
}

const asMeasured = ({ body }: Observation): Measured => ({
  device: isImported(body) ? sourceKey(body.source) : undefined,
  isUnusual: isBeyondOrdinary(body.data),
})

/**
 * One device counts on each day: the usual one, unless others have measured something beyond the ordinary. What the
 * person measured always does.
 */
export function countingDevices(workspace: Workspace, metric: string) {
  const byUse = sourcesByUse(workspace, metric)
  return <Entry>(ofDay: readonly Entry[], day: string, describe: (entry: Entry) => Measured): Entry[] => {
    const entries = ofDay.map((entry) => ({ entry, ...describe(entry) }))
    const unusual = entries.filter(({ isUnusual }) => isUnusual)
    const devices = new Set((unusual.length > 0 ? unusual : entries).flatMap(({ device }) => device ?? []))
    const counting = unusual.length > 0 ? devices : new Set(byUse(devices, day).slice(0, 1))
    return entries.flatMap(({ entry, device }) => (device === undefined || counting.has(device) ? entry : []))
  }
}

function choiceFor(workspace: Workspace, metric: string): Choice | undefined {
  if (dayTotals.has(metric)) return fullest
  if (!ownScales.has(metric)) return undefined
  const choose = countingDevices(workspace, metric)
  return (ofDay, day) => choose(ofDay, day, asMeasured)
}

const chosenOfDays = (readings: readonly Observation[], timezone: string, choose: Choice): Observation[] =>
  [...groupBy(readings, ({ at }) => formatZonedDate(at, timezone))].flatMap(([day, ofDay]) => choose(ofDay, day))

/** Chooses among all of a day's readings, also where a limit ends within a day. */
function chosenReadings(workspace: Workspace, metric: string, { limit, ...span }: Span, choose: Choice): Observation[] {
  const { timezone } = workspace.person()
  if (!limit || !span.newestFirst) {
    return chosenOfDays(readingsOf(workspace, metric, span), timezone, choose).slice(0, limit)
  }
  const chosen: Observation[] = []
  const atOnce = limit * mostDevices
  for (let page = readingsOf(workspace, metric, { ...span, limit: atOnce }); ;) {
    const oldest = page.at(-1)
    if (!oldest || page.length < atOnce) return [...chosen, ...chosenOfDays(page, timezone, choose)].slice(0, limit)
    const dayBegan = startOfDay(formatZonedDate(oldest.at, timezone), timezone)
    const from = span.from && Date.parse(span.from) > Date.parse(dayBegan) ? span.from : dayBegan
    page.push(...readingsOf(workspace, metric, { ...span, from, olderThan: oldest }))
    chosen.push(...chosenOfDays(page, timezone, choose))
    if (chosen.length >= limit) return chosen.slice(0, limit)
    page = readingsOf(workspace, metric, { ...span, olderThan: page.at(-1) ?? oldest, limit: atOnce })
  }
}

/** The nights of the recorded sleeps, each as one device tells it. */
export const nightsAmong = (workspace: Workspace, recorded: readonly Observation[]): SleepNight[] =>
  sleepNights(recordedSleeps(recorded), workspace.person().timezone, sourcesByUse(workspace, sleepMetric))

/** Each night in one piece, without naps, and what was told of a night without its times. */
function nightReadings(workspace: Workspace, recorded: readonly Observation[]): Observation[] {
  const byId = new Map(recorded.map((reading) => [reading.id, reading]))
  const nights = nightsAmong(workspace, recorded).flatMap(({ main }) => {
    const reading = byId.get(main.recordId)
    if (!reading) return []
    const data = { metricCode: sleepMetric, value: sleepDuration(main).minutes, unit: 'min' }
    return { ...reading, at: main.endedAt, body: { ...reading.body, data } }
  })
  const told = recorded.filter(({ body }) => !body.data.details?.sleep)
  return [...nights, ...told].sort((a, b) => Date.parse(a.at) - Date.parse(b.at))
}

function countedNights(workspace: Workspace, { limit, newestFirst, from, ...span }: Span): Observation[] {
  const inOrder = (nights: readonly Observation[]) => (newestFirst ? nights.toReversed() : nights).slice(0, limit)
  if (!limit || !newestFirst) {
    // The first night may have begun with a recording that ended on the day before.
    const dayBefore = from && new Date(Date.parse(from) - dayMilliseconds).toISOString()
    const recorded = readingsOf(workspace, sleepMetric, { ...span, ...(dayBefore && { from: dayBefore }) })
    return inOrder(nightReadings(workspace, recorded).filter(({ at }) => !from || Date.parse(at) >= Date.parse(from)))
  }
  for (let atOnce = limit + 2 * mostDevices; ; atOnce *= 2) {
    const recorded = readingsOf(workspace, sleepMetric, { ...span, ...(from && { from }), newestFirst, limit: atOnce })
    const nights = nightReadings(workspace, recorded)
    // Of the oldest one, a part may be missing.
    if (recorded.length < atOnce || nights.length > limit) return inOrder(nights)
  }
}

/** The readings to list, draw and sum up: what several devices measured is in them once. `readingsOf` has them all. */
export function countedReadings(workspace: Workspace, metric: string, span: Span = {}): Observation[] {
  if (metric === sleepMetric) return countedNights(workspace, span)
  const choose = choiceFor(workspace, metric)
  return choose ? chosenReadings(workspace, metric, span, choose) : readingsOf(workspace, metric, span)
}

/** The device that counts at the end of a span. */
function usualDevice(workspace: Workspace, metric: string, before: string | undefined): string | undefined {
  const end = Math.min(before ? Date.parse(before) : Infinity, workspace.now.getTime() + 1)
  const until = { before: new Date(end).toISOString() }
  const devicesIn = (span: Span) =>
    readingsOf(workspace, metric, { ...until, ...span }).flatMap((reading) => asMeasured(reading).device ?? [])
  const inUse = devicesIn({ from: new Date(end - daysInUse * dayMilliseconds).toISOString() })
  const devices = inUse.length > 0 ? inUse : devicesIn({ newestFirst: true, limit: mostDevices }).slice(0, 1)
  return sourcesByUse(workspace, metric)(devices, workspace.dayOf(new Date(end - 1)))[0]
}

/** The readings to average and to compare with each other: those of one device, where devices differ. */
export function comparableReadings(workspace: Workspace, metric: string, span: Span = {}): Observation[] {
  if (!ownScales.has(metric)) return countedReadings(workspace, metric, span)
  const usual = usualDevice(workspace, metric, span.before)
  return chosenReadings(workspace, metric, span, (ofDay) =>
    ofDay.filter((reading) => {
      const { device, isUnusual } = asMeasured(reading)
      return device === undefined || device === usual || isUnusual
    }),
  )
}

/** The latest reading of each metric; the metric that was measured first comes first. */
export const latestReadings = (workspace: Workspace): Observation[] =>
  [...workspace.latestOfEach(readingsByMetric)].map(
    ([metric, latest]) => countedReadings(workspace, metric, { newestFirst: true, limit: 1 })[0] ?? latest,
  )
