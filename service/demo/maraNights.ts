import { weekdayOf } from '@/foundation/dates/dayKeys'
import { shifted } from './diary'
import { fixedRandom } from './fixedRandom'
import { saturday } from './maraStory'

/** The night before a day: the watch measures it, the goal counts it, and the morning begins after it. */
export function maraNight(day: string): { readonly lightsOut: string; readonly waking: string } {
  const random = fixedRandom(`night ${day}`)
  const around = (time: string, minutes: number) => shifted(time, (random() - 0.5) * 2 * minutes)
  return weekdayOf(day) >= saturday
    ? { lightsOut: around('23:05', 25), waking: around('07:35', 20) }
    : { lightsOut: around('22:40', 35), waking: around('06:40', 20) }
}
