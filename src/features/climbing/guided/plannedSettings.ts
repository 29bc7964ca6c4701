/*
 * Turns what a plan says about a guided exercise into the settings of its player, or into
 * undefined where they cannot be used. Hangboard repeaters take their own settings first and fill
 * in sets and hangs from the block's repeats and the item's repetitions. Other exercises need a
 * duration, which is multiplied by the repeats and then held against a limit on length or on
 * cycles.
 */
import type { PlannedHangboardSettings } from '@/contract/hangboard/context'
import { CompletionKind } from '@/contract/records/vocabulary'
import { isGuidedExercise, isHangboardRepeaters } from '@/contract/workouts/guidedExercises'
import { isMeditationExercise } from '@/contract/workouts/guidedSession'
import { cyclesForMinutes, guidedDefaults } from '@/foundation/timing/guidedDefaults'
import { type GuidedSettings, longestSessionSeconds } from './guidedPlan'

/** What a plan says about a guided exercise. */
export interface PlannedGuide {
  readonly completionKind?: string
  readonly completionValue?: number | null
  readonly completionUnit?: string | null
  /** Of the block that holds the exercise. */
  readonly repeatCount?: number
  readonly hangboard?: PlannedHangboardSettings | null
}

const secondsIn: Readonly<Record<string, number>> = { s: 1, min: 60, h: 3600 }
const mostSetsOrHangs = 30
const mostCycles = 120

const isCount = (value: number | null | undefined): value is number => Number.isInteger(value) && Number(value) >= 1

function hangSettings(planned: PlannedGuide): Partial<GuidedSettings> | undefined {
  const { completionKind, completionValue, completionUnit, repeatCount, hangboard } = planned
  // Undefined entries are dropped, because a key that holds undefined would still overwrite a
  // default when spread over it.
  const told: Partial<GuidedSettings> = Object.fromEntries(
    Object.entries({
      hang: hangboard?.hangSeconds,
      rest: hangboard?.restSeconds,
      setRest: hangboard?.setRestSeconds,
      prepare: hangboard?.prepareSeconds,
      sets: hangboard?.sets,
      repetitions: hangboard?.repetitions,
    }).filter(([, value]) => value !== undefined),
  )
  // Sets and hangs that are both told win over the counts of the plan.
  if ((told.sets && told.repetitions) || !isCount(repeatCount)) return told
  // Four repeats of 6 reps give 4 sets of 6 hangs. Forty repeats without a count of hangs merely
  // leave the sets as told.
  const settings = repeatCount <= mostSetsOrHangs ? { ...told, sets: repeatCount } : told
  const countsHangs = completionKind === CompletionKind.Repetitions && completionUnit === 'rep'
  if (!countsHangs || !isCount(completionValue)) return settings
  // Once the plan counts hangs, either number above 30 rejects the whole item, rather than leading
  // a shortened session.
  return Math.max(completionValue, repeatCount) <= mostSetsOrHangs
    ? { ...settings, repetitions: completionValue }
    : undefined
}

/** Nothing where the plan asks for more than the player can lead. */
export function guidedSettingsFromPlanItem(
  code: string,
  planned: PlannedGuide | null | undefined,
): Partial<GuidedSettings> | undefined {
  if (!planned || !isGuidedExercise(code)) return undefined
  if (isHangboardRepeaters(code)) return hangSettings(planned)
  const { completionKind, completionValue, completionUnit, repeatCount = 0 } = planned
  // 5 min in a block of 3 repeats make 5 × 60 × 3 = 900 s, or 15 minutes. A missing value, unknown
  // unit or missing repeat count makes this 0, which the next check turns away.
  const seconds = (completionValue ?? 0) * (secondsIn[completionUnit ?? ''] ?? 0) * repeatCount
  if (completionKind !== CompletionKind.Duration || !Number.isFinite(seconds) || seconds <= 0) return undefined
  const minutes = seconds / 60
  // The limit in seconds is inclusive, while the cycles, worked out from the default settings with
  // these minutes, must stay below 120.
  const fits = isMeditationExercise(code)
    ? seconds <= longestSessionSeconds
    : cyclesForMinutes(code, { ...guidedDefaults(code), minutes }).cycles < mostCycles
  return fits ? { minutes } : undefined
}
