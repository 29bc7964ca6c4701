import { RecordType } from '@/contract/records/timelineEntity'
import { recordsOf } from '../records/recordsOf'

/** An appointment is dated by when it takes place. */
export type AppointmentData = {
  title: string
  provider?: string
  notes?: string
  scheduledFor: string
}

export const appointments = recordsOf<AppointmentData>(RecordType.MedicalEvent)
