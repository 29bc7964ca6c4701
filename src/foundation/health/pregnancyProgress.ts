import type { WorkspaceCurrent } from '@/contract/sync/workspace'
import { daysBetween } from '@/foundation/dates/dayKeys'

export const daysOfPregnancy = 280
const daysInWeek = 7
export const trimesterStarts = [1, 14, 28] as const

/** How far a pregnancy is on a day; nothing once its due date has passed. */
export function pregnancyOn(day: string, dueDate: string | null): WorkspaceCurrent['pregnancy'] {
  if (dueDate === null || dueDate < day) return null
  const daysToDue = daysBetween(day, dueDate)
  const days = Math.max(0, daysOfPregnancy - daysToDue)
  const week = Math.floor(days / daysInWeek)
  const trimester = Math.max(1, trimesterStarts.filter((start) => week >= start).length)
  return { week, day: days % daysInWeek, dueDate, daysToDue, trimester }
}

/** The share of a 40-week pregnancy that has passed. */
export const pregnancyProgressPercent = (weeks: number, days: number): number =>
  Math.min(100, ((weeks * daysInWeek + days) / daysOfPregnancy) * 100)
