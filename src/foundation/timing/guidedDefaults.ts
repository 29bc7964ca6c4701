import { HangEffort } from '@/contract/hangboard/log'
import { GuidedExerciseCode } from '@/contract/workouts/guidedExercises'
import { isBreathingExercise, isMeditationExercise } from '@/contract/workouts/guidedSession'
import type { GuidedPlan, GuidedSettings } from '@/features/climbing/guided/guidedPlan'
import { clamp } from '../numbers/statistics'
import { breathingPatternAt } from './breathingPatterns'

export const breathingMinuteOptions: readonly number[] = Object.freeze([2, 4, 6, 10])
export const meditationMinuteOptions: readonly number[] = Object.freeze([5, 10, 15, 20, 30])
/** Seconds of the ordinary four-second step; a count c is the pace c / 4. */
export const breathingCountOptions: readonly number[] = Object.freeze([3, 4, 5, 6])

/** The effort mark of each answer to how the hangs felt. */
export const hangEffortLevels: Readonly<Record<HangEffort, number>> = Object.freeze({
  [HangEffort.Easy]: 1,
  [HangEffort.Right]: 3,
  [HangEffort.Hard]: 5,
})

const defaultCycles: Partial<Record<GuidedExerciseCode, number>> = {
  [GuidedExerciseCode.FourSevenEight]: 4,
  [GuidedExerciseCode.Sigh]: 5,
  [GuidedExerciseCode.AlternateNostril]: 10,
}

function defaultMinutes(code: GuidedExerciseCode): number {
  if (isMeditationExercise(code)) return 10
  return code === GuidedExerciseCode.FourSevenEight || code === GuidedExerciseCode.Sigh ? 2 : 4
}

/** Before a session starts, its settings go through `cyclesForMinutes`: these cycles need not fill these minutes. */
export function guidedDefaults(code: GuidedExerciseCode): GuidedSettings {
  return {
    prepare: 10,
    hang: 7,
    rest: 3,
    setRest: 180,
    repetitions: 6,
    sets: 3,
    cycles: defaultCycles[code] ?? 15,
    pace: 1,
    minutes: defaultMinutes(code),
  }
}

/** Gives a breathing exercise as many rounds as fill its minutes; others stay as they are. */
export function cyclesForMinutes(code: GuidedExerciseCode, settings: GuidedSettings): GuidedSettings {
  if (!isBreathingExercise(code)) return settings
  const cycleSeconds = breathingPatternAt(code, settings.pace).reduce((total, { seconds }) => total + seconds, 0)
  const cycles = Math.round((settings.minutes * 60) / cycleSeconds)
  return { ...settings, cycles: clamp(cycles, 1, 120) }
}

/** The rest between hangs when every one that was followed by a hang ran as planned; otherwise nothing is known. */
export function uniformRestSeconds(
  { phases }: Pick<GuidedPlan, 'phases'>,
  observed: readonly number[],
  interruptedRests: ReadonlySet<number>,
): number | undefined {
  const rests = phases.flatMap(({ kind, seconds }, index) =>
    kind === 'rest' && (observed[index + 1] ?? 0) > 0 ? [{ index, seconds }] : [],
  )
  const planned = rests[0]?.seconds
  if (planned === undefined) return undefined
  const isUniform = rests.every(
    ({ index, seconds }) => seconds === planned && observed[index] === planned * 1000 && !interruptedRests.has(index),
  )
  return isUniform ? planned : undefined
}
