/*
 * Turns the tables of climbing templates into exercises that can be planned or started as a
 * workout. Both tables are joined into one frozen catalogue, in which sessions without climbing
 * are templates with no blocks. `templateExercises` puts a template together from the work before,
 * the climbing itself and the work after, and `climbingTemplateStart` does so for a code.
 * Templates speak of minutes, climbs and sets; prescriptions hold lists of entries with times in
 * seconds.
 */
import type { ClimbingOrder, Prescription } from '@/contract/exercises/prescription'
import { findHangboardPreset } from '@/contract/hangboard/presets'
import { hangboardPlanSession, hangboardRoutineFromPreset } from '@/contract/hangboard/routine'
import type { PlanExercise } from '@/contract/workouts/planCommand'
import { ClimbingDiscipline, climbingDisciplines, type ClimbingFocus } from './climbingSessions'
import { climberSessionTable, climbingTemplateTable } from './climbingTemplateTable'
import { deepFreeze } from './deepFreeze'

/** Work before or after the climbing. */
export type ClimbingTemplateItem =
  | { readonly kind: 'hangboard'; readonly routineId: string }
  | {
      readonly kind: 'sets'
      readonly exerciseCode: string
      readonly sets: number
      readonly repetitions: number
      readonly restSeconds: number
      readonly supersetGroup?: string
    }
  | {
      readonly kind: 'hold'
      readonly exerciseCode: string
      readonly sets: number
      readonly seconds: number
      readonly restSeconds: number
      readonly supersetGroup?: string
    }
  | { readonly kind: 'time'; readonly exerciseCode: string; readonly minutes: number }

export interface ClimbingSessionTemplate {
  readonly code: string
  readonly exerciseCode: ClimbingDiscipline
  readonly focus: ClimbingFocus
  readonly minutes: number
  /**
   * A block is a run of climbs with the same number of attempts on each.
   */
  readonly blocks: readonly { readonly climbs: number; readonly attempts: number }[]
  /** Rest between climbs. */
  readonly restSeconds: number
  /** Rest between the attempts on one climb. */
  readonly attemptRestSeconds: number
  /** Missing: climb by climb. */
  readonly order?: ClimbingOrder
  readonly before?: readonly ClimbingTemplateItem[]
  readonly after?: readonly ClimbingTemplateItem[]
  /** Where the template is offered; missing: with its own discipline. */
  readonly disciplines?: readonly ClimbingDiscipline[]
}

/** A session without climbing. */
export interface ClimberSession {
  readonly code: string
  readonly focus: ClimbingFocus
  readonly minutes: number
  readonly after: readonly ClimbingTemplateItem[]
}

/**
 * Gives a session without climbing the shape of a template, so that the rest of the code needs no
 * second case. Bouldering only fills the required field: with empty `blocks`, `templateExercises`
 * never emits it. Both disciplines are set, so the session is offered with either.
 */
export function climberTemplate(
  code: string,
  focus: ClimbingFocus,
  minutes: number,
  after: readonly ClimbingTemplateItem[],
): ClimbingSessionTemplate {
  return {
    code,
    exerciseCode: ClimbingDiscipline.Bouldering,
    focus,
    minutes,
    blocks: [],
    restSeconds: 0,
    attemptRestSeconds: 0,
    after,
    disciplines: climbingDisciplines,
  }
}

/**
 * All callers share these objects, so they are frozen through and through. `deepFreeze` works in
 * place, which also freezes the records of `climbingTemplateTable` themselves.
 */
export const climbingSessionTemplates: readonly ClimbingSessionTemplate[] = deepFreeze([
  ...climbingTemplateTable,
  ...climberSessionTable.map(({ code, focus, minutes, after }) => climberTemplate(code, focus, minutes, after)),
])

/**
 * Counts climbs and not attempts: blocks of 4 climbs with 1 attempt and 3 climbs with 2 give 7.
 * Without blocks the result is 0.
 */
