/*
 * Turns the daily energy target that a person has set into one commitment with today's state and a
 * history of earlier days. The nested evaluated function judges a single day from the sessions,
 * and both the current scalar and the history rows use it, so they follow the same rules. Without
 * a target of the custom mode the result is an empty list.
 */
import type { Commitment } from '@/contract/reads/commitment'
import { ActivityTargetMetric, ActivityTargetMode, type ActivityTargets } from '@/contract/records/activityTargets'
import { IndicatorResult } from '@/contract/records/goal'
import { RuleCoverage, TargetPeriod, TargetStatus } from '@/contract/records/target'
import { startOfDay } from '@/foundation/dates/wallClock'
import { type ActivitySession, MovementSessionPeriods } from '@/foundation/training/movementSessionPeriods'
import { chosenOnKind } from '../profile/activityTargets'
import type { Workspace } from '../storage/workspace'
import { textOf } from '../wording/texts'
import { bareCommitment, type Period, periodAround, periodsBefore, verdict } from './commitmentPeriods'

const metricCode = ActivityTargetMetric.Energy
/** A profile has one such target, and keeps it under no id. */
const targetId = 1
const daily = { period: TargetPeriod.Day }

/**
 * The active calories that the person chose for a day; a suggested target commits nobody. Sessions alone count,
 * so a day without any, or with one that has no energy, is not missed but unknown.
 */
export function profileCommitments(
  workspace: Workspace,
  targets: ActivityTargets,
  sessions: readonly ActivitySession[],
  { fromOn, today, timezone }: { fromOn: string; today: string; timezone: string },
): Commitment[] {
  // The empty object lets a missing entry fall into the same early return as an entry without a
  // target.
  const { mode, target } = targets.find((entry) => entry.metricCode === metricCode) ?? {}
  if (!target || mode !== ActivityTargetMode.Custom) return []
  const { operator, value, lowerValue, upperValue, unit: unitCode } = target
  const threshold = { operator, value, lowerValue, upperValue }
  const label = textOf(workspace.person().locale, 'activityTargets.energy')
  // Where no day of choosing is stored, the target counts from today, which leaves no earlier day
  // to judge.
  const since = workspace.setting(chosenOnKind)?.[metricCode] ?? today

  function evaluated(day: Period) {
    const { energy, sessionsWithEnergy, recordIds } = new MovementSessionPeriods().period(sessions, day)
    // The last argument is true for days before today, so today is judged as still running. The
    // day strings compare correctly as text as long as they are written year first.
    const judged = verdict(energy?.value ?? null, threshold, 0, day.endOn < today)
    // Missing energy can only be held against a negative verdict. With 300 counted towards at
    // least 500 and energy marked partial, the rest may be in the unmeasured session, so the day
    // turns from not met to unknown; a target that is met stays met.
    const isUnsure = judged === IndicatorResult.NotMet && (!energy || energy.partial)
    return {
      label,
      threshold,
      unitCode,
      evaluation: isUnsure ? IndicatorResult.Unknown : judged,
      value: energy?.value ?? null,
      lower: energy?.lower ?? null,
      upper: energy?.upper ?? null,
      partial: sessionsWithEnergy < recordIds.length,
      sessions: recordIds.length,
      measuredSessions: sessionsWithEnergy,
      recordIds,
    }
  }

  // The same period is the window of the current state and the point from which the history counts
  // back, so today does not appear in both.
  const current = periodAround(today, daily)
  return [
    {
      ...bareCommitment(since, timezone),
      key: `scalar_target:${targetId}`,
      label,
      status: TargetStatus.Active,
      owner: { kind: 'scalar_target', targetId },
      scalar: {
        ...evaluated(current),
        ...daily,
        targetId,
        metricCode,
        validFrom: startOfDay(since, timezone),
        validUntil: null,
        window: { ...current, periodEndOn: today, periodComplete: false },
      },
      history: periodsBefore(current, daily, since > fromOn ? since : fromOn).map((day) => {
        // The rows keep the total and verdict alone; a day without sessions is still listed, with
        // recorded set to false.
        const { evaluation, value: total, recordIds } = evaluated(day)
        return {
          ...day,
          label,
          threshold,
          unitCode,
          evaluation,
          value: total,
          scalarTargetId: targetId,
          applicability: RuleCoverage.Full,
          allowedShortfall: 0,
          recorded: recordIds.length > 0,
          goalRevisionId: null,
          targetRevisionId: null,
        }
      }),
    },
  ]
}
