/*
 * Explains a night's sleep score: the points of each part, the measurement behind a part, and the
 * reason for a missing or estimated score. Nothing here computes the score itself; the parts are
 * only multiplied by the shared weights to show what they contributed. The functions return
 * message keys or finished texts, and `ScoreRow.part` is what links a row of the breakdown to its
 * observation.
 */
import { type SleepScore, SleepScoreReason } from '@/contract/reads/sleep'
import { SleepIssue } from '@/contract/reads/sleepVocabulary'
import { windowStart } from '@/foundation/dates/dayKeys'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { OverviewNight } from '@/foundation/health/sleepNight'
import { sleepScoreConstants } from '@/foundation/health/sleepScore'
import { explanationLinks, ExplanationTopic } from '@/foundation/kit/explanations/explanationTopics'
import type { MessageKey } from '@/messages/messageKey'
import { markEstimate, type SleepFormatter } from './sleepFormatter'
import { sleepIssueLabels } from './sleepLabels'

export interface ScoreRow {
  readonly part: keyof NonNullable<SleepScore['components']>
  readonly label: MessageKey
  readonly explanation: MessageKey
  /** Negative for a deduction. */
  readonly points: number
}

/** What each part added to the score, which the service has computed. */
export function sleepScoreBreakdown({ score, components, estimated }: SleepScore): ScoreRow[] {
  // Components may be present while the score is null, and then there is nothing to break down.
  if (score === null || !components) return []
  // The first three parts are multiplied by their weights, whereas the short night is already in
  // points and only changes its sign. In the tests a duration of 80 becomes 36 points, and a short
  // night of 10 becomes −10.
  const { weights } = sleepScoreConstants
  const rows: ScoreRow[] = [
    {
      part: 'duration',
      label: 'sleepScore.duration',
      explanation: estimated ? 'sleepScore.estimatedDurationBasis' : 'sleepScore.durationBasis',
      points: components.duration * weights.duration,
    },
    {
      part: 'continuity',
      label: estimated ? 'sleepScore.estimatedContinuity' : 'sleepScore.continuity',
      explanation: estimated ? 'sleepScore.estimatedContinuityBasis' : 'sleepScore.continuityBasis',
      points: components.continuity * weights.continuity,
    },
    {
      part: 'regularity',
      label: 'sleepScore.regularity',
      explanation: 'sleepScore.regularityBasis',
      points: components.regularity * weights.regularity,
    },
    {
      part: 'shortNight',
      label: 'sleepScore.shortNight',
      explanation: 'sleepScore.shortNightBasis',
      points: -components.shortNight,
    },
  ]
  // The deduction is listed only when there is one; the other rows stay even at 0 points.
  return rows.filter(({ part }) => part !== 'shortNight' || components.shortNight > 0)
}

/** What was measured for a part of the score. */
export function scoreObservation(
  part: ScoreRow['part'],
  { estimated, asleepMinutes, continuityPercent, timingVariationMinutes }: SleepScore,
  formatter: SleepFormatter,
  text: TextFunction,
): string | null {
  // Each branch needs both its part and its measurement. A part whose measurement is null, and the
  // short night, which has no observation, fall through to the null at the end.
  if (part === 'duration' && asleepMinutes !== null) {
    const key = estimated ? 'sleepScore.estimatedDurationObservation' : 'sleepScore.durationObservation'
    return text(key, { duration: formatter.duration(asleepMinutes) })
  }
  if (part === 'continuity' && continuityPercent !== null) {
    const key = estimated ? 'sleepScore.estimatedContinuityObservation' : 'sleepScore.continuityObservation'
    return text(key, { percent: formatter.number(continuityPercent) })
  }
  if (part === 'regularity' && timingVariationMinutes !== null) {
    return text('sleepScore.timingObservation', { duration: formatter.duration(timingVariationMinutes) })
  }
  return null
}

/**
 * The number is rounded before its sign is chosen, so that −0.01 reads as "0 points" and not as
 * minus zero. The sign is a true minus, not a hyphen.
 */
export function scorePointsText(points: number, formatter: SleepFormatter, text: TextFunction): string {
  const magnitude = formatter.number(Math.abs(points))
  return text('sleepScore.points', { count: points < 0 && magnitude !== '0' ? `−${magnitude}` : magnitude })
}

/** Why a night has no score, or only an estimated one. */
export function sleepScoreNotice({
  score,
  main,
}: OverviewNight): { key: MessageKey; values?: Record<string, unknown> } | null {
  // An ordinary score needs no notice, so null here means that there is nothing to explain.
  switch (score.reason) {
    case SleepScoreReason.Scored:
      return score.estimated ? { key: 'sleepScore.estimatedNotice' } : null
    case SleepScoreReason.UnsupportedAge:
      return { key: 'sleepScore.reasons.unsupported_age' }
    case SleepScoreReason.InsufficientHistory:
      return { key: 'sleep.overview.building', values: { count: score.recordedNights } }
    case SleepScoreReason.IncompleteStages: {
      // Picks the issue with the lowest priority number. The initial value covers a night without
      // issues and, having the highest number, gives way to any other issue: priorities 4, 2 and 1
      // end with 1, `mixed_devices`.
      const { key } = main.issues
        .map((issue) => sleepIssueLabels[issue])
        .reduce(
          (first, next) => (next.priority < first.priority ? next : first),
          sleepIssueLabels[SleepIssue.IncompleteStages],
        )
      return { key }
    }
  }
}

/**
 * The window ends on the night's own date, and its first day follows from the length in the shared
 * constants.
 */
export const sleepScoreWindow = ({ date, recordedNights }: SleepScore) => ({
  from: windowStart(date, sleepScoreConstants.windowDays),
  through: date,
  count: recordedNights,
})

export const sleepScoreExplanation = (text: TextFunction) => ({
  text: text('sleepScore.title'),
  explanations: explanationLinks([ExplanationTopic.SleepScore], text),
})

/**
 * Tests for null instead of falsiness, so that a score of 0 keeps its figure.
 */
export const sleepScoreFigure = ({ score, estimated }: SleepScore): string | null =>
  score === null ? null : markEstimate(score, estimated)
