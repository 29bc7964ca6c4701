/*
 * Turns the age of a diary day into a day of the menstrual cycle, and that into the entries due on
 * it: a period that starts, one that ends, and the signs noted. The first diary day also tells of
 * two past periods and the one under way. The day of the cycle follows from fixed lengths, so no
 * state passes between days. What the workspace already holds is looked up when an event is
 * written, so the days need writing oldest first.
 */
import { type CycleDayDetails, defaultCyclePreferences, MenstrualFlow } from '@/contract/records/cycle'
import { addDays } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import {
  cycleDayKind,
  cyclePreferencesKind,
  dayInstant,
  type PeriodData,
  periods,
  nothingNoted,
} from '../cycle/cycleRecords'
import { correctRecord } from '../records/records'
import type { Workspace } from '../storage/workspace'
import { demoSources } from './demoSources'
import type { DiaryEvent } from './diary'
import { fixedRandom } from './fixedRandom'

/** Over and over. The first of them began before the diary did, and she told of it on its first day. */
const cycleLengths = [28, 27, 29, 28, 30, 28]
const firstStart = -31
const periodDays = 5

/** The day of the cycle, from 1, at so many days since the diary's first. */
function cycleDayAt(age: number): number {
  // At age 0, 31 days have passed since the first start. The first cycle of 28 leaves 3, which is
  // below 27, so it is day 4 of the second cycle.
  let days = age - firstStart
  for (let turn = 0; ; turn += 1) {
    const length = cycleLengths[turn % cycleLengths.length] ?? Infinity
    if (days < length) return days + 1
    days -= length
  }
}

/**
 * The shortest cycle has 27 days, so every key here comes up in each cycle; a key above 27 would
 * be skipped in some.
 */
const notedOnCycleDay: Readonly<Record<number, Partial<CycleDayDetails> & { notes?: string }>> = {
  1: { flow: 'moderate', symptoms: ['cramps', 'fatigue'], mood: 'low', notes: 'A hot-water bottle helped.' },
  2: { flow: 'heavy', symptoms: ['cramps', 'back_pain'] },
  14: { mood: 'happy', cervicalMucus: 'egg_white', basalTemperatureC: 36.45 },
  20: { symptoms: ['breast_tenderness'], basalTemperatureC: 36.8 },
  22: { symptoms: ['bloating', 'fatigue'], mood: 'calm' },
  27: { flow: 'spotting', symptoms: ['headache'], mood: 'irritable' },
}

/** What someone has recorded meanwhile in the demo account is not recorded twice. */
function recordPeriod(workspace: Workspace, data: PeriodData, changedAt: string, told = false): void {
  const { timezone } = workspace.person()
  // The search has no upper end, so a later period blocks this one too. Periods must be recorded
  // oldest first, with more than 14 days between their starts.
  if (periods.list(workspace, { from: startOfDay(addDays(data.startedOn, -14), timezone), limit: 1 }).length > 0) return
  const source = told ? demoSources.assistant : null
  periods.add(workspace, startOfDay(data.startedOn, timezone), data, { changedAt, source })
}

function tellEarlierPeriods(workspace: Workspace, day: string, at: string): void {
  const begun = (age: number) => ({ startedOn: addDays(day, age), flow: MenstrualFlow.Moderate })
  const over = (age: number) => ({ ...begun(age), endedOn: addDays(day, age + periodDays - 1) })
  recordPeriod(workspace, { ...over(firstStart - 28), approximate: true, notes: 'From memory.' }, at, true)
  recordPeriod(workspace, over(firstStart), at, true)
  // Day 4 at age 0 gives a start at -3. The end stays open until endPeriod fills it in at age 1,
  // on cycle day 5.
  recordPeriod(workspace, { ...begun(1 - cycleDayAt(0)), endedOn: null }, at, true)
  if (workspace.setting(cyclePreferencesKind)) return
  workspace.saveSetting(cyclePreferencesKind, { ...defaultCyclePreferences, fertileWindow: true })
}

function endPeriod(workspace: Workspace, day: string, changedAt: string): void {
  const [last] = periods.list(workspace, { newestFirst: true, limit: 1 })
  // Without any period, undefined is not null either, so this returns. A period that is already
  // closed or began on another day stays as it is.
  if (last?.body.data.endedOn !== null || last.body.data.startedOn !== addDays(day, 1 - periodDays)) return
  correctRecord(workspace, last.id, { ...last.body.data, endedOn: day }, { changedAt })
}

export function maraCycleEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  const cycleDay = cycleDayAt(age)
  const noted = notedOnCycleDay[cycleDay]
  const events: DiaryEvent[] = []
  if (age === 0) events.push({ time: '20:05', write: (at) => tellEarlierPeriods(workspace, day, at) })
  if (cycleDay === 1) {
    const period = { startedOn: day, endedOn: null, flow: MenstrualFlow.Moderate }
    events.push({ time: '08:20', write: (at) => recordPeriod(workspace, period, at) })
  }
  if (cycleDay === periodDays) events.push({ time: '21:10', write: (at) => endPeriod(workspace, day, at) })
  // Day 22 is noted in every cycle, the others in about four of five.
  if (noted && (cycleDay === 22 || fixedRandom(`cycle ${day}`)() < 0.8)) {
    const isNoted = () => workspace.list(cycleDayKind, { from: dayInstant(day), limit: 1 }).length > 0
    const entry = { ...nothingNoted, ...noted, date: day }
    events.push({ time: '08:25', write: () => isNoted() || workspace.add(cycleDayKind, dayInstant(day), entry) })
  }
  return events
}
