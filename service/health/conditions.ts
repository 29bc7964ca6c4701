import { ConditionStatus } from '@/contract/records/profileFacts'
import { RecordType } from '@/contract/records/timelineEntity'
import { recordsOf } from '../records/recordsOf'
import { recordIndex } from '../storage/recordIndex'

export type ConditionData = {
  title: string
  clinicalStatus: ConditionStatus
  /** A day. */
  startedOn?: string
  notes?: string
}

export const conditions = recordsOf<ConditionData>(RecordType.Condition)

const { Active, Recurrence, Relapse, Inactive, Remission } = ConditionStatus
const conditionsByStatus = recordIndex(conditions.kind, 'status', ({ data }) => [data.clinicalStatus])
/** Those that the person has now, however long ago they began. */
export const currentConditions = conditionsByStatus.is(Active, Recurrence, Relapse)
/** Those that rest, and may come back. */
export const quietConditions = conditionsByStatus.is(Remission, Inactive)
