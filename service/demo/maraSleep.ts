import { ConnectedService } from '@/contract/records/vocabulary'
import { addDays, daysEnding } from '@/foundation/dates/dayKeys'
import { minutesAfter } from '@/foundation/dates/instants'
import { instantAt } from '@/foundation/dates/wallClock'
import { dailyEnergyKind, keepTodaysEstimate } from '../health/dailyEnergy'
import { Workspace } from '../storage/workspace'
import { type DemoNight, recordNight } from './demoNight'
import { demoSources } from './demoSources'
import { type DiaryEvent } from './diary'
import { maraNight } from './maraNights'

const watch = { service: ConnectedService.Polar, device: 'Wrist sensor', source: demoSources.watch }
const ring = { service: ConnectedService.Oura, device: 'Ring', source: demoSources.ring }

type Oddity = 'twoDevices' | 'lostStages' | 'watchOff' | 'upAtNight' | 'nap'

/** What is unusual about a day's sleep. It comes round again, and a new file has all of it in its last days. */
const oddities: Readonly<Record<number, Oddity>> = {
  25: 'twoDevices',
  27: 'lostStages',
  29: 'watchOff',
  30: 'upAtNight',
  31: 'nap',
}
const oddityAt = (age: number) => oddities[age % 32]

export const woreWatchAtNight = (age: number): boolean => oddityAt(age) !== 'watchOff'

const firstSleepMinutes = 250
const minutesUp = 25

function recordingsOf(night: DemoNight, oddity: Oddity | undefined): DemoNight[] {
  if (oddity === 'lostStages') return [{ ...night, minutesWithoutStages: 110 }]
  if (oddity === 'twoDevices') return [night, { ...night, ...ring, minutesToSleep: night.minutesToSleep + 25 }]
  if (oddity !== 'upAtNight') return [night]
  return [
    { ...night, endedAt: minutesAfter(night.endedAt, firstSleepMinutes - night.minutes), minutes: firstSleepMinutes },
    { ...night, minutes: night.minutes - firstSleepMinutes - minutesUp, minutesToSleep: 6 },
  ]
}

/** The night that ends on a day, and a nap if there is one. */
export function sleepEvents(
  workspace: Workspace,
  day: string,
  age: number,
  measured: Pick<DemoNight, 'minutesToSleep' | 'pulse'>,
): DiaryEvent[] {
  if (!woreWatchAtNight(age)) return []
  const { timezone } = workspace.person()
  const { lightsOut, waking } = maraNight(day)
  const inBedSince = Date.parse(instantAt(addDays(day, -1), lightsOut, timezone))
  const night: DiaryEvent = {
    time: waking,
    write(endedAt) {
      const whole = { ...watch, ...measured, endedAt, minutes: (Date.parse(endedAt) - inBedSince) / 60_000 }
      for (const recording of recordingsOf(whole, oddityAt(age))) recordNight(workspace, recording)
    },
  }
  const nap: DiaryEvent = {
    time: '14:50',
    write: (endedAt) => recordNight(workspace, { ...watch, ...measured, endedAt, minutes: 28, minutesToSleep: 4 }),
  }
  return oddityAt(age) === 'nap' ? [night, nap] : [night]
}

/** Each estimate reads months of records, and no screen shows one that is older than a week. */
const estimatedDays = 7
const estimateTime = '09:00'

const lastDays = (workspace: Workspace) => daysEnding(workspace.dayOf(), estimatedDays)

const estimateAt = ({ database, account }: Workspace, at: string) =>
  keepTodaysEstimate(new Workspace(database, account, new Date(at)))

/** Made after the rest of the history, or they would rest on other training than today's estimate does. */
export function writeFirstEstimates(workspace: Workspace): void {
  for (const day of lastDays(workspace)) {
    const at = instantAt(day, estimateTime, workspace.person().timezone)
    if (Date.parse(at) <= workspace.now.getTime()) estimateAt(workspace, at)
  }
}

/** The estimate of each further morning. */
export const morningEstimateEvents = (workspace: Workspace, day: string): DiaryEvent[] =>
  lastDays(workspace).includes(day) && workspace.count(dailyEnergyKind) > 0
    ? [{ time: estimateTime, write: (at) => estimateAt(workspace, at) }]
    : []
