/*
 * Works out what the watch reports in a day, from the sleep and the values on waking to the totals
 * at bedtime. Progress, illness, the run and one random stream for the day shape the numbers, and
 * measure turns each into an event that imports it. The draws follow a fixed order, so an extra
 * one in between changes the values after it.
 */
import { formatZonedDate, weekdayOf } from '@/foundation/dates/dayKeys'
import { instantAt } from '@/foundation/dates/wallClock'
import { type ObservationData, observations } from '../health/observations'
import type { Workspace } from '../storage/workspace'
import { demoRunOn } from './demoRuns'
import { demoSources } from './demoSources'
import type { DiaryEvent } from './diary'
import { fixedRandom } from './fixedRandom'
import { maraNight } from './maraNights'
import { sleepEvents, woreWatchAtNight } from './maraSleep'
import { isIll, progressAt } from './maraStory'

const { watch } = demoSources
const overnight = { device: 'Wrist sensor', protocol: 'Average of the night', conditions: 'Asleep' }
const bedtime = '21:50'
const fewestSteps = 900
const stepsInKilometre = 1150
const kcalInStep = 0.05
/** When the watch reports its count before bedtime, and how much of an ordinary day's energy is used by then. */
const interimShares = { '08:30': 0.1, '13:00': 0.45, '17:00': 0.7 }

/** What the demo person's watch sends each day. */
export function maraMeasurementEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  const random = fixedRandom(`body ${day}`)
  const around = (middle: number, spread: number) => middle + (random() - 0.5) * 2 * spread
  const progress = progressAt(age)
  // A number, so that it can be multiplied into the formulas: illness lifts the pulse by 6 and
  // takes off 5000 steps.
  const ill = isIll(age) ? 1 : 0
  const run = demoRunOn(day, age)

  const { timezone } = workspace.person()
  const { waking } = maraNight(day)
  const minutesToSleep = 6 + Math.floor(random() * 14)
  const pulse = Math.round(around(58 - 3 * progress + 6 * ill, 1.5))
  const variability = Math.round(around(52 + 6 * progress - 14 * ill, 6))
  // A run of 8 km adds 9200 steps. An ill day without a run can come to as few as 400, which the
  // next line raises to 900.
  const stepsOfDay = around(7600 - 5000 * ill, 2200) + (run?.kilometres ?? 0) * stepsInKilometre
  const steps = Math.round(Math.max(fewestSteps, stepsOfDay))

  const events = sleepEvents(workspace, day, age, { minutesToSleep, pulse: pulse + 3 })
  const measure = (
    time: string,
    metricCode: string,
    value: number,
    unit: string,
    details?: NonNullable<ObservationData['details']>,
  ) => {
    const data = { metricCode, value, unit, ...(details && { details }) }
    // The metric and the moment form the last argument, so the three readings at bedtime stay
    // apart.
    events.push({ time, write: (at) => observations.import(workspace, at, data, watch, `${metricCode} ${at}`) })
  }

  if (woreWatchAtNight(age)) {
    measure(waking, 'heart_rate_variability', variability, 'ms', { context: overnight })
    measure(waking, 'resting_heart_rate', pulse, 'bpm', { context: overnight })
  }
  if (weekdayOf(day) === 1) measure(waking, 'vo2_max', Math.round((37.5 + 4 * progress) * 10) / 10, 'ml_kg_min')
  measure(bedtime, 'heart_rate', Math.round(around(74, 3)), 'bpm', {
    recording: {
      startedAt: instantAt(day, waking, timezone),
      endedAt: instantAt(day, bedtime, timezone),
      sampleCount: 800 + Math.floor(random() * 90),
      minimum: pulse - 2,
      maximum: run ? 168 : 121,
    },
  })
  measure(bedtime, 'step_count', steps, 'steps')

  const energy = steps * kcalInStep + around(300 - 150 * ill, 40)
  const ofRun = (run?.kilometres ?? 0) * stepsInKilometre * kcalInStep
  // Only today, by the workspace's clock, has readings from during the day; other days just have
  // the total at bedtime.
  if (day === formatZonedDate(workspace.now, timezone)) {
    for (const [time, share] of Object.entries(interimShares)) {
      // The run is kept out of the share and counts in full once its start has passed. With 1000
      // kcal in all and 460 from 8 km, 13:00 shows 540 × 0.45 = 243, or 703 after the run.
      const soFar = (energy - ofRun) * share + (run && run.time < time ? ofRun : 0)
      measure(time, 'active_energy', Math.round(soFar), 'kcal')
    }
  }
  measure(bedtime, 'active_energy', Math.round(energy), 'kcal')
  return events
}
