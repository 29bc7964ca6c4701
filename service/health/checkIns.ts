import { RecordType } from '@/contract/records/timelineEntity'
import type { SubjectiveKind } from '@/contract/records/vocabulary'
import { recordsOf } from '../records/recordsOf'

/** How the person felt. A note in their own words has no score. */
export type CheckInData = {
  title: string
  kind?: SubjectiveKind
  /** From 1 to 5. */
  score?: number
  notes?: string
}

export const checkIns = recordsOf<CheckInData>(RecordType.Subjective)
