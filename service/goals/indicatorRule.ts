import { type GoalIndicator, IndicatorKind, type WorkspaceGoal } from '@/contract/records/goal'
import { minimumTarget } from '@/foundation/targets/targetBuilders'
import { type ActivityRule, activityTargetKind } from '../movement/activityRules'
import type { Workspace } from '../storage/workspace'

/** The rule by which an indicator counts recorded sessions; nothing for one that goes by other records. */
export function indicatorRule(
  workspace: Workspace,
  { startsOn, targetOn }: WorkspaceGoal['definition'],
  indicator: GoalIndicator,
): ActivityRule | undefined {
  const { label } = indicator
  if (indicator.kind === IndicatorKind.Activity) return { label, rule: indicator.rule }
  // A target has one revision, so a pinned binding and one that follows it are the same.
  if (indicator.kind === IndicatorKind.ActivityTarget)
    return workspace.get(activityTargetKind, indicator.activityTargetId)?.body
  if (indicator.kind !== IndicatorKind.Recurrence || !indicator.activityEvidence) return undefined

  const { activityEvidence, period, allowedShortfall, unitCode, expectationOverrides = [] } = indicator
  return {
    label,
    unitCode,
    rule: {
      evidence: activityEvidence,
      period,
      startsOn,
      endsOn: targetOn,
      threshold: minimumTarget(indicator.requiredCount ?? indicator.requiredQuantity ?? 0),
      allowedShortfall,
      buckets: [],
      expectationOverrides: expectationOverrides.map(({ requiredValue, ...days }) => ({
        ...days,
        threshold: minimumTarget(requiredValue),
      })),
    },
  }
}
