import { type Component, inject, type InjectionKey, shallowReactive } from 'vue'
import type { ScaleFamily } from '@/contract/exercises/exerciseDefinition'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { isGradeFamily } from '@/contract/exercises/measurementPreferences'
import type { Place } from '@/contract/records/place'
import type { SessionDomain } from '@/contract/records/timelineEntity'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { ActionIconName } from '@/foundation/kit/icons/actionIcons'
import type { MessageKey } from '@/messages/messageKey'
import type { RecordingField } from '../fields/recordingForm'

export const SessionStagePhase = { Start: 'start', Save: 'save' } as const
export type SessionStagePhase = (typeof SessionStagePhase)[keyof typeof SessionStagePhase]

export const SessionFlow = { Live: 'live', Log: 'log', Recording: 'recording' } as const
export type SessionFlow = (typeof SessionFlow)[keyof typeof SessionFlow]

/** One exercise of what is being recorded. A GPS recording has no place, entries or note to offer. */
export interface SessionStageTarget {
  /** Of a live workout's exercise. */
  readonly key?: string
  readonly exerciseCode: string
  readonly label: string
  readonly fields: readonly RecordingField[]
  readonly location?: Place
  locate?(place: Place | undefined): void
  readonly entries?: readonly {
    readonly values: readonly FieldValue[]
    readonly project?: { readonly projectId: number }
  }[]
  readonly description?: string
  describe?(text: string): void
  value(fieldCode: string): string | undefined
  /** Whether the exercise or one of its entries has a value for the field. */
  holds(fieldCode: string): boolean
  write(fieldCode: string, text: string): void
}

export type AfterSave = (recordId: number) => void

export interface SessionStageSubject {
  readonly flow: SessionFlow
  readonly domain: SessionDomain
  readonly exercises: readonly SessionStageTarget[]
  readonly scales?: readonly ScaleFamily[]
  /** The person reopened the start questions of a live workout. */
  readonly revisit?: boolean
  /** A callback in the `foreground` opens a view of its own. */
  afterSave?(callback: AfterSave, options?: { readonly foreground?: boolean }): void
  celebrate?(): void
}

export interface SessionStageDefinition<Answer> {
  readonly id: string
  readonly phase: SessionStagePhase
  readonly title: MessageKey
  readonly icon?: ActionIconName
  readonly optional?: boolean
  /** The exercises that it asks about; without any it isn't asked. */
  targets(subject: SessionStageSubject): readonly SessionStageTarget[]
  initial(targets: readonly SessionStageTarget[]): Answer
  apply(targets: readonly SessionStageTarget[], answer: Answer, subject: SessionStageSubject): void
  skip?(targets: readonly SessionStageTarget[], subject: SessionStageSubject): void
}

/** What a stage's page gets beside its `v-model`. It may raise `confirm` to answer the whole question. */
export interface SessionStagePageProps {
  targets: readonly SessionStageTarget[]
  subject: SessionStageSubject
  text: TextFunction
  disabled?: boolean
}

export interface ActiveSessionStage {
  readonly id: string
  readonly title: MessageKey
  readonly icon: ActionIconName | undefined
  readonly optional: boolean
  readonly component: Component
  readonly targets: readonly SessionStageTarget[]
  /** Observed; the host replaces it with what the page answers. */
  answer: unknown
  apply(): void
  skip(): void
}

export interface RegisteredSessionStage {
  readonly id: string
  readonly phase: SessionStagePhase
  activate(subject: SessionStageSubject): ActiveSessionStage | undefined
}

export function defineSessionStage<Answer>(
  definition: SessionStageDefinition<Answer>,
  component: Component,
): RegisteredSessionStage {
  const { id, phase, title, icon, optional = false } = definition
  return {
    id,
    phase,
    activate(subject) {
      const targets = definition.targets(subject)
      if (targets.length === 0) return undefined
      const stage: ActiveSessionStage & { answer: Answer } = shallowReactive({
        id,
        title,
        icon,
        optional,
        component,
        targets,
        answer: definition.initial(targets),
        apply: () => definition.apply(targets, stage.answer, subject),
        skip: () => definition.skip?.(targets, subject),
      })
      return stage
    },
  }
}

export const activeSessionStages = (
  stages: readonly RegisteredSessionStage[],
  phase: SessionStagePhase,
  subject: SessionStageSubject,
): ActiveSessionStage[] => stages.flatMap((stage) => (stage.phase === phase && stage.activate(subject)) || [])

export const exercisesMissingField = ({ exercises }: SessionStageSubject, code: string): SessionStageTarget[] =>
  exercises.filter((exercise) => exercise.fields.some(({ fieldCode }) => fieldCode === code) && !exercise.holds(code))

export const climbingStageExercises = ({ exercises }: SessionStageSubject): SessionStageTarget[] =>
  exercises.filter(({ fields }) => fields.some(({ fieldCode }) => isGradeFamily(fieldCode)))

export const registeredSessionStages: InjectionKey<readonly RegisteredSessionStage[]> = Symbol('sessionStages')

/** The app's stages, in the order in which they are asked. */
export const useSessionStages = (): readonly RegisteredSessionStage[] => inject(registeredSessionStages, [])
