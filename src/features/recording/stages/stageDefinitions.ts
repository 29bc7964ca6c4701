/*
 * Describes four stages of a session as plain objects, two in the Start phase and two in the Save
 * phase. In each, `targets` picks the exercises concerned, `initial` gives the first answer and
 * `apply` takes the finished one. The climbing stages pair answers with targets by position, so
 * both calls need the targets in the same order. Changes reach an exercise through the target's
 * own methods, while work for after saving is handed to the subject.
 */
import type { Place } from '@/contract/records/place'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { isClimbingSend } from '@/features/climbing/sessions/climbingEntry'
import type { FormValues } from '../fields/recordingForm'
import {
  type AfterSave,
  climbingStageExercises,
  exercisesMissingField,
  SessionFlow,
  type SessionStageDefinition,
  SessionStagePhase,
  type SessionStageTarget,
} from './sessionStage'

/** Its page changes the recorder's settings directly. */
export const activitySetupStage: SessionStageDefinition<undefined> = {
  id: 'activity-setup',
  phase: SessionStagePhase.Start,
  title: 'endurance.record.settings',
  // Any flow other than Recording has no targets here.
  targets: ({ flow, exercises }) => (flow === SessionFlow.Recording ? exercises : []),
  initial: () => undefined,
  apply: () => undefined,
}

/** One item for each target. */
export type ClimbingSetupAnswer = readonly { readonly values: FormValues; readonly location?: Place }[]

function climbingSetupOf(target: SessionStageTarget): FormValues {
  const setting = target.value('climbing_setting')
  // A missing or 'unspecified' setting becomes 'indoor', whereas a missing type stays
  // 'unspecified'.
  const values = {
    climbing_setting: !setting || setting === 'unspecified' ? 'indoor' : setting,
    climbing_type: target.value('climbing_type') || 'unspecified',
  }
  // Keeps only the codes that the target has a field for, since `apply` writes whatever codes an
  // answer holds.
  return Object.fromEntries(
    Object.entries(values).filter(([code]) => target.fields.some(({ fieldCode }) => fieldCode === code)),
  )
}

export const climbingSetupStage: SessionStageDefinition<ClimbingSetupAnswer> = {
  id: 'climbing-setup',
  phase: SessionStagePhase.Start,
  title: 'exercise.climbing.session.setup',
  icon: 'location',
  // While recording, an exercise that already holds a setting is left out unless the stage is
  // revisited.
  targets: (subject) =>
    climbingStageExercises(subject).filter(
      (exercise) => subject.flow === SessionFlow.Log || subject.revisit || !exercise.holds('climbing_setting'),
    ),
  initial: (targets) => targets.map((target) => ({ values: climbingSetupOf(target), location: target.location })),
  apply(targets, answer) {
    for (const [index, target] of targets.entries()) {
      const item = answer[index]
      // Targets beyond the end of a shorter answer stay untouched.
      if (!item) continue
      for (const [fieldCode, value] of Object.entries(item.values)) target.write(fieldCode, value)
      target.locate?.(item.location)
    }
  },
}

export interface ClimbingReviewAnswer {
  readonly descriptions: readonly string[]
  /** Opens the assistant on the saved session. */
  readonly discuss?: AfterSave
}

export const climbingReviewStage: SessionStageDefinition<ClimbingReviewAnswer> = {
  id: 'climbing-review',
  phase: SessionStagePhase.Save,
  title: 'exercise.climbing.session.review',
  targets: climbingStageExercises,
  initial: (targets) => ({ descriptions: targets.map(({ description }) => description ?? '') }),
  apply(targets, { descriptions, discuss }, subject) {
    for (const [index, target] of targets.entries()) target.describe?.(descriptions[index] ?? '')
    // One entry must be both a project and a send; a project and a send in separate entries do not
    // count.
    const sentProject = targets.some(({ entries }) =>
      entries?.some(({ project, values }) => project && isClimbingSend(values)),
    )
    // Registered ahead of `discuss`, which alone asks for the foreground.
    if (sentProject) subject.afterSave?.(() => subject.celebrate?.())
    if (discuss) subject.afterSave?.(discuss, { foreground: true })
  },
}

export const effortStage: SessionStageDefinition<number | null> = {
  id: 'effort',
  phase: SessionStagePhase.Save,
  title: 'exercise.recording.effort.title',
  optional: true,
  targets: (subject) =>
    subject.domain === SessionDomain.Mindfulness ? [] : exercisesMissingField(subject, 'perceived_exertion'),
  initial: () => null,
  apply(targets, effort) {
    // Null means no effort was chosen, so nothing is written.
    if (effort === null) return
    for (const target of targets) target.write('perceived_exertion', String(effort))
  },
}
