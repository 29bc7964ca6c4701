/*
 * Words the activity summary of one exercise for a row of a list. Nothing is stored beyond the
 * constructor's arguments, so each getter derives its text, count or query on read. A missing date
 * comes out as null and a missing instance as undefined.
 */
import type { ExerciseActivitySummary } from '@/contract/reads/movement'
import type { Formatter } from '@/foundation/formatting/formatter'
import { exerciseName } from './fieldTexts'

/** One exercise in a list: how often it was recorded lately and is planned soon. */
export class ExerciseOverviewRow {
  constructor(
    private readonly summary: ExerciseActivitySummary,
    private readonly formatting: Formatter,
    private readonly timeZone: string,
  ) {}

  get exerciseCode(): string {
    return this.summary.exerciseCode
  }

  get label(): string {
    // The summary's own label is handed on as the fallback for the name looked up by code.
    return exerciseName(this.exerciseCode, this.summary.label, this.formatting)
  }

  get recentCount(): number {
    return this.summary.recentCount
  }

  get upcomingCount(): number {
    return this.summary.upcomingCount
  }

  get lastOccurredAt(): string | null {
    // The raw instant; `lastOccurrence` gives the same moment as a written day.
    return this.summary.lastOccurredAt
  }

  get lastOccurrence(): string | null {
    return this.day(this.summary.lastOccurredAt)
  }

  get nextPlanned(): string | null {
    return this.day(this.summary.nextPlannedAt)
  }

  get lastRecordedQuery(): { recorded: string } | undefined {
    const id = this.summary.lastRecordedInstanceId
    // Without an id there is no query object at all, rather than one with an empty value.
    return id ? { recorded: String(id) } : undefined
  }

  get nextPlannedQuery(): { planned: string } | undefined {
    const id = this.summary.nextPlannedInstanceId
    return id ? { planned: String(id) } : undefined
  }

  get windowSummary(): string {
    return this.formatting.text('movement.exercises.windowSummary', {
      recent: this.recentCount,
      upcoming: this.upcomingCount,
    })
  }

  get countSummary(): string {
    return this.formatting.text('movement.exercises.counts', { recent: this.recentCount, upcoming: this.upcomingCount })
  }

  get accessibleSummary(): string {
    return `${this.label}. ${this.windowSummary}.`
  }

  private day(instant: string | null): string | null {
    // A null instant is returned as it is and never reaches the formatter. The day is that of the
    // row's time zone, and the year is left out.
    return instant && this.formatting.date(instant, { month: 'short', day: 'numeric', timeZone: this.timeZone })
  }
}
