import type { PlanItem } from '@/contract/sync/planItem'
import { text } from '@/core/locale/textAccess'
import { planItemElementId } from '@/core/navigation/elementIds'
import { useLingeringRows } from '@/foundation/kit/feedback/useLingeringRows'
import { planItemDisplayStatus } from './planItemDisplayStatus'
import { plansTextKey } from './planSessionStatus'

/** For a list of plan item cards that a change of status takes an item out of. */
export function useLingeringPlanItems(items: () => readonly PlanItem[]) {
  return useLingeringRows({
    rows: items,
    place: ({ status }) => status,
    elementId: ({ id }) => planItemElementId(id),
    describe: (item) => `${item.title}: ${text(plansTextKey(planItemDisplayStatus(item)))}`,
  })
}
