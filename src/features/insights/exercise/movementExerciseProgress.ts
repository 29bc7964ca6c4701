/*
 * Narrows an exercise's history step by step and builds from it the metrics, overview and
 * performance for one page. All of it happens in the constructor, and the order counts: the
 * climbing selection comes first, then the setup, then the weeks. The choices on offer are
 * gathered before the weeks are applied, so a short period does not remove them. Metrics, overview
 * and performance then share the same narrowed `input`. A changed choice needs a new object.
 */
import { FieldScope } from '@/contract/exercises/exerciseFields'
import { inTimeOrder } from '@/foundation/dates/instants'
import type { Formatter } from '@/foundation/formatting/formatter'
import { type ClimbingSelection, selectClimbingHistory } from '@/foundation/history/climbingFilter'
import {
  type ExerciseHistory,
  occurrencesForRecords,
  occurrencesWithinDays,
} from '@/foundation/history/exerciseHistory'
import { sum } from '@/foundation/numbers/statistics'
import { optionOf, outcomeFieldOf, valueRowsForField } from '@/foundation/training/fieldValues'
import type { OverviewSelection, OverviewSelectionGroup } from '@/foundation/kit/overview/pendingOverviewSelection'
import { exerciseProgressProfile } from '@/foundation/training/exerciseProgressProfile'
import type { MetricSeries } from '@/foundation/training/metricSeries'
import { ClimbingProgress } from './climbingProgress'
import { ExerciseMetrics } from './exerciseMetrics'
import { ExerciseOverview } from './exerciseOverview'
import type { ExercisePerformance } from './exercisePerformance'
import { optionText } from './fieldTexts'
import { StrengthProgress } from './strengthProgress'
import { selectionScope } from './variantSelection'

export interface ProgressOptions {
  /**
   * Left out, each of these counts as empty: no metric named, no setup chosen, no climbing
   * selection.
   */
  readonly metricCode?: string
  readonly setupKey?: string
  readonly climbingSelection?: ClimbingSelection
}

function climbingGroupsOf({ fields, occurrences }: ExerciseHistory, formatting: Formatter): OverviewSelectionGroup[] {
  const { text } = formatting
  const group = (code: string, label: string, fieldCode: string, usualScope: FieldScope) => {
    const field = fields.find((candidate) => candidate.code === fieldCode)
    // Options come from what was recorded, not from all that the field allows. The set keeps each
    // once, and rows without an option share one entry, which becomes "unspecified". The usual
    // scope steps in where the exercise lacks the field.
    const found = new Set(
      valueRowsForField(occurrences, field ?? { scope: usualScope }).map((row) => optionOf(row, fieldCode)),
    )
    const options = [...found].map((option) =>
      option
        ? { code: option, label: optionText(field, option, formatting) }
        : { code: 'unspecified', label: text('exercise.climbing.setting.unspecified') },
    )
    return { code, label, options }
  }
  // The types group appears only where the exercise has that field; settings and outcomes are
  // listed either way.
  const hasTypes = fields.some(({ code }) => code === 'climbing_type')
  return [
    group('settings', text('exercise.climbing.setting.label'), 'climbing_setting', FieldScope.Instance),
    ...(hasTypes ? [group('types', text('exercise.climbing.type.label'), 'climbing_type', FieldScope.Instance)] : []),
    group(
      'outcomes',
      text('exercise.climbing.outcome.label'),
      outcomeFieldOf(fields)?.code ?? 'ascent_outcome',
      FieldScope.Entry,
    ),
  ]
}

function scopeDescription(
  groups: readonly OverviewSelectionGroup[],
  selection: OverviewSelection,
  { text }: Formatter,
): string {
  // A group is narrowed when its selection leaves out at least one of its options. With options a
  // and b, a selection of a alone narrows it and a with b does not. A group that the selection
  // does not mention gives undefined, not false, and so is not narrowed.
  const narrowed = groups.filter(({ code, options }) =>
    options.some((option) => selection[code]?.includes(option.code) === false),
  )
  return selectionScope(narrowed, selection, text)
}

const loadFields: readonly string[] = ['weight', 'added_load']

