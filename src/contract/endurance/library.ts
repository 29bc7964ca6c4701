/*
 * Defines the shape of a sport's library of routines and training programmes, and the small
 * builders from which its contents can be put together. Exact goals feed timed steps, which in
 * turn feed warm-ups, cool-downs and repeat blocks. The builders return plain objects without
 * validating them, so the limits on ids, counts and ranges take effect only when a prescription is
 * parsed.
 */
import {
  EnduranceEffort,
  type EndurancePrescription,
  type EnduranceRange,
  type EnduranceRepeatBlock,
  type EnduranceStep,
  EnduranceStepActivity,
  EnduranceStepKind,
} from './endurancePrescription'
import type { EnduranceSport, RunningSetting } from './sports'

export interface EnduranceRoutine {
  readonly id: string
  /** Root of the message keys of its texts. */
  readonly copy: string
  readonly group: string
  readonly prescription: EndurancePrescription
}

export type ProgrammePhase = 'base' | 'build' | 'recovery' | 'taper' | 'finish'

export interface EnduranceProgrammeWeek {
  readonly phase: ProgrammePhase
  /**
   * Looked up by zero-based session number. The type does not tie its length to the programme's
   * `frequency`.
   */
  readonly sessions: readonly EndurancePrescription[]
}

export interface EnduranceProgramme {
  readonly id: string
  readonly experience: 'beginner' | 'intermediate'
  /** Root of the message keys of its texts. */
  readonly copy: string
  /** Sessions a week. */
  readonly frequency: 2 | 3
  /**
   * Set when the programme ends with a race, and then equal to the distance of its `finish` step.
   */
  readonly distanceMetres?: number
  readonly weeks: readonly EnduranceProgrammeWeek[]
}

export interface EnduranceLibrary {
  readonly sport: EnduranceSport
  /** Root of the message keys of its texts. */
  readonly copy: string
  readonly settings?: readonly RunningSetting[]
  /** A guided workout can be exported as a file for a watch. */
  readonly workoutFile?: boolean
  readonly groups: readonly { readonly id: string; readonly copy: string }[]
  readonly routines: readonly EnduranceRoutine[]
  readonly programmes: readonly EnduranceProgramme[]
}

export const exactGoal = (value: number): EnduranceRange => ({ lower: value, upper: value })

export function enduranceTimedStep(
  id: string,
  kind: EnduranceStepKind,
  seconds: number,
  activity: EnduranceStepActivity = EnduranceStepActivity.Move,
  effort: EnduranceEffort = EnduranceEffort.Easy,
): EnduranceStep {
  return { id, kind, activity, effort, durationSeconds: exactGoal(seconds) }
}

/**
 * With walked recovery the effort is easy; otherwise it is moderate and the recovery keeps moving.
 * Arguments of 4, 180 and 120 give 4 × (180 + 120) = 1200 seconds. The ids are fixed, so a second
 * such block in one prescription would be refused as a duplicate.
 */
export function enduranceRepeats(
  repeat: number,
  workSeconds: number,
  recoverySeconds: number,
  walkRecovery = false,
): EnduranceRepeatBlock {
  const { Move, Walk } = EnduranceStepActivity
  const effort = walkRecovery ? EnduranceEffort.Easy : EnduranceEffort.Moderate
  return {
    id: 'repeats',
    repeat,
    steps: [
      enduranceTimedStep('effort', EnduranceStepKind.Work, workSeconds, Move, effort),
      enduranceTimedStep('recover', EnduranceStepKind.Recovery, recoverySeconds, walkRecovery ? Walk : Move),
    ],
  }
}

/**
 * An omitted activity is passed on as undefined and so takes the default of moving.
 */
export const warmUp = (seconds: number, activity?: EnduranceStepActivity) =>
  enduranceTimedStep('warm-up', EnduranceStepKind.WarmUp, seconds, activity)

export const coolDown = (seconds: number, activity?: EnduranceStepActivity) =>
  enduranceTimedStep('cool-down', EnduranceStepKind.CoolDown, seconds, activity)

/**
 * The goal is a distance alone, so reducing a session, which shortens only timed work, leaves the
 * race at full length.
 */
export const raceEffort = (metres: number): EnduranceStep => ({
  id: 'finish',
  kind: EnduranceStepKind.Work,
  activity: EnduranceStepActivity.Move,
  effort: EnduranceEffort.Moderate,
  distanceMetres: exactGoal(metres),
})

export const programmeWeek = (phase: ProgrammePhase, sessions: EndurancePrescription[]): EnduranceProgrammeWeek => ({
  phase,
  sessions,
})

/**
 * The id is written into the prescription too, replacing any `templateId` passed in, so the
 * prescription names its routine even when used apart from it.
 */
export const routineOf =
  (library: string) =>
  (id: string, key: string, group: string, prescription: EndurancePrescription): EnduranceRoutine => ({
    id,
    copy: `${library}.routines.${key}`,
    group,
    prescription: { ...prescription, templateId: id },
  })

export const libraryGroups = (copy: string, ids: readonly string[]) =>
  ids.map((id) => ({ id, copy: `${copy}.groups.${id}` }))
