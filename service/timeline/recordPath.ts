/*
 * Finds the page that shows the record of a change. The record's type decides, and for a training
 * or an observation also the data after the change.
 */
import { RecordType, SessionDomain } from '@/contract/records/timelineEntity'
import { movementSessionPath } from '@/contract/sync/notificationVocabulary'
import { paths } from '@/contract/sync/paths'
import { isHealthMetricCode } from '@/foundation/health/healthMetricCodes'
import type { StoredChange } from './changes'

function metricPath(code: string): string {
  // Sleep duration has a page of its own, so it is picked out before the division into health
  // metrics and labs.
  if (code === 'sleep_duration') return paths.sleep
  return isHealthMetricCode(code) ? paths.health : paths.labs
}

/** The page that shows a changed record. An appointment or a milestone has none but the timeline. */
export function recordPath({ entityType, recordId, afterData }: StoredChange): string | undefined {
  switch (entityType) {
    case RecordType.Meal:
      return `${paths.nutrition}?meal=${recordId}`
    case RecordType.Training:
      // Only the data after the change are asked for the domain; where there are none, the
      // training leads to the movement page.
      return afterData?.['domain'] === SessionDomain.Mindfulness
        ? `${paths.mindfulness}?session=${recordId}`
        : movementSessionPath(String(recordId))
    case RecordType.Observation:
      return metricPath(String(afterData?.['metricCode']))
    case RecordType.Subjective:
      return paths.labs
    case RecordType.DailyIntake:
      return paths.supplements
    case RecordType.MenstrualPeriod:
      return paths.cycle
    case RecordType.Condition:
      return paths.profile
    default:
      return undefined
  }
}
