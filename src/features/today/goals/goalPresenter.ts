/*
 * Turns one goal of the workspace into the labels, permitted actions and evidence that a screen
 * shows. The presenter keeps only the goal and the host; its getters work out their answers on
 * every read and write nothing back. The latest review decides the assessment, the freshness
 * notice and the next step. The indicators are joined by key to their evaluations and records and
 * decide the evidence, whose first entry also supplies the summary.
 */
import { type GoalReview, GoalReviewTrigger, IndicatorRole, type WorkspaceGoal } from '@/contract/records/goal'
import { GoalStatus } from '@/contract/records/vocabulary'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { assessmentLabel, GoalAssessmentState } from './goalAssessment'
import type { GoalHost } from './goalHost'
import { GoalIndicatorEvidence } from './goalIndicatorEvidence'
import { ProvenanceSummary } from './provenanceSummary'

/**
 * The values are also the last part of the message keys under "goals.freshness", so changing one
 * means changing its message key too.
 */
const FreshnessKind = { ContextChanged: 'context_changed', AssessmentDue: 'assessment_due' } as const
type FreshnessKind = (typeof FreshnessKind)[keyof typeof FreshnessKind]

/**
 * Review triggers that mean the goal or its plan has moved on since the review. A trigger outside
 * this set does not by itself raise a notice.
 */
const contextChanges: ReadonlySet<GoalReviewTrigger> = new Set([
  GoalReviewTrigger.TargetChanged,
  GoalReviewTrigger.PlanChanged,
  GoalReviewTrigger.ProgramPhaseChanged,
])

/** Says why a goal's latest review no longer tells how the goal stands. */
class FreshnessNotice {
  /**
   * Private, so that a notice can only come from the method below, which decides whether there is
   * a reason for one.
   */
  private constructor(
    readonly kind: FreshnessKind,
    private readonly text: TextFunction,
  ) {}

  /**
   * Gives undefined both when there is no review and when the review still holds.
   */
  static from(freshness: GoalReview['freshness'] | undefined, text: TextFunction): FreshnessNotice | undefined {
    if (!freshness) return undefined
    const { definitionStale, dependencyInvalidated, reviewDue, reasons } = freshness
    // Tested before reviewDue because a changed context outweighs a review that is merely due:
    // with reviewDue true and the reason "target_changed", the notice is about the context.
    if (definitionStale || dependencyInvalidated || reasons.some((reason) => contextChanges.has(reason))) {
      return new FreshnessNotice(FreshnessKind.ContextChanged, text)
    }
    return reviewDue ? new FreshnessNotice(FreshnessKind.AssessmentDue, text) : undefined
  }

  get label(): string {
    return this.text(`goals.freshness.${this.kind}`)
  }
}

/**
 * Words one review for display. The raw review stays readable, since previousReviews filters by
 * its id.
 */
class GoalReviewEntry {
  constructor(
    private readonly host: GoalHost,
    readonly review: GoalReview,
  ) {}

  get dateDescription(): string {
    return this.host.formatting.text('goals.assessmentMade', { date: this.host.dates.date(this.review.createdAt) })
  }

  get assessmentLabel(): string {
    return assessmentLabel(this.review.assessment, this.host.formatting.text)
  }

  get periodDescription(): string {
    const { periodStart, periodEnd } = this.review
    const { formatting, dates } = this.host
    return formatting.text('goals.assessmentPeriod', { start: dates.date(periodStart), end: dates.date(periodEnd) })
  }

  get evidenceCutoffDescription(): string {
    return this.host.formatting.text('goals.evidenceCutoff', {
      date: this.host.dates.date(this.review.evidenceThrough),
    })
  }
}

/**
 * Sort rank of a role: 0 for primary, 1 for supporting, 2 for whatever else, which includes
 * context.
 */
const rankOf = (role: IndicatorRole) => (role === IndicatorRole.Primary ? 0 : role === IndicatorRole.Supporting ? 1 : 2)

export class GoalRelationship {
  constructor(
    private readonly host: GoalHost,
    readonly relationship: WorkspaceGoal['relationships'][number],
  ) {}

  get kindLabel(): string {
    return this.host.formatting.text(`goals.relationship.${this.relationship.kind}`)
  }
}

/** What the screens show of one goal. The service has judged it already. */
export class GoalPresenter {
  constructor(
    private readonly host: GoalHost,
    readonly goal: WorkspaceGoal,
  ) {}

  get id(): number {
    return this.goal.goalId
  }

  get title(): string {
    return this.goal.definition.title
  }

  get statusLabel(): string {
    return this.host.formatting.text(`goals.status.${this.goal.status}`)
  }

  get canPause(): boolean {
    return this.goal.status === GoalStatus.Active
  }

  get canResume(): boolean {
    return this.goal.status === GoalStatus.Paused
  }

  /**
   * A goal can be completed while it is active or paused, so a change to either of those rules
   * changes this one too.
   */
  get canComplete(): boolean {
    return this.canPause || this.canResume
  }

