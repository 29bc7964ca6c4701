import type { DoseStatus, RegimenKind } from '@/contract/records/profileFacts'
import { RecordType } from '@/contract/records/timelineEntity'
import { recordsOf } from '../records/recordsOf'
import { kind } from '../storage/workspace'

/** A medication or supplement that the person takes, dated by when they began. */
export interface StoredRegimen {
  kind: RegimenKind
  itemKey: string
  name: string
  strength: string | null
  routine: string | null
  instructions: string | null
  localTime: string | null
}
export const regimenKind = kind<StoredRegimen>('regimen')

/** What was taken on a day; an item is known by the name that it has in the regimen. */
export type DailyIntakeData = {
  items: { kind: RegimenKind; name: string; status: DoseStatus }[]
}

export const dailyIntakes = recordsOf<DailyIntakeData>(RecordType.DailyIntake)
