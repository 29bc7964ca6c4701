/*
 * Builds one day of made-up body readings as diary events. Nothing is stored when the list is
 * made: each event holds a time counted from that day's waking and a write function that imports
 * the reading once it is called. Weekday and age decide which readings a day has, so many days
 * yield an empty list.
 */
import type { RecordSource } from '@/contract/records/recordSource'
import { weekdayOf } from '@/foundation/dates/dayKeys'
import { observations } from '../health/observations'
import type { Workspace } from '../storage/workspace'
import { demoSources } from './demoSources'
import { type DiaryEvent, shifted } from './diary'
import { fixedRandom } from './fixedRandom'
import { maraNight } from './maraNights'
import { isIll, progressAt } from './maraStory'

/** A friend lends her a ring for three weeks, which she wears beside the watch. */
const ringLent = 130
/**
 * The first day without the ring: ages 130 to 150 get a reading, 21 in all.
 */
const ringReturned = 151

/** What the demo person's scale, her blood pressure cuff of the same make, and the ring send. */
export function maraVitalEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  // Each call of around takes one draw from this sequence, so a call added ahead of others changes
  // the later values of that day.
  const random = fixedRandom(`vitals ${day}`)
  // A draw of 0.75 with middle 53 and spread 1.5 gives 53.75, kept to one decimal as 53.8.
  const around = (middle: number, spread: number) => Math.round((middle + (random() - 0.5) * 2 * spread) * 10) / 10
  const { scale, ring, watch } = demoSources
  const { waking } = maraNight(day)
  const progress = progressAt(age)
  const events: DiaryEvent[] = []
  // Negative minutes lie before waking, as with the ring's -2.
  const measure = (minutesAwake: number, source: RecordSource, metricCode: string, value: number, unit: string) =>
    events.push({
      time: shifted(waking, minutesAwake),
      // Metric and time together form the last argument, so two readings of the same minute still
      // differ in it.
      write: (at) => observations.import(workspace, at, { metricCode, value, unit }, source, `${metricCode} ${at}`),
    })

  if (weekdayOf(day) === 1) {
    measure(10, scale, 'body_fat_percentage', around(27.4 - 1.8 * progress, 0.4), 'percent')
    measure(10, scale, 'lean_body_mass', around(47.3 + 0.1 * progress, 0.3), 'kg')
  }
  if (weekdayOf(day) === 7) {
    measure(15, scale, 'systolic_blood_pressure', Math.round(around(118 - 4 * progress, 5)), 'mm_hg')
    measure(15, scale, 'diastolic_blood_pressure', Math.round(around(76 - 2 * progress, 4)), 'mm_hg')
    measure(0, watch, 'respiratory_rate', around(isIll(age) ? 16.5 : 14.2, 0.5), 'breaths_min')
  }
  if (age >= ringLent && age < ringReturned) measure(-2, ring, 'resting_heart_rate', Math.round(around(53, 1.5)), 'bpm')
  return events
}
