import { addDays, weekdayOf } from '@/foundation/dates/dayKeys'
import { fixedRandom } from './fixedRandom'
import { isIll, trendDays } from './maraStory'

export interface DemoRun {
  readonly isLong: boolean
  readonly kilometres: number
  /** Of the kilometre. */
  readonly secondsPerKilometre: number
  readonly time: string
}

const oneDecimal = (value: number) => Math.round(value * 10) / 10

/** Two runs after work and a long one at the weekend. */
const times: Readonly<Partial<Record<number, string>>> = { 2: '18:10', 4: '18:10', 7: '09:30' }
const longRunDay = 7
const longestRun = 9.8

/** A third of a kilometre more each week, with every fourth week as easy as the one before. */
function longRunKilometres(age: number): number {
  const week = Math.max(0, Math.floor(age / 7))
  return oneDecimal(Math.min(longestRun, 3.4 + (week - Math.floor(week / 4)) * 0.33))
}

/** The run of a day, if there was one; `age` counts the days since the first. */
export function demoRunOn(day: string, age: number): DemoRun | undefined {
  const weekday = weekdayOf(day)
  const time = times[weekday]
  const random = fixedRandom(`run ${day}`)
  if (time === undefined || isIll(age) || random() > 0.87) return undefined
  const isLong = weekday === longRunDay
  return {
    isLong,
    time,
    kilometres: isLong ? longRunKilometres(age) : oneDecimal(3 + trendDays(age) * 0.012 + random()),
    secondsPerKilometre: Math.round(435 - trendDays(age) * 0.35 + (isLong ? 20 : 0) + random() * 16),
  }
}

/** The last long run before this one; now and then a week goes by without. */
export function longRunBefore(day: string, age: number): DemoRun | undefined {
  for (let days = 7; days <= age; days += 7) {
    const run = demoRunOn(addDays(day, -days), age - days)
    if (run) return run
  }
  return undefined
}
