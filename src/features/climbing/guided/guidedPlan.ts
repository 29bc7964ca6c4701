import type { HangboardContext } from '@/contract/hangboard/context'
import { type HangEntry, hasLoadMode } from '@/contract/hangboard/log'
import { mostHangs } from '@/contract/records/limits'
import { isHangboardRepeaters, type GuidedExerciseCode } from '@/contract/workouts/guidedExercises'
import { isMeditationExercise } from '@/contract/workouts/guidedSession'
import { clamp } from '@/foundation/numbers/statistics'
import { breathingPatternAt, type BreathingStep } from '@/foundation/timing/breathingPatterns'

/** One record for all guided exercises; each kind reads only its own fields. */
export interface GuidedSettings {
  readonly prepare: number
  readonly hang: number
  readonly rest: number
  readonly setRest: number
  readonly repetitions: number
  readonly sets: number
  /** Breathing rounds. */
  readonly cycles: number
  /** Factor on every step of a breathing pattern. */
  readonly pace: number
  readonly minutes: number
}

export interface GuidedPhase {
  readonly kind: 'prepare' | 'hang' | 'rest' | 'setRest' | BreathingStep['kind']
  readonly seconds: number
  /** From 1 where it applies, else 0; so are the hang of the set and the breathing round. */
  readonly set: number
  readonly repetition: number
  readonly cycle: number
  readonly side?: BreathingStep['side']
}

export interface GuidedPlan {
  readonly code: GuidedExerciseCode
  readonly phases: readonly GuidedPhase[]
  /** All phases together. */
  readonly seconds: number
  readonly breathingPattern: readonly GuidedPhase[]
}

const nowhere = { set: 0, repetition: 0, cycle: 0 }

/** The whole numbers from 1 up to the count, which is held within the limit. */
function upTo(count: number, limit: number): number[] {
  const length = Number.isFinite(count) ? clamp(Math.floor(count), 1, limit) : 1
  return Array.from({ length }, (_, index) => index + 1)
}

function hangPhases({ hang, rest, setRest, sets, repetitions }: GuidedSettings): GuidedPhase[] {
  const hangs = upTo(repetitions, 30)
  const allSets = upTo(sets, 30)
  return allSets.flatMap((set) =>
    hangs.flatMap((repetition): GuidedPhase[] => {
      const place = { set, repetition, cycle: 0 }
      const isLastOfSet = repetition === hangs.length
      const pause: GuidedPhase = isLastOfSet
        ? { kind: 'setRest', seconds: set === allSets.length ? 0 : setRest, ...place }
        : { kind: 'rest', seconds: rest, ...place }
      return [{ kind: 'hang', seconds: hang, ...place }, pause]
    }),
  )
}

/** The timed steps of a guided session, in the order in which they run. */
export function buildGuidedPlan(code: GuidedExerciseCode, settings: GuidedSettings): GuidedPlan {
  const isHangboard = isHangboardRepeaters(code)
  const breathingPattern = breathingPatternAt(code, settings.pace).map((step) => ({ ...step, ...nowhere }))
  const steps = isHangboard
    ? hangPhases(settings)
    : upTo(settings.cycles, 120).flatMap((cycle) => breathingPattern.map((step) => ({ ...step, cycle })))
  const prepare: GuidedPhase = { kind: 'prepare', seconds: isHangboard ? settings.prepare : 3, ...nowhere }
  const phases = [prepare, ...steps].filter(({ seconds }) => seconds > 0)
  return { code, phases, seconds: phases.reduce((total, { seconds }) => total + seconds, 0), breathingPattern }
}

export const longestSessionSeconds = 14_400
const mostLoadKg = 500

/** Whether a session of this plan could be saved afterwards. */
export function isStartable({ code, phases, seconds }: GuidedPlan, { minutes }: GuidedSettings): boolean {
  if (isMeditationExercise(code)) return minutes > 0 && minutes * 60 <= longestSessionSeconds
  return seconds <= longestSessionSeconds && phases.filter(({ kind }) => kind === 'hang').length <= mostHangs
}

export type HangLoad = NonNullable<HangEntry['load']>

/** The load as a record can hold it. Kilograms without a mode, or beyond the limit, would have it refused. */
export function recordableLoad({ resistance, loadKg }: HangboardContext): HangLoad {
  const isMeasured = loadKg !== undefined && loadKg >= 0 && loadKg <= mostLoadKg && hasLoadMode({ resistance, loadKg })
  return { ...(resistance && { resistance }), ...(isMeasured && { loadKg }) }
}

/** The hangs as they were done; equal ones that follow each other in a set make one entry. */
export function summariseHangs(
  { phases }: GuidedPlan,
  observed: readonly number[],
  loads: ReadonlyMap<number, HangLoad>,
): HangEntry[] {
  const entries: HangEntry[] = []
  phases.forEach(({ kind, set }, index) => {
    const seconds = Math.floor((observed[index] ?? 0) / 1000)
    if (kind !== 'hang' || seconds < 1) return
    const load = loads.get(index)
    const last = entries.at(-1)
    const hasSameLoad = last?.load?.resistance === load?.resistance && last?.load?.loadKg === load?.loadKg
    if (last?.set === set && last.seconds === seconds && hasSameLoad) last.repetitions += 1
    else entries.push({ set, seconds, repetitions: 1, ...(load && { load }) })
  })
  return entries
}
