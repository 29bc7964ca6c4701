import { inject, type InjectionKey } from 'vue'
import type { WeekReview } from '@/contract/reads/weekReview'
import type { GoalStatus } from '@/contract/records/goal'
import type { PlanItemKind } from '@/contract/sync/planItem'

/** What a person can talk over with their assistant. */
export type AssistantSubject =
  | {
      readonly kind: 'plan'
      readonly planId: string
      readonly planItemId: string
      readonly itemKind: PlanItemKind
      readonly stateVersion: number
    }
  | { readonly kind: 'whole_plan'; readonly planId: string; readonly title?: string; readonly note?: string }
  | { readonly kind: 'target'; readonly metricCode: string; readonly note: string }
  | { readonly kind: 'week_review'; readonly review: WeekReview }
  | { readonly kind: 'goal'; readonly goalId: string; readonly title: string; readonly status: GoalStatus }
  | { readonly kind: 'goals' }

export interface AssistantDiscussion {
  open(subject: AssistantSubject): void
}
export const assistantDiscussion: InjectionKey<AssistantDiscussion> = Symbol('assistantDiscussion')

/** Nothing where no assistant can be reached. */
export const useAssistantDiscussion = (): AssistantDiscussion | null => inject(assistantDiscussion, null)
