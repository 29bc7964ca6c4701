/*
 * Turns the status entry of one kind of training into display text: a headline figure, a list of
 * side inputs and the sentences that explain them. The constructor keeps the entry and the
 * formatter, and the getters derive their text from these on each read, so there is no order of
 * calls to respect. A null recent load is the main switch: the headline then falls back to the
 * recorded activity. Null also means "nothing to say" in the optional sentences, which the
 * explanation filters out. Zero is a real value for loads and ratios and must not be treated as
 * missing.
 */
import type { RouteLocationRaw } from 'vue-router'
import { TrainingStatusKind } from '@/contract/reads/loadVocabulary'
import type { TrainingProgress, TrainingStatusEntry } from '@/contract/reads/trainingStatus'
import { exercisePath, paths } from '@/contract/sync/paths'
import { dotted } from '@/foundation/formatting/dotted'
import { ExerciseLabels } from '@/features/library/exercises/exerciseLabels'
import type { Formatter } from '@/foundation/formatting/formatter'
import { textForCode, type TextFunction } from '@/foundation/formatting/textFunction'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'
import { formatMinutes } from '@/foundation/units/formatMinutes'
import type { MessageKey } from '@/messages/messageKey'
import { recordMetricValue } from '../movement/recordMetrics'
import { formatTrainingStatusAmount, trainingStatusBands, trainingStatusSports } from './trainingStatusCards'
import { recordedSessionLocation } from '../routes'

/** Something that bears on a kind of training, beside its load. */
export interface TrainingStatusInput {
  readonly label: string
  readonly value: string
  readonly detail: string
  /**
   * Left undefined when there is nowhere to go, as for progress without an exercise code.
   */
  readonly to?: RouteLocationRaw
}

/** The words for one kind of training. Its band and ratio are the service's; nothing is computed here. */
export class TrainingStatusPresenter {
  private readonly text: TextFunction

  constructor(
    readonly status: TrainingStatusEntry,
    private readonly formatting: Formatter,
  ) {
    this.text = formatting.text
  }

  get definition() {
    return trainingStatusSports[this.status.kind]
  }

  get label(): string {
    return this.text(this.definition.label)
  }

  get icon(): NavigationIconName {
    return this.definition.icon
  }

  get to(): string {
    return this.definition.link
  }

  get link(): string {
    return this.text(this.definition.linkText)
  }

  get method(): string {
    return this.text(this.definition.method)
  }

  /**
   * The position follows the key order of trainingStatusBands, so reordering that table changes
   * the result. A band that is not a key there gives -1.
   */
  get bandIndex(): number {
    return Object.keys(trainingStatusBands).indexOf(this.status.band ?? '')
  }

  get band(): string | null {
    return this.status.band && this.text(trainingStatusBands[this.status.band])
  }

  /**
   * Compares with null instead of testing for truth, so a ratio of 0 still yields a percentage and
   * counts as a comparison.
   */
  get percentage(): string | null {
    const { ratio } = this.status
    return ratio === null ? null : this.formatting.number(ratio, { style: 'percent', maximumFractionDigits: 0 })
  }

  get comparison(): string | null {
    const { percentage } = this
    return percentage && this.text('trainingStatus.ofBaseline', { percentage, weeks: this.baselineWeeks })
  }

  /** Why there is no percentage. */
  get comparisonReason(): string | null {
    // The order of the checks matters. A baseline without sessions is reported before a recent
    // period without sessions, and both before sessions that merely lack a load, because the later
    // reasons presuppose that there were sessions on both sides.
    const { ratio, usual, coverage } = this.status
    if (ratio !== null) return null
    if (coverage.baselineSessions === 0) return this.text('trainingStatus.reason.noBaseline')
    if (coverage.sessions === 0) return this.text('trainingStatus.reason.noRecent')
    // Sessions without a load, recent and baseline together: with 2 of 3 recent and 3 of 4
    // baseline sessions quantified, 3 - 2 + 4 - 3 gives 2.
    const count =
      coverage.sessions - coverage.quantifiedSessions + coverage.baselineSessions - coverage.baselineQuantifiedSessions
    if (count === 1) return this.text('trainingStatus.reason.missingSession')
    if (count > 1) return this.text('trainingStatus.reason.missingSessions', { count })
    // Reached when no session lacks a load. A usual load of 0 then explains the missing ratio,
    // since nothing can be divided by it.
    return this.text(usual === 0 ? 'trainingStatus.reason.zeroBaseline' : 'trainingStatus.reason.unavailable')
  }

  get coverage(): string {
    const { quantifiedSessions: known, sessions: total } = this.status.coverage
    return this.text('trainingStatus.coverage', { known, total })
  }

  get baselineCoverage(): string {
    const { baselineWeeks: weeks, baselineQuantifiedSessions: known, baselineSessions: total } = this.status.coverage
    return this.text('trainingStatus.baselineCoverage', { weeks, known, total })
  }

