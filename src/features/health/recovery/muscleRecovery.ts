/*
 * Prepares muscle loads for display: it ranks muscles, words their status and the time since
 * training, and explains which sessions a load comes from. Contributions are grouped by record,
 * and each group becomes one session with its distinct labels, the sum of its sets and the
 * assumptions behind the estimate. Those detail lines are collected from climbing, hangboard and
 * personal baseline data. The finished sessions can then be shortened to a one-line summary.
 */
import type { MuscleLoad, MuscleLoadContribution, MuscleLoadEntry } from '@/contract/records/muscleLoad'
import { compareInstants } from '@/foundation/dates/instants'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { groupBy } from '@/foundation/numbers/groupBy'
import { sum } from '@/foundation/numbers/statistics'

/**
 * A null load counts as -1 and so ranks below a rested muscle at 0. Equal loads are ordered by
 * code, which keeps the ranking independent of the input order.
 */
export const sortMusclesByRemainingLoad = <Muscle extends Pick<MuscleLoadEntry, 'remainingLoad' | 'muscleCode'>>(
  muscles: readonly Muscle[],
): Muscle[] =>
  muscles.toSorted(
    (a, b) => (b.remainingLoad ?? -1) - (a.remainingLoad ?? -1) || a.muscleCode.localeCompare(b.muscleCode),
  )

export const loadInstantText = (instant: string, formatting: Formatter): string =>
  formatting.dates.dateTime(instant, formatting.timeZone())

export function timeSinceTraining(trainedAt: string, asOf: string, text: TextFunction): string {
  // Rounded down, so 47.9 hours are still 47 and 71 hours become 2 days. A training later than
  // asOf gives a negative number and reads as just now.
  const hours = Math.floor((Date.parse(asOf) - Date.parse(trainedAt)) / 3_600_000)
  if (hours < 1) return text('recovery.justNow')
  return hours < 48
    ? text('recovery.hoursAgo', { count: hours })
    : text('recovery.daysAgo', { count: Math.floor(hours / 24) })
}

export function muscleStatusLine(muscle: MuscleLoadEntry | undefined, view: MuscleLoad, text: TextFunction): string {
  // No recorded exercises outranks any status. A missing muscle is not equal to 0 here and
  // therefore ends up as unknown.
  const status = text(
    muscle?.recordedExercises === 0 ? 'recovery.noRecentActivity' : `recovery.status.${muscle?.status ?? 'unknown'}`,
  )
  // Measured against the time of the load data, not the device's clock, so the line agrees with
  // the loads shown beside it.
  return muscle?.lastTrainedAt ? `${status} · ${timeSinceTraining(muscle.lastTrainedAt, view.asOf, text)}` : status
}

export interface ContributingSession {
  readonly recordId: number
  /**
   * Taken from the group's first contribution in input order; the sessions are sorted by it.
   */
  readonly at: string
  readonly labels: readonly string[]
  /**
   * Sum of the modeled sets, not the recorded ones. It can be 0, and the summary then leaves the
   * count out.
   */
  readonly sets: number
  readonly climbing: boolean
  /** What the estimate assumes. */
  readonly details: readonly string[]
}

function climbingDetails({ activityEstimate: estimate }: MuscleLoadContribution, formatting: Formatter): string[] {
  if (!estimate) return []
  const { text } = formatting
  const { basis, attempts, assumedAttempts, effortAssumed } = estimate
  const number = (value: number) => formatting.number(value, { maximumFractionDigits: 1 })
  // Matters only when the basis is not attempts; any duration basis other than a whole session is
  // worded as that of an instance.
  const duration =
    basis === 'session_duration' ? 'recovery.climbingSessionDuration' : 'recovery.climbingInstanceDuration'
  const amount =
    basis === 'attempts'
      ? text('recovery.climbingAttempts', { count: attempts ?? 0 })
      : text(duration, { minutes: number(estimate.durationMinutes ?? 0) })
  const effort = text(effortAssumed ? 'recovery.climbingEffortAssumed' : 'recovery.climbingEffortRecorded', {
    effort: number(estimate.effort),
  })
  // Amount and effort share one line. Assumed attempts get a second one only if there are any, so
  // 0 adds nothing.
  return [
    `${amount} · ${effort}`,
    ...(assumedAttempts ? [text('recovery.climbingAssumedAttempts', { count: assumedAttempts })] : []),
  ]
}

const baselineDetails = ({ personalization }: MuscleLoadContribution, formatting: Formatter): string[] =>
  (personalization?.applied ?? []).flatMap(({ kind, sessions, factor, gradeCoverage: grades }) => {
    const { text } = formatting
    // The factor becomes a signed percentage: 1.1 gives +10 and 0.85 gives -15, while 1 gives 0
    // without a sign.
    const change = formatting.number((factor - 1) * 100, { maximumFractionDigits: 0, signDisplay: 'exceptZero' })
    // Grade coverage is mentioned only when incomplete: 3 known of 5 adds a line, 5 of 5 does not.
    return [
      text('recovery.personalBaseline', { kind: text(`recovery.baselineKind.${kind}`), sessions, change }),
      ...(grades && grades.withGrade < grades.total
        ? [text('recovery.personalGradeCoverage', { known: grades.withGrade, total: grades.total })]
        : []),
    ]
  })

function sessionDetails(contributions: readonly MuscleLoadContribution[], formatting: Formatter): string[] {
  const details: string[] = []
  for (const contribution of contributions) {
    const { hangboardEstimate } = contribution
    details.push(...climbingDetails(contribution, formatting))
    if (hangboardEstimate) {
      const { assumedRepetitions: repetitions, assumedResistance: resistance } = hangboardEstimate
      details.push(formatting.text('recovery.hangboardAssumptions', { repetitions, resistance }))
    }
    // Contributions of one session can rest on the same baseline. Finished lines are compared as
    // text, so a repeat is dropped; climbing and hangboard lines are added without this test.
    for (const line of baselineDetails(contribution, formatting)) if (!details.includes(line)) details.push(line)
  }
  // Contributions without a baseline are summed into one closing line, where one line each would
  // repeat itself.
  const count = sum(contributions.map(({ personalization }) => personalization?.withoutBaseline ?? 0))
  if (count > 0) details.push(formatting.text('recovery.noPersonalBaseline', { count }))
  return details
}

/**
 * An activity estimate can cover several members, whose labels join the contribution's own.
 * Duplicates may remain here; contributingSessions removes them with a Set.
 */
const labelsOf = ({ label, activityEstimate }: MuscleLoadContribution) => [
  label,
  ...(activityEstimate?.members ?? []).map((member) => member.label),
]

/** Newest first. */
export const contributingSessions = (
  contributions: readonly MuscleLoadContribution[],
  formatting: Formatter,
): ContributingSession[] =>
  [...groupBy(contributions, ({ recordId }) => recordId)]
    .map(([recordId, own]) => ({
      recordId,
      at: own[0]?.occurredAt ?? '',
      labels: [...new Set(own.flatMap(labelsOf))],
      sets: sum(own.map(({ modeledSets }) => modeledSets)),
      climbing: own.some(({ activityEstimate }) => activityEstimate),
      details: sessionDetails(own, formatting),
    }))
    .sort((a, b) => compareInstants(b.at, a.at))

export const sessionSummary = ({ at, sets, climbing }: ContributingSession, formatting: Formatter): string =>
  [
    loadInstantText(at, formatting),
    ...(sets > 0 ? [formatting.text('recovery.setCount', { count: sets })] : []),
    ...(climbing ? [formatting.text('recovery.climbingEstimate')] : []),
  ].join(' · ')
