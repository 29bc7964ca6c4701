/*
 * Gathers sleep, heart, training and energy evidence into the input of the daily readiness
 * estimate. The caller supplies the sleep signal, and both the sleep input and the sleep duration
 * derive from it; the heart metrics are compared with their own baselines. `readinessFromEvidence`
 * takes the check-in as handed over, so `keepingTodaysCheckIn` has to be applied before it where
 * its effect is wanted.
 */
import type { SleepModel } from '@/contract/reads/sleep'
import type { TrainingStatus } from '@/contract/reads/trainingStatus'
import type { VitalSeries } from '@/contract/reads/vitals'
import type { MuscleLoad } from '@/contract/records/muscleLoad'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { compareInstants, minutesAfter } from '@/foundation/dates/instants'
import { estimateDailyReadiness, type ReadinessEstimate, type ReadinessInput } from './dailyReadiness'
import { heartBaseline } from './heartBaseline'
import { readinessModel } from './readinessModel'
import { type NightAsleep, nightAsleepMinutes } from './sleepNight'
import { periodsKnownAt, type SleepNightSignal } from './sleepSignal'

/**
 * `recoveryCheck` walks this list, so its order is also the order of the heart signals.
 */
export const recoveryHeartCodes = ['heart_rate_variability', 'resting_heart_rate'] as const
export type RecoveryHeartCode = (typeof recoveryHeartCodes)[number]

export interface RecoveryEvidence {
  readonly asOf: string
  readonly timezone: string
  readonly heart: Readonly<Partial<Record<RecoveryHeartCode, VitalSeries>>>
  readonly training?: TrainingStatus
  readonly sleep: SleepModel | null
  readonly muscles: MuscleLoad | null
}

/**
 * A check-in ages within hours, but a day's score is shown as it was made with it. So until midnight the check-in
 * of that day gets no older than the oldest one that counts.
 */
export function keepingTodaysCheckIn<Evidence extends Pick<RecoveryEvidence, 'asOf' | 'timezone' | 'training'>>(
  evidence: Evidence,
): Evidence {
  const { asOf, timezone, training } = evidence
  const on = training?.energy?.on
  // With 12 fresh hours and an `asOf` of 21:00, the oldest instant that counts is 09:00. A
  // check-in of 07:00 the same day is moved to 09:00, and one of 10:00 stays.
  const oldest = minutesAfter(asOf, -60 * readinessModel.energyFreshHours)
  const isOfToday = on && formatZonedDate(on, timezone) === formatZonedDate(asOf, timezone)
  // Without a change the same object is returned; otherwise the next line copies each level, so
  // the caller's evidence stays as it was.
  if (!isOfToday || compareInstants(on, oldest) >= 0) return evidence
  return { ...evidence, training: { ...training, energy: { ...training.energy, on: oldest } } }
}

function durationOf(signal: SleepNightSignal, { sleep, asOf, timezone }: RecoveryEvidence): NightAsleep | null {
  // A complete night with a real sleep duration is used directly. A partial night, or one with
  // just a recorded span, goes on to be worked out from its periods.
  if (!signal.partial && signal.basis !== 'recorded') return { minutes: signal.minutes, estimated: false }
  // Nights are matched by the local day on which the main period ended, the same kind of date that
  // the signal carries.
  const night = sleep?.nights.find(({ main }) => formatZonedDate(main.endedAt, timezone) === signal.date)
  return night ? nightAsleepMinutes(periodsKnownAt(night, asOf)) : null
}

function sleepInput(signal: SleepNightSignal): ReadinessInput['sleep'] {
  const { date, minutes, basis, source, partial, observedAt, recordIds, timing, history, usualMinutes, baselineDays } =
    signal
  // Naming the fields keeps the signal's own verdicts, such as `short` and `fresh`, out of the
  // estimate's input.
  return { date, minutes, basis, source, partial, observedAt, recordIds, timing, history, usualMinutes, baselineDays }
}

export function readinessFromEvidence(evidence: RecoveryEvidence, signal: SleepNightSignal | null): ReadinessEstimate {
  // Absent training becomes null here. Without a signal, the sleep input and the duration are null
  // as well.
  const { asOf, timezone, heart, sleep, training = null } = evidence
  return estimateDailyReadiness({
    model: readinessModel.model,
    asOf,
    timezone,
    historicalUse: 'captured_snapshot_only',
    sourceAsOf: { sleep: sleep?.generatedAt ?? null, training: training?.asOf ?? null },
    knownMinor: sleep?.knownMinor ?? false,
    sleep: signal && sleepInput(signal),
    sleepDuration: signal && durationOf(signal, evidence),
    hrv: heartBaseline(heart.heart_rate_variability, asOf, timezone),
    pulse: heartBaseline(heart.resting_heart_rate, asOf, timezone),
    energy: training?.energy ?? null,
    training,
  })
}
