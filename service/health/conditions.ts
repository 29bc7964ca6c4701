import type { ConditionStatus } from '@/contract/records/profileFacts'
import { RecordType } from '@/contract/records/timelineEntity'
import { recordsOf } from '../records/recordsOf'

export type ConditionData = {
  title: string
  clinicalStatus: ConditionStatus
  /** A day. */
  startedOn?: string
  notes?: string
}

export const conditions = recordsOf<ConditionData>(RecordType.Condition)