export function templateClimbCount(template: Pick<ClimbingSessionTemplate, 'blocks'>): number {
  return template.blocks.reduce((count, block) => count + block.climbs, 0)
}

export function templateDisciplines(
  template: Pick<ClimbingSessionTemplate, 'exerciseCode' | 'disciplines'>,
): readonly ClimbingDiscipline[] {
  return template.disciplines ?? [template.exerciseCode]
}

/**
 * Writes one entry per climb, in the order of the blocks. A block of 2 climbs with 3 attempts
 * becomes two entries, each with attempts 3. The key `order` is left out when the template has
 * none, which means climb by climb.
 */
export function templatePrescription(
  template: Pick<ClimbingSessionTemplate, 'blocks' | 'restSeconds' | 'attemptRestSeconds' | 'order'>,
): Prescription {
  const { blocks, restSeconds, attemptRestSeconds, order } = template
  return {
    restSeconds,
    climbing: { attemptRestSeconds, ...(order && { order }) },
    entries: blocks.flatMap(({ climbs, attempts }) => equalEntries(climbs, 'attempts', attempts)),
  }
}

/**
 * The callback builds a new object for each entry, so writing into one does not change the others.
 */
function equalEntries(length: number, fieldCode: string, value: number) {
  return Array.from({ length }, () => ({ values: [{ fieldCode, value }] }))
}

/**
 * Gives a list because a hangboard routine can consist of several exercises; the other kinds give
 * exactly one.
 */
export function climbingTemplateItemExercises(item: ClimbingTemplateItem): PlanExercise[] {
  if (item.kind === 'hangboard') {
    const preset = findHangboardPreset(item.routineId)
    // An unknown id is noticed only when the template is turned into exercises, not when the
    // catalogue is built.
    if (!preset) throw new Error(`Unknown hangboard preset "${item.routineId}".`)
    return hangboardPlanSession(preset.title, hangboardRoutineFromPreset(preset)).exercises
  }
  const { exerciseCode } = item
  if (item.kind === 'time') {
    // 8 minutes become 480 seconds.
    const seconds = item.minutes * 60
    // Climbing has one entry per climb, so its time belongs to the exercise as a whole.
    const prescription = climbingDisciplines.some((discipline) => discipline === exerciseCode)
      ? { values: [{ fieldCode: 'duration', value: seconds }] }
      : { entries: equalEntries(1, 'duration', seconds) }
    return [{ exerciseCode, prescription }]
  }
  // Only 'sets' and 'hold' are left at this point, and both have these fields.
  const { supersetGroup, restSeconds, sets } = item
  const entries =
    item.kind === 'sets'
      ? equalEntries(sets, 'repetitions', item.repetitions)
      : equalEntries(sets, 'duration', item.seconds)
  // 3 sets of 5 repetitions with 120 seconds of rest become `restSeconds: 120` and three entries
  // with repetitions 5. A missing group adds no key.
  return [{ exerciseCode, prescription: { ...(supersetGroup && { supersetGroup }), restSeconds, entries } }]
}

/**
 * The order of the list is the order of the training. Missing work before or after counts as
 * empty, and the climbing is skipped when there are no blocks.
 */
export function templateExercises(template: ClimbingSessionTemplate): PlanExercise[] {
  const { exerciseCode, blocks, before = [], after = [] } = template
  return [
    ...before.flatMap(climbingTemplateItemExercises),
    ...(blocks.length > 0 ? [{ exerciseCode, prescription: templatePrescription(template) }] : []),
    ...after.flatMap(climbingTemplateItemExercises),
  ]
}

/** What a live workout starts from. */
export function climbingTemplateStart(
  code: string,
  title?: string | null,
): { kind: 'exercises'; title: string; exercises: PlanExercise[] } | undefined {
  const template = climbingSessionTemplates.find((candidate) => candidate.code === code)
  // `||` and not `??`, so that an empty title gives way to the code as null does. An unknown code
  // returns undefined.
  return template && { kind: 'exercises', title: title || code, exercises: templateExercises(template) }
}