  get unquantifiedCoverage(): string | null {
    const { unquantifiedSessions: recent, baselineUnquantifiedSessions: earlier } = this.status.coverage
    // Both counts have to be known. Without this check, counts would read a missing one as 0 and
    // the sentence would claim a number that nobody delivered.
    if (recent === undefined || earlier === undefined) return null
    return this.counts('trainingStatus.unquantifiedCoverage', recent, earlier)
  }

  get missingBaselineCoverage(): string | null {
    // Undefined and 0 both end in null here, so the sentence appears just for a positive count.
    const count = this.status.coverage.baselineMissingEntries
    return count ? this.text('trainingStatus.missingBaselineCoverage', { count }) : null
  }

  /**
   * Each side falls back on its own from the assumed-effort count to the estimated count. The
   * fallback is for missing values alone: an assumed-effort count of 0 stands, even if the
   * estimated count is higher.
   */
  get estimatedCoverage(): string | null {
    const { coverage } = this.status
    return this.counts(
      'trainingStatus.estimatedCoverage',
      coverage.assumedEffortSessions ?? coverage.estimatedSessions,
      coverage.baselineAssumedEffortSessions ?? coverage.baselineEstimatedSessions,
    )
  }

  get assumedRoleCoverage(): string | null {
    const { assumedRoleSessions, baselineAssumedRoleSessions } = this.status.coverage
    return this.counts('trainingStatus.assumedRoleCoverage', assumedRoleSessions, baselineAssumedRoleSessions)
  }

  get fallbackBasisCoverage(): string | null {
    const { fallbackBasisSessions, baselineFallbackBasisSessions } = this.status.coverage
    return this.counts('trainingStatus.fallbackBasisCoverage', fallbackBasisSessions, baselineFallbackBasisSessions)
  }

  get durationCoverage(): string | null {
    const { duration, sessions } = this.status.activity
    // The duration is partial when fewer sessions have a complete one than were recorded, for
    // example 2 of 3. Since a duration exists in that case, activityDetail is not null in the
    // sentence.
    const isPartial = duration && duration.completeSessions < sessions
    return isPartial ? this.text('trainingStatus.partialDuration', { sessions: this.activityDetail }) : null
  }

  get comparisonPeriod(): string {
    return this.formatting.range(this.formatting.date(this.status.fromOn), this.formatting.date(this.status.throughOn))
  }

  /** How the figure came about, a sentence each. */
  get explanation(): string[] {
    // The order here is the reading order. Exactly one of comparison and comparisonReason is
    // present, as both depend on whether the ratio is null. The filter drops null alone, so a
    // getter that has nothing to say must return null and not an empty string.
    return [
      this.text('trainingStatus.comparisonPeriod', { period: this.comparisonPeriod }),
      this.comparison,
      this.comparisonReason,
      this.method,
      dotted(this.coverage, this.baselineCoverage),
      this.unquantifiedCoverage,
      this.missingBaselineCoverage,
      this.estimatedCoverage,
      this.assumedRoleCoverage,
      this.fallbackBasisCoverage,
      this.durationCoverage,
    ].filter((line) => line !== null)
  }

  /**
   * Null becomes the "not available" text, while 0 is formatted like any other amount in the
   * manner of the training kind.
   */
  amountLabel(amount: number | null): string {
    if (amount === null) return this.text('trainingStatus.notAvailable')
    return formatTrainingStatusAmount(this.status.kind, amount, this.formatting)
  }

  get amount(): string {
    return this.amountLabel(this.status.recent)
  }

  get usual(): string {
    return this.amountLabel(this.status.usual)
  }

  get hasLoad(): boolean {
    return this.status.recent !== null
  }

  /**
   * Must be read together with activityUnit. Both branch on the duration, so minutes go with "per
   * day" and a bare count goes with the word for sessions.
   */
  get activityValue(): string {
    const { duration, sessions } = this.status.activity
    return duration ? formatMinutes(duration.dailyMinutes) : this.whole(sessions)
  }

  get activityUnit(): string {
    const { duration, sessions } = this.status.activity
    if (duration) return this.text('common.perDay')
    return this.text(sessions === 1 ? 'trainingStatus.recordedSession' : 'trainingStatus.recordedSessions')
  }

  /**
   * Null without a duration, because activityValue then already is the session count and would be
   * repeated.
   */
  get activityDetail(): string | null {
    const { duration, sessions: count } = this.status.activity
    return (
      duration && this.text(count === 1 ? 'trainingStatus.sessionCount' : 'trainingStatus.sessionsCount', { count })
    )
  }

  /**
   * Given just beside a load. Without one, figure itself shows the activity, and this would say it
   * twice.
   */
  get activity(): string | null {
    return this.hasLoad ? dotted(`${this.activityValue} ${this.activityUnit}`, this.activityDetail) : null
  }

  /**
   * A recent load of 450, 0 or null leads to a load, a load of zero and the activity respectively.
   * The unit is filled for the activity alone, as the formatted load is complete without it, and
   * the detail names the usual load when that is known.
   */
  get figure(): { label: string; value: string; unit: string | null; detail: string | null } {
    if (!this.hasLoad) {
      const unit = dotted(this.activityUnit, this.activityDetail)
      return { label: this.text('trainingStatus.activity'), value: this.activityValue, unit, detail: null }
    }
    const usual = { amount: this.usual, weeks: this.baselineWeeks }
    const detail = this.status.usual === null ? null : this.text('trainingStatus.usualAmount', usual)
    return { label: this.text('trainingStatus.trainingLoad'), value: this.amount, unit: null, detail }
  }

