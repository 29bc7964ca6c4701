/*
 * Translates one endurance step into a list of display texts. The activity comes first, then the
 * length, then the targets that the step sets, so callers can join the list or pick from it.
 * Ranges all go through one helper that formats both bounds with the same function and leaves the
 * joining to the formatter.
 */
import type { EnduranceEffort, EnduranceRange, EnduranceStep } from '@/contract/endurance/endurancePrescription'
import { enduranceLibraryFor } from '@/contract/endurance/programmes'
import type { EnduranceSport } from '@/contract/endurance/sports'
import { formatDistance, formatPace } from '@/foundation/formatting/activityFormats'
import type { Formatter } from '@/foundation/formatting/formatter'
import { keyFromCode, type MessageKey } from '@/messages/messageKey'

export const runningStepKindKeys = Object.freeze({
  warm_up: 'running.steps.warmUp',
  work: 'running.steps.work',
  recovery: 'running.steps.recovery',
  cool_down: 'running.steps.coolDown',
})

export const runningEffortKeys: Readonly<Record<EnduranceEffort, MessageKey>> = Object.freeze({
  easy: 'running.effort.easy',
  moderate: 'running.effort.moderate',
  hard: 'running.effort.hard',
})

/**
 * Anything but moving has a message key of its own. Moving is named by the sport's library, or by
 * the sport's title when it has no library, so a cycling step reads "Cycling".
 */
function activityKey({ activity }: EnduranceStep, sport: EnduranceSport): MessageKey {
  if (activity !== 'move') return `running.steps.${activity}`
  const library = enduranceLibraryFor(sport)
  return keyFromCode(library ? `${library.copy}.move` : `endurance.sports.${sport}.title`)
}

/** What a step asks for, one text for each thing. */
export function runningStepFacts(step: EnduranceStep, formatting: Formatter, sport: EnduranceSport): string[] {
  const { text } = formatting
  const range = ({ lower, upper }: EnduranceRange, format: (bound: number) => string) =>
    formatting.range(format(lower), format(upper))
  const count = (value: number, digits: number) => formatting.number(value, { maximumFractionDigits: digits })
  // Only whole minutes are written as minutes. Each bound is judged by itself, so a range from 60
  // to 90 reads "1 min to 90 s".
  const duration = (seconds: number) =>
    seconds % 60 === 0
      ? text('running.minutes', { count: count(seconds / 60, 1) })
      : text('running.seconds', { count: count(seconds, 3) })

  const { durationSeconds, distanceMetres, effort, paceSecondsPerKm, heartRateBpm } = step
  const facts = [text(activityKey(step, sport))]
  if (durationSeconds) facts.push(range(durationSeconds, duration))
  if (distanceMetres) {
    facts.push(range(distanceMetres, (metres) => formatDistance(metres, formatting, undefined, 3)))
  }
  // A step with neither time nor distance has no end of its own, and the text says so instead of
  // leaving the length out.
  if (!durationSeconds && !distanceMetres) facts.push(text('running.steps.open'))
  if (effort) facts.push(text('running.effortLabel', { effort: text(runningEffortKeys[effort]) }))
  if (paceSecondsPerKm) {
    const pace = range(paceSecondsPerKm, (seconds) => formatPace(seconds, formatting))
    facts.push(text('running.targetPace', { pace }))
  }
  if (heartRateBpm) {
    facts.push(text('running.targetHeartRate', { value: range(heartRateBpm, (rate) => count(rate, 0)) }))
  }
  return facts
}
