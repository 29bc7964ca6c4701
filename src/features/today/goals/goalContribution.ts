/*
 * Wraps one contribution record with the texts and the link that a goal's evidence shows. The
 * provenance summary is built once, while the getters format anew at each read through the host.
 */
import type { RouteLocationRaw } from 'vue-router'
import type { GoalContribution as GoalContributionRecord } from '@/contract/records/goal'
import { timelineRecordLink } from '../routes'
import type { GoalHost } from './goalHost'
import { ProvenanceSummary } from './provenanceSummary'
import { ValueRangeLabel } from '@/foundation/formatting/valueRangeLabel'

/** A record that counts for a goal. */
export class GoalContribution {
  readonly provenance: ProvenanceSummary

  constructor(
    private readonly host: GoalHost,
    readonly contribution: GoalContributionRecord,
  ) {
    this.provenance = new ProvenanceSummary(host, contribution)
  }

  get dateDescription(): string {
    return this.host.dates.dateTime(this.contribution.occurredAt)
  }

  get valueDescription(): string | undefined {
    const { value, lower, upper, unitCode } = this.contribution
    // Only null means no value; a recorded 0 still gets a description.
    if (value === null) return undefined
    return new ValueRangeLabel(this.host.formatting, value, lower, upper, unitCode).intervalDescription()
  }

  get activityHref(): RouteLocationRaw {
    return timelineRecordLink(this.contribution.recordId)
  }
}
