/*
 * Reduces a plan item to the facts that decide its shown status; a single outcome record counts as
 * a recording.
 */
import type { PlanItem } from '@/contract/sync/planItem'
import { type PlanSessionStatus, planSessionStatusOf } from './planSessionStatus'

export const planItemDisplayStatus = ({
  status,
  outcomeRecordIds = [],
  substituted = false,
}: Pick<PlanItem, 'status' | 'outcomeRecordIds' | 'substituted'>): PlanSessionStatus =>
  planSessionStatusOf({ status, hasRecording: outcomeRecordIds.length > 0, substituted })
