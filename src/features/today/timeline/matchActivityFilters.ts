import { type TimelineCategory, timelineCategoryOf } from '@/contract/reads/timeline'
import {
  SessionDomain,
  TimelineChangeAction,
  timelineChangeActions,
  type TimelineEntityType,
  timelineEntityTypes,
} from '@/contract/records/timelineEntity'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { MessageKey } from '@/messages/messageKey'

/** What a record can be, beyond its type, that decides its category. */
const contexts = [{}, { hasMedication: true }, { sessionDomain: SessionDomain.Mindfulness }] as const

/** The one category that an action always has, whatever it was done to. */
function onlyCategoryOf(action: TimelineChangeAction): TimelineCategory | undefined {
  const categories = new Set(timelineEntityTypes.map((type) => timelineCategoryOf(action, type)))
  return categories.size === 1 ? [...categories][0] : undefined
}

/** The actions and sorts of record whose names in the person's language contain the searched text. */
export function matchActivityFilters(
  search: string,
  text: TextFunction,
): { readonly actions: TimelineChangeAction[]; readonly entityTypes: TimelineEntityType[] } {
  const words = search.trim().toLocaleLowerCase()
  if (!words) return { actions: [], entityTypes: [] }
  const matches = (key: MessageKey) => text(key).toLocaleLowerCase().includes(words)
  const matchesCategory = (category: TimelineCategory) => matches(`activities.category.${category}`)
  return {
    actions: timelineChangeActions.filter((action) => {
      const category = onlyCategoryOf(action)
      return matches(`activities.action.${action}`) || (category !== undefined && matchesCategory(category))
    }),
    entityTypes: timelineEntityTypes.filter((type) =>
      contexts.some((context) => matchesCategory(timelineCategoryOf(TimelineChangeAction.Create, type, context))),
    ),
  }
}
