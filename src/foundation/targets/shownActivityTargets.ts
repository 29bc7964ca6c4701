import { ActivityTargetMetric, ActivityTargetMode, type ActivityTargets } from '@/contract/records/activityTargets'
import { TargetPeriod } from '@/contract/records/target'

type ActivityTargetEntry = Pick<ActivityTargets[number], 'metricCode' | 'mode' | 'target'>
export type ShownActivityTarget = NonNullable<ActivityTargetEntry['target']> & { metricCode: ActivityTargetMetric }

/** The targets beside the activity chart: of the minutes, only a weekly target that the person chose. */
export function shownActivityTargets(entries: readonly ActivityTargetEntry[]): ShownActivityTarget[] {
  return entries.flatMap(({ metricCode, mode, target }) => {
    const shown =
      metricCode !== ActivityTargetMetric.Minutes ||
      (mode === ActivityTargetMode.Custom && target?.period === TargetPeriod.Week)
    return target && shown ? [{ metricCode, ...target }] : []
  })
}
