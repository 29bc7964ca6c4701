/*
 * Picks at most one reason why a review is out of date and gives its translated label. The factory
 * is the only way to get a notice, and undefined means there is nothing to tell.
 */
import { type GoalReview, GoalReviewTrigger } from '@/contract/records/goal'
import type { TextFunction } from '@/foundation/formatting/textFunction'

/**
 * These values are also the last part of the message keys that label uses.
 */
export const FreshnessKind = { ContextChanged: 'context_changed', AssessmentDue: 'assessment_due' } as const
export type FreshnessKind = (typeof FreshnessKind)[keyof typeof FreshnessKind]

const contextChanges: ReadonlySet<GoalReviewTrigger> = new Set([
  GoalReviewTrigger.TargetChanged,
  GoalReviewTrigger.PlanChanged,
  GoalReviewTrigger.ProgramPhaseChanged,
])

/** Says why a goal's latest review no longer tells how the goal stands. */
export class FreshnessNotice {
  private constructor(
    readonly kind: FreshnessKind,
    private readonly text: TextFunction,
  ) {}

  static from(freshness: GoalReview['freshness'] | undefined, text: TextFunction): FreshnessNotice | undefined {
    if (!freshness) return undefined
    const { definitionStale, dependencyInvalidated, reviewDue, reasons } = freshness
    // Checked before the due date: when a plan has changed and a review is also due, only the
    // change is told.
    if (definitionStale || dependencyInvalidated || reasons.some((reason) => contextChanges.has(reason))) {
      return new FreshnessNotice(FreshnessKind.ContextChanged, text)
    }
    return reviewDue ? new FreshnessNotice(FreshnessKind.AssessmentDue, text) : undefined
  }

  get label(): string {
    return this.text(`goals.freshness.${this.kind}`)
  }
}
