import type { SnapshotWorkspace } from '@/contract/sync/workspace'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { estimateMidpoint } from '@/foundation/estimates/estimate'

const bloodPressure: readonly string[] = ['systolic_blood_pressure', 'diastolic_blood_pressure']

/** Whether one of the day is above its range. Most of these need no word, but no praise of the day either. */
export const hasHighPressure = (
  { labs }: Pick<SnapshotWorkspace['body'], 'labs'>,
  asOf: string,
  timezone: string,
): boolean =>
  labs.some(
    ({ code, latest, referenceHigh }) =>
      bloodPressure.includes(code) &&
      formatZonedDate(latest.observedAt, timezone) === formatZonedDate(asOf, timezone) &&
      (estimateMidpoint(latest.value) ?? 0) > (referenceHigh ?? Infinity),
  )
