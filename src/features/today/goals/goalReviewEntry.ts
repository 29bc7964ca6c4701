/*
 * Words one goal review for display: the day it was made, its assessment, the period it covers and
 * the last day of evidence it took in. Each getter formats on read with the host's texts and
 * dates, and the review itself stays readable for callers that need its id.
 */
import type { GoalReview } from '@/contract/records/goal'
import { assessmentLabel } from './goalAssessment'
import type { GoalHost } from './goalHost'

export class GoalReviewEntry {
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