  /**
   * The exact opposite of canComplete: a status that is neither active nor paused counts as one to
   * reopen.
   */
  get canReopen(): boolean {
    return !this.canComplete
  }

  get canRetire(): boolean {
    return this.goal.status !== GoalStatus.Retired
  }

  /**
   * A goal without a review gets a state of its own, so the label always has something to name.
   */
  get assessment(): GoalAssessmentState {
    return this.goal.latestReview?.assessment ?? GoalAssessmentState.NotReviewed
  }

  get assessmentLabel(): string {
    return assessmentLabel(this.assessment, this.host.formatting.text)
  }

  get freshnessNotice(): FreshnessNotice | undefined {
    return FreshnessNotice.from(this.goal.latestReview?.freshness, this.host.formatting.text)
  }

  /**
   * The review's own advice is used only while the review still holds. Otherwise the step is to
   * look at the changed context or to make the assessment that is due.
   */
  get nextStep(): string {
    const { text } = this.host.formatting
    const { latestReview } = this.goal
    if (!latestReview) return text('goals.nextSteps.noReview')
    const notice = this.freshnessNotice
    if (notice?.kind === FreshnessKind.ContextChanged) return text('goals.nextSteps.contextChanged')
    // ContextChanged has been handled above, so a notice that gets here is about a due assessment.
    if (notice) return text('goals.nextSteps.assessmentDue')
    // Only null or undefined leads to the fallback; an empty step would be shown as it is.
    return latestReview.nextStep ?? text('goals.noNextStep')
  }

  /**
   * Takes the leading indicator that is not mere context, then the summary of the latest review,
   * then the goal's own statement, so a goal with neither evidence nor review still has a line.
   */
  get currentSummary(): string {
    const { latestReview, definition } = this.goal
    return this.summaryEvidence[0]?.currentSummary ?? latestReview?.summary ?? definition.statement
  }

  get startsDescription(): string | undefined {
    return this.dateOf(this.goal.definition.startsOn)
  }

  get targetDescription(): string | undefined {
    return this.dateOf(this.goal.definition.targetOn)
  }

  /** The primary indicators first. One that was never evaluated is left out. */
  get evidence(): GoalIndicatorEvidence[] {
    const { definition, evaluations, indicatorEvidence } = this.goal
    // Sorting works in place, so it is done on a copy to leave the goal's definition as it was.
    // The sort order counts only between indicators of equal rank: a primary one with order 5
    // comes before a supporting one with 0.
    return [...definition.indicators]
      .sort((a, b) => rankOf(a.role) - rankOf(b.role) || a.sortOrder - b.sortOrder)
      .flatMap((indicator) => {
        // Evaluations and records carry the same key as the indicator, so one test serves both
        // searches.
        const isOfIndicator = ({ indicatorKey }: { indicatorKey: string }) => indicatorKey === indicator.indicatorKey
        const evaluation = evaluations.find(isOfIndicator)
        // An empty array makes flatMap drop the indicator.
        if (!evaluation) return []
        // An evaluation without records is still shown, with no contributions and no plan.
        const records = indicatorEvidence.find(isOfIndicator) ?? { contributions: [], relatedPlan: null }
        return [new GoalIndicatorEvidence(this.host, indicator, evaluation, records)]
      })
  }

  get summaryEvidence(): GoalIndicatorEvidence[] {
    return this.evidence.filter(({ definition }) => definition.role !== IndicatorRole.Context)
  }

  get contextEvidence(): GoalIndicatorEvidence[] {
    return this.evidence.filter(({ definition }) => definition.role === IndicatorRole.Context)
  }

  get reviewHistory(): GoalReviewEntry[] {
    return this.goal.reviews.map((review) => new GoalReviewEntry(this.host, review))
  }

  /**
   * Prefers the entry with the same id from the history, and falls back to the latest review
   * itself if the history lacks it. The assessment and the next step read the goal's latestReview
   * directly.
   */
  get latestReview(): GoalReviewEntry | undefined {
    const { reviews, latestReview } = this.goal
    if (!latestReview) return undefined
    const inHistory = reviews.find(({ goalReviewId }) => goalReviewId === latestReview.goalReviewId)
    return new GoalReviewEntry(this.host, inHistory ?? latestReview)
  }

  get previousReviews(): GoalReviewEntry[] {
    // Undefined without a latest review; no id equals that, so the whole history counts as
    // previous.
    const latestId = this.goal.latestReview?.goalReviewId
    return this.reviewHistory.filter(({ review }) => review.goalReviewId !== latestId)
  }

  get definitionProvenance(): ProvenanceSummary {
    return new ProvenanceSummary(this.host, this.goal.definitionProvenance)
  }

  get relationships(): GoalRelationship[] {
    return this.goal.relationships.map((relationship) => new GoalRelationship(this.host, relationship))
  }

  private dateOf(dayKey: string | null): string | undefined {
    return dayKey === null ? undefined : this.host.dates.date(dayKey)
  }
}