  /**
   * Each kind looks at its own measurement, so an entry that also carries another kind's data does
   * not show it. The progress comes last, and climbing never shows any.
   */
  get inputs(): TrainingStatusInput[] {
    const { kind, hrv, muscle, discomfort, progress } = this.status
    const inputs: TrainingStatusInput[] = []
    if (kind === TrainingStatusKind.Endurance && hrv) {
      const range = this.formatting.range(this.whole(hrv.low), this.whole(hrv.high))
      inputs.push({
        label: this.text('trainingStatus.hrvAverage'),
        value: `${this.whole(hrv.average)} ms`,
        detail: this.text('trainingStatus.usualRange', { range }),
      })
    }
    if (kind === TrainingStatusKind.Strength && muscle) {
      // The level completes a message key such as trainingStatus.muscleHigh, so its capital letter
      // matters. Any status other than high and moderate counts as low.
      const level = muscle.status === 'high' ? 'High' : muscle.status === 'moderate' ? 'Moderate' : 'Low'
      inputs.push({
        label: this.text('trainingStatus.mostLoaded'),
        value: textForCode(this.text, `recovery.muscleNames.${muscle.code}`) ?? muscle.label,
        detail: this.text(`trainingStatus.muscle${level}`),
        to: paths.recovery,
      })
    }
    if (kind === TrainingStatusKind.Hangboard && discomfort) {
      inputs.push({
        label: this.text('trainingStatus.fingerDiscomfort'),
        value: this.text(discomfort.reported ? 'trainingStatus.discomfortYes' : 'trainingStatus.discomfortNo'),
        detail: this.formatting.date(discomfort.on),
        to: recordedSessionLocation(discomfort.recordId),
      })
    }
    if (kind !== TrainingStatusKind.Climbing && progress) inputs.push(this.progressInput(progress))
    return inputs
  }

  private progressInput({
    exerciseCode,
    label,
    value,
    previousValue,
    unit,
    on,
    edgeMm,
  }: TrainingProgress): TrainingStatusInput {
    const { text, formatting } = this
    const { kind } = this.status
    // Formats values and differences alike. Strength goes through the record metric with the
    // reader's measurement settings, the other kinds through the unit of the entry, where a
    // missing result becomes the "not available" text.
    const shown = (amount: number) =>
      kind === TrainingStatusKind.Strength
        ? recordMetricValue('estimatedMax', amount, formatting.locale(), formatting.measurements())
        : (formatting.measurement(unit).value(formatting.locale(), { value: amount }) ??
          text('trainingStatus.notAvailable'))
    // The plus depends on the rounded text, not on the number: 98.6 - 95 gives +4 kg, but 95.3 -
    // 95 reads the same as zero and gets no sign. A minus comes from the formatting itself.
    const signed = (amount: number) => `${amount > 0 && shown(amount) !== shown(0) ? '+' : ''}${shown(amount)}`
    // False without a previous value, and dotted then leaves the part out.
    const change =
      previousValue !== null && text('trainingStatus.progressChange', { change: signed(value - previousValue) })
    const exercise = new ExerciseLabels(text).name(exerciseCode ?? '', label)
    const date = formatting.date(on)
    const to = exerciseCode ? exercisePath(exerciseCode) : undefined

    if (kind === TrainingStatusKind.Strength) {
      return {
        label: exercise,
        value: shown(value),
        detail: dotted(text('trainingStatus.estimatedMax'), change, date),
        to,
      }
    }
    if (kind === TrainingStatusKind.Endurance) {
      return { label: text('readiness.vo2Max'), value: shown(value), detail: dotted(change, date), to }
    }
    // Whatever is neither strength nor endurance ends here. This relies on inputs to keep climbing
    // out, or it would be described as a hang. A value of 0 means no added weight and is worded as
    // bodyweight, while the change may still read -2.5 kg.
    return {
      label: text('trainingStatus.heaviestHang'),
      value:
        value === 0
          ? text('movement.insights.option.bodyweight')
          : text('trainingStatus.addedWeight', { weight: shown(value) }),
      detail: dotted(change, exercise, edgeMm !== null && `${formatting.number(edgeMm)} mm`, date),
      to,
    }
  }

  private get baselineWeeks(): string {
    return this.whole(this.status.coverage.baselineWeeks)
  }

  private whole(value: number): string {
    return this.formatting.number(value, { maximumFractionDigits: 0 })
  }

  /**
   * Missing counts become 0. One positive side is enough for the sentence, so 0 recent and 2
   * earlier sessions are both mentioned, while two zeros give null.
   */
  private counts(key: MessageKey, recent = 0, earlier = 0): string | null {
    return recent > 0 || earlier > 0 ? this.text(key, { recent, earlier }) : null
  }
}
