import { TargetMetric } from '@/contract/records/target'
import { addDays } from '@/foundation/dates/dayKeys'
import { instantAt, spanOfDays } from '@/foundation/dates/wallClock'
import { estimateAggregator, estimateOf, type EstimateRange } from '@/foundation/estimates/estimate'
import { clamp, sum } from '@/foundation/numbers/statistics'
import { countedReadings } from '../health/countedReadings'
import { readingsOf } from '../health/observations'
import type { Training } from '../movement/trainings'
import { timeOf } from '../movement/sameSession'
import { exactly } from '../snapshot/workspaceValue'
import type { Workspace } from '../storage/workspace'

/** Everyday movement is spread over the hours in which most people are up. */
const hoursUp = { from: '07:00', until: '22:00' }

export interface SessionInDay {
  readonly training: Training
  readonly energy: EstimateRange | null
}

export interface ActiveEnergy {
  /** Null where nothing is known. */
  readonly energy: EstimateRange | null
  /** What of it a device or a session has recorded, in kilocalories: the rest is assumed. */
  readonly recorded: number
  /** Sessions without an estimate that no device has counted either. */
  readonly unestimated: readonly SessionInDay[]
  readonly isPartial: boolean
}

/**
 * What a person has used beyond rest on a day, up to now: what a device has counted, and since then the sessions and the
 * usual share of everyday movement.
 */
export function activeEnergy(
  workspace: Workspace,
  date: string,
  sessions: readonly SessionInDay[],
  everyday: EstimateRange | null,
): ActiveEnergy {
  const { timezone } = workspace.person()
  const day = spanOfDays(date, addDays(date, 1), timezone)
  const [up, down] = [hoursUp.from, hoursUp.until].map((time) => Date.parse(instantAt(date, time, timezone)))
  const shareBy = (instant: number) => clamp((instant - (up ?? 0)) / ((down ?? 0) - (up ?? 0)), 0, 1)

  /** As it was known just before a report, or as it is now. */
  function known(before?: string): ActiveEnergy {
    const span = { from: day.from, before: before ?? day.before, newestFirst: true }
    const [count] = countedReadings(workspace, TargetMetric.ActiveEnergy, span)
    const since = Date.parse(count?.at ?? day.from)
    const until = Math.min(Date.parse(span.before), workspace.now.getTime())
    // A device that counts the whole day has what was done up to then in its count already.
    const uncounted = sessions.flatMap(({ training, energy }) => {
      const [start, end] = timeOf(training)
      const rest = count ? clamp((end - since) / (end - start), 0, 1) : 1
      return rest > 0 && (!before || end <= until) ? { training, energy: energy && estimateOf(energy).scale(rest) } : []
    })
    const recorded = [
      count ? exactly(count.body.data.value) : [],
      ...uncounted.map(({ energy }) => energy ?? []),
    ].flat()
    const assumed = everyday ? [estimateOf(everyday).scale(Math.max(0, shareBy(until) - shareBy(since)))] : []
    const unestimated = uncounted.filter(({ energy }) => energy === null)
    return {
      energy: estimateAggregator.sum([...recorded, ...assumed]) ?? null,
      recorded: sum(recorded.map(({ value }) => value)),
      unestimated,
      isPartial: unestimated.length > 0 || (!count && !everyday),
    }
  }

  const latest = known()
  if (date !== workspace.dayOf()) return latest
  // What has been shown today is not taken back: where a device corrects it downwards, it waits for the count.
  const energy = readingsOf(workspace, TargetMetric.ActiveEnergy, day)
    .map(({ at }) => known(at).energy)
    .reduce((most, shown) => (shown && shown.value > (most?.value ?? 0) ? shown : most), latest.energy)
  return { ...latest, energy }
}
