/*
 * Sums up mindfulness practice for charts and headings. The constructor indexes the sessions by id
 * and adds the days up into weeks once; the columns and the week readout then read those weeks,
 * while the summaries look up single sessions. Unknown durations stay apart from zero throughout:
 * a total without any known minutes is null and shown as a dash, and one with some of them missing
 * carries a plus.
 */
import type { MindfulnessProgress as Insights } from '@/contract/reads/mindfulnessProgress'
import { weekStart } from '@/foundation/dates/dayKeys'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { Column } from '@/foundation/kit/charts/columnShapes'
import { percentOf, type Readout } from '@/foundation/kit/charts/plot'
import { groupBy } from '@/foundation/numbers/groupBy'
import { sum, sumOfKnown } from '@/foundation/numbers/statistics'

type PracticeDay = Insights['activity']['days'][number]
type PracticeSession = Insights['activity']['sessions'][number]

export const mindfulnessMetrics = ['days', 'sessions', 'minutes'] as const
export type MindfulnessMetric = (typeof mindfulnessMetrics)[number]

export interface MindfulnessWeek {
  readonly startsOn: string
  readonly days: number
  readonly sessions: number
  readonly minutes: number | null
  /** Some practices have no duration. */
  readonly partial: boolean
}

/**
 * The key takes precedence over the numeric id. Whoever looks up a session has to use this same
 * id.
 */
export const practiceSessionId = ({ recordKey, recordId }: PracticeSession): string => recordKey ?? String(recordId)

const isPartial = (part: PracticeDay | PracticeSession) => part.measuredPractices < part.practiceCount
/**
 * Days or sessions without minutes are dropped before adding, and if none is left the result is
 * null, not zero.
 */
const knownMinutes = (parts: readonly (PracticeDay | PracticeSession)[]) =>
  sumOfKnown(parts.flatMap(({ minutes }) => minutes ?? []))

/** How regularly a person practises, by day and by week. */
export class MindfulnessProgress {
  readonly days: readonly PracticeDay[]
  readonly weeks: readonly MindfulnessWeek[]
  private readonly sessions: ReadonlyMap<string, PracticeSession>

  constructor(
    private readonly insights: Insights | null | undefined,
    private readonly formatting: Formatter,
  ) {
    this.days = insights?.activity.days ?? []
    // Without insights the map is built from undefined, which gives an empty one.
    this.sessions = new Map(insights?.activity.sessions.map((session) => [practiceSessionId(session), session]))
    // Weeks come from the days alone, so a week without any entry gets no column. A day without
    // sessions still creates its week but doesn't count among the practised days.
    this.weeks = [...groupBy(this.days, ({ date }) => weekStart(date))].map(([startsOn, days]) => ({
      startsOn,
      days: days.filter(({ sessions }) => sessions > 0).length,
      sessions: sum(days.map(({ sessions }) => sessions)),
      minutes: knownMinutes(days),
      partial: days.some(isPartial),
    }))
  }

  /** What the person's active targets count. */
  get preferredMetric(): MindfulnessMetric {
    const active = this.insights?.commitments.filter(({ status }) => status === 'active') ?? []
    const measures = new Set(active.map(({ rule }) => rule?.evidence.measure))
    // The order decides when several targets are active: days before minutes before sessions. Days
    // are also the answer without any active target.
    if (measures.has('active_days')) return 'days'
    if (measures.has('sum')) return 'minutes'
    return measures.has('sessions') ? 'sessions' : 'days'
  }

  /**
   * Keeps the order in which the insights list the sessions. Null matches no week and gives an
   * empty list.
   */
  sessionsInWeek(startsOn: string | null): PracticeSession[] {
    return [...this.sessions.values()].filter(({ date }) => weekStart(date) === startsOn)
  }

  formatSummary(count: number, minutes: number | null, partial: boolean): string {
    // The empty text lets the title of a day put its "not recorded" wording in place.
    if (count === 0) return ''
    const sessions = this.formatting.text('movement.insights.activity.sessionCount', { count })
    return minutes === null ? sessions : `${sessions} · ${this.whole(minutes)} min${partial ? '+' : ''}`
  }

  dayTitle(day: PracticeDay): string {
    const practised = this.formatSummary(day.sessions, day.minutes, isPartial(day))
    return `${this.formatting.date(day.date)} · ${practised || this.formatting.text('mindfulnessProgress.notRecorded')}`
  }

  summary(sessionIds: readonly (string | number)[]): string {
    // Ids come as numbers or text. As text they match the keys of the map, and the set counts 3
    // and '3' only once.
    const ids = [...new Set(sessionIds.map(String))]
    const known = ids.flatMap((id) => this.sessions.get(id) ?? [])
    // An id without a known session is still counted, but its minutes are missing: 3 and 99 give
    // "2 sessions · 15 min+".
    return this.formatSummary(ids.length, knownMinutes(known), known.length < ids.length || known.some(isPartial))
  }

  columns(metric: MindfulnessMetric): Column[] {
    // The highest week fills the chart. The minimum of one keeps the scale above zero when there
    // are no weeks or all are empty.
    const scale = Math.max(1, ...this.weeks.map((week) => week[metric] ?? 0))
    return this.weeks.map((week) => {
      const value = week[metric]
      const partial = metric === 'minutes' && week.partial && value !== null
      // Emptiness goes by the sessions, whatever the metric: a week with practices of unknown
      // length shows a dash but can still be chosen.
      const isEmpty = week.sessions === 0
      return {
        value: value === null ? null : percentOf(value, 0, scale),
        valueLabel: isEmpty ? undefined : `${this.whole(value)}${partial ? '+' : ''}`,
        label: this.weekLabel(week),
        disabled: isEmpty,
        partial,
      }
    })
  }

  weekReadout(index: number, metric: MindfulnessMetric): Readout {
    const { text } = this.formatting
    const week = this.weeks[index]
    // An index outside the weeks gives an empty title.
    if (!week) return { title: '' }
    const total = `${this.weekLabel(week)}: ${this.whole(week[metric])} ${text(`mindfulnessProgress.${metric}`)}`
    return { title: metric === 'minutes' && week.partial ? `${total} · ${text('mindfulnessProgress.partial')}` : total }
  }

  private weekLabel({ startsOn }: MindfulnessWeek): string {
    return this.formatting.date(startsOn, { month: 'short', day: 'numeric' })
  }

  private whole(value: number | null): string {
    return value === null ? '—' : this.formatting.number(value, { maximumFractionDigits: 0 })
  }
}