/** All sets of a session have one time, so its main setup counts as the latest: most sets, then the heaviest. */
function latestSetup({ field, comparisons = [] }: MetricSeries): string {
  // The last point of each setup decides which was used latest. Without comparisons the time is
  // empty, nothing is ranked and the key is empty.
  const [latest] = inTimeOrder(comparisons, ({ points }) => points.at(-1)?.occurredAt ?? '').slice(-1)
  const time = latest?.points.at(-1)?.occurredAt ?? ''
  const ranked = comparisons.flatMap(({ setup: { key, values }, points }) => {
    // Setups without a point at the latest time take no part in the ranking.
    const done = points.filter(({ occurredAt }) => occurredAt === time)
    if (done.length === 0) return []
    const isWarmUp = values.some(({ optionCode }) => optionCode === 'warmup')
    // When the metric is itself the load, the heaviest point counts; otherwise the load is read
    // from the setup's own values, or 0 if it has none.
    const load = loadFields.includes(field.code)
      ? Math.max(...done.map(({ value }) => value))
      : (values.find(({ fieldCode }) => loadFields.includes(fieldCode))?.value ?? 0)
    return { key, isWarmUp, load, sets: sum(done.map(({ observations }) => observations)) }
  })
  // Warm-ups come last whatever their size. Of 5 warm-up sets at 40, 3 sets at 80 and 3 sets at
  // 90, the sets at 90 win: the warm-up drops back, the counts tie, and the load decides.
  ranked.sort((a, b) => Number(a.isWarmUp) - Number(b.isWarmUp) || b.sets - a.sets || b.load - a.load)
  return ranked[0]?.key ?? ''
}

/** One exercise on the movement page: its history narrowed to a climbing scope, a setup and the last weeks. */
export class MovementExerciseProgress {
  readonly climbing: boolean
  readonly climbingGroups: readonly OverviewSelectionGroup[]
  readonly climbingScopeDescription: string
  readonly setups: readonly { readonly key: string; readonly label: string }[]
  /** The main setup of the latest session. */
  readonly initialSetup: string
  /** The setup in force. One that no set has any longer, as after a correction, gives way to all setups. */
  readonly setupKey: string
  readonly input: ExerciseHistory
  readonly progress: ExerciseMetrics
  readonly overview: ExerciseOverview
  readonly performance: ExercisePerformance | null = null
  /** What the folded card says of the exercise, where the setup in force has another best. */
  readonly bestOfAllSetups: string | undefined
  readonly disclosureLabel: string

  constructor(
    history: ExerciseHistory,
    now: number,
    weeks: number,
    formatting: Formatter,
    { metricCode = '', setupKey = '', climbingSelection = {} }: ProgressOptions = {},
  ) {
    const { text } = formatting
    const profile = exerciseProgressProfile(history)
    const past = occurrencesWithinDays(history, now, null)
    this.climbing = profile === 'climbing'
    this.climbingGroups = this.climbing ? climbingGroupsOf(past, formatting) : []
    this.climbingScopeDescription = scopeDescription(this.climbingGroups, climbingSelection, formatting)

    const scoped = this.climbing ? selectClimbingHistory(past, climbingSelection) : past
    // Taken over the whole past, so that setups from before the chosen weeks can still be picked.
    const metric = new ExerciseMetrics(scoped, formatting).metric(metricCode)
    const comparisons = metric?.series.comparisons ?? []
    const chosen = comparisons.find(({ setup }) => setup.key === setupKey)
    this.setups = metric?.comparisonOptions ?? []
    this.initialSetup = metric ? latestSetup(metric.series) : ''
    this.setupKey = chosen?.setup.key ?? ''

    const days = weeks * 7
    // The records behind the setup's points lead back to the occurrences that belong to it.
    const ofSetup = chosen
      ? occurrencesForRecords(
          scoped,
          chosen.points.flatMap(({ records }) => records),
        )
      : scoped
    this.input = occurrencesWithinDays(ofSetup, now, days)
    this.progress = new ExerciseMetrics(this.input, formatting)
    this.overview = new ExerciseOverview(this.input, now, formatting, days)

    // `input` is already cut to the weeks, so the period sets no limit of its own and carries just
    // the label. Records of all time are switched off.
    const period = { days: null, label: text('movementOverview.weeks', { count: weeks }), includeAllTime: false }
    if (profile === 'strength') {
      this.performance = new StrengthProgress(this.input, now, formatting, period)
      // The same weeks without the setup filter, to find the best across setups. With no setup
      // chosen both histories match and the text stays undefined.
      const { headline } = new StrengthProgress(occurrencesWithinDays(scoped, now, days), now, formatting, period)
      // Compared as written texts, so two bests that read alike count as the same.
      if (headline && headline.value !== this.performance.headline?.value) {
        this.bestOfAllSetups = `${text('movementOverview.ofAllSetups', { record: headline.label })}: ${headline.value}`
      }
    }
    if (this.climbing) this.performance = new ClimbingProgress(this.input, now, text, period)
    const hasSets = ['strength', 'hold', 'carry', 'hangboard'].includes(profile)
    this.disclosureLabel = text(hasSets ? 'movementOverview.progressAndSets' : 'movementOverview.progressAndActivities')
  }
}
