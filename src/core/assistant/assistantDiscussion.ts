/*
 * Defines what can be discussed with an assistant and builds the shared object that holds the
 * current subject. A button calls `open`, which puts its subject into a ref, and whatever watches
 * that ref reacts; null means that no subject is set. The object travels by Vue's injection under
 * `assistantDiscussion`, and code that finds none provided gets null.
 */
import { inject, type InjectionKey, type Ref, ref, type ShallowRef, shallowRef } from 'vue'
import { AssistantProvider } from '@/contract/assistant/providers'
import type { EnduranceSport } from '@/contract/endurance/sports'
import type { WeekReview } from '@/contract/reads/weekReview'
import type { RecordType, SessionDomain } from '@/contract/records/timelineEntity'
import type { GoalStatus, PlanItemKind } from '@/contract/records/vocabulary'
import type { SocialDomain } from '@/contract/social/social'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { AssistantHandoffPort } from '../native/assistantHandoff'

/** Ids that came through an address are digits in a text. */
type Id = number | string
/**
 * Lets callers hand over a value that is null or undefined without converting it first.
 */
type Optional<Value> = Value | null | undefined

/**
 * Names just the fields needed here; a fuller catalogue entry fits as well, because TypeScript
 * compares by structure.
 */
interface RecordedCategory {
  readonly domainCode: string
  readonly exercises: readonly { exerciseCode: string; instanceCount: number; lastOccurredAt: string | null }[]
}

/** What a person can talk over with their assistant. A `context` is a text that the screen has prepared, usually JSON. */
export type AssistantSubject = Readonly<
  | { kind: 'week_review'; review: WeekReview }
  | {
      kind: 'exercise_recording'
      domain: SessionDomain
      /**
       * The label comes along with the code here, unlike in the kinds that carry an `exerciseCode`
       * alone.
       */
      exercises: readonly { exerciseCode: string; label: string; variantCode?: Optional<string> }[]
    }
  | { kind: 'custom_exercise'; draft: object }
  | { kind: 'profile'; needs: readonly string[] }
  | { kind: 'goals' | 'muscle_load' }
  | { kind: 'goal'; goalId: Id; title: string; status: GoalStatus }
  | { kind: 'energy_estimates'; sessions: readonly { recordId: Id }[] }
  | { kind: 'programs'; catalogue?: Optional<{ readonly active?: unknown }> }
  | { kind: 'exercises'; catalogue?: Optional<readonly RecordedCategory[]> }
  | { kind: 'target'; metricCode: string; note: string }
  | { kind: 'whole_plan'; planId: Id; title?: string | undefined; note?: string | undefined }
  | {
      kind: 'overview'
      domain: SocialDomain
      /**
       * Spelling out `undefined` lets a caller pass it outright even under
       * `exactOptionalPropertyTypes`.
       */
      section?: string | undefined
      from?: string | undefined
      through?: string | undefined
    }
  | { kind: 'endurance_review'; sport: EnduranceSport; response?: Optional<string>; context: string }
  | { kind: 'endurance_programme'; exerciseCode: string; variantCode?: Optional<string>; context: string }
  | { kind: 'endurance_training'; sport: EnduranceSport; context: string }
  | { kind: 'exercise'; exerciseCode: string; domain: SessionDomain; variantCode?: Optional<string> }
  | { kind: 'exercise_project'; exerciseCode: string; project: object }
  | { kind: 'hangboarding'; context: string }
  | {
      kind: 'plan'
      itemKind: PlanItemKind
      /**
       * Can be 12 or '12', so a strict comparison with another id needs both in the same form.
       */
      planItemId: Id
      planId?: Optional<Id>
      planType?: Optional<string>
      stateVersion?: Optional<number>
    }
  | {
      kind: 'record'
      /**
       * Limits the subject to meals and training; any other record type is refused at compile
       * time.
       */
      recordType: typeof RecordType.Meal | typeof RecordType.Training
      recordId: Id
      /**
       * The type does not tie the optional fields to `recordType`: a meal with an `exerciseCode`
       * compiles too, so readers have to check for themselves.
       */
      domain?: Optional<SessionDomain>
      instanceId?: Optional<Id>
      exerciseCode?: Optional<string>
      intent?: 'complete_recording' | undefined
    }
>

interface DiscussionOptions {
  readonly text: TextFunction
  /** Names the account on this device; nothing while none is loaded. */
  readonly scope: Readonly<Ref<string | undefined>>
  readonly handoff: AssistantHandoffPort
}

/** Connects the buttons all over the app with its one discussion dialog. */
export interface AssistantDiscussion extends DiscussionOptions {
  /**
   * Shallow: watchers notice a new subject, but not a change inside the present one.
   */
  readonly subject: ShallowRef<AssistantSubject | null>
  /** Whose logo the buttons show. */
  readonly provider: Ref<AssistantProvider>
  /**
   * Replaces the current subject; nothing is queued.
   */
  open(subject: AssistantSubject): void
}

/**
 * The spread keeps `scope` as the same ref, so a change of account shows here without building a
 * new object. The provider is `Custom` until somebody sets the ref.
 */
export function createAssistantDiscussion(options: DiscussionOptions): AssistantDiscussion {
  const subject = shallowRef<AssistantSubject | null>(null)
  return { ...options, subject, provider: ref(AssistantProvider.Custom), open: (next) => void (subject.value = next) }
}

/**
 * Injection goes by the identity of this symbol, so provider and consumer must both import it from
 * here.
 */
export const assistantDiscussion: InjectionKey<AssistantDiscussion> = Symbol('assistantDiscussion')

/** Nothing where no assistant can be reached. */
export const useAssistantDiscussion = (): AssistantDiscussion | null => inject(assistantDiscussion, null)
