/*
 * Keeps the timeline's filters in the address and derives from them the query that is sent for
 * entries. Each filter is a writable computed over one parameter: it reads as unset while an entry
 * or record is named, and writing it drops that entry or record. Typed text is held apart and
 * reaches the search filter only after a pause. The query then adds the actions and entity types
 * whose translated names match the search.
 */
import { useTimeoutFn } from '@vueuse/core'
import { computed, ref, watch, type WritableComputedRef } from 'vue'
import { z } from 'zod'
import { type TimelineCategory, timelineCategoryOf, timelineFilterCategories } from '@/contract/reads/timeline'
import type { TimelineQuery } from '@/contract/reads/timelineQuery'
import {
  SessionDomain,
  TimelineChangeAction,
  timelineChangeActions,
  type TimelineEntityType,
  timelineEntityTypes,
} from '@/contract/records/timelineEntity'
import { recordSourceTypes } from '@/contract/records/vocabulary'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { useQueryParam } from '@/foundation/storage/useQueryParam'
import type { MessageKey } from '@/messages/messageKey'

/** What a record can be, beyond its type, that decides its category. */
const contexts = [{}, { hasMedication: true }, { sessionDomain: SessionDomain.Mindfulness }] as const

/** The one category that an action always has, whatever it was done to. */
function onlyCategoryOf(action: TimelineChangeAction): TimelineCategory | undefined {
  // Tries the action on every entity type. Two or more different categories give undefined, so
  // that searching for a category's name doesn't bring in an action that only sometimes belongs to
  // it.
  const categories = new Set(timelineEntityTypes.map((type) => timelineCategoryOf(action, type)))
  return categories.size === 1 ? [...categories][0] : undefined
}

/** The actions and sorts of record whose names in the person's language contain the searched text. */
export function matchActivityFilters(
  search: string,
  text: TextFunction,
): { readonly actions: TimelineChangeAction[]; readonly entityTypes: TimelineEntityType[] } {
  const words = search.trim().toLocaleLowerCase()
  // Every string includes the empty one, so a blank search would otherwise match everything.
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

const anyText = z.string().default('')
/**
 * In milliseconds, as useTimeoutFn expects.
 */
const typingPause = 300

/** The timeline's filters. They live in the address, and rest while it names one entry or record. */
export function useTimelineFilters(text: TextFunction) {
  const entry = useQueryParam('entry', anyText)
  const record = useQueryParam('record', anyText)

  // The schema must accept undefined and supply a default, because parsing undefined is how the
  // unset value is found.
  function filter<Value extends string>(name: string, schema: z.ZodType<Value>): WritableComputedRef<Value> {
    const inAddress = useQueryParam(name, schema)
    const unset = schema.parse(undefined)
    return computed({
      // The address keeps its value meanwhile, so the filter is back once entry and record are
      // empty.
      get: () => (entry.value || record.value ? unset : inAddress.value),
      set(value) {
        // Without clearing both, the getter would go on returning the unset value and the new
        // choice would have no effect.
        entry.value = ''
        record.value = ''
        inAddress.value = value
      },
    })
  }
  const search = filter('q', anyText)
  const category = filter('type', z.enum(['all', ...timelineFilterCategories]).default('all'))
  const source = filter('source', z.enum(['all', ...recordSourceTypes]).default('all'))
  const panel = filter('filters', anyText)

  // The search goes into the address once the typing pauses, so that not every letter is a request.
  const typed = ref(search.value)
  const typing = useTimeoutFn(() => (search.value = typed.value), typingPause, { immediate: false })
  // Follows changes of the address, such as going back, but not while a pause is running, as that
  // would overwrite what is being typed.
  watch(search, (value) => {
    if (!typing.isPending.value) typed.value = value
  })

  // Unset filters are left out entirely, since spreading false or an empty string adds nothing.
  // With an entry named, the other filters read as unset, so the query holds just the entry and,
  // if given, the record.
  const query = computed((): TimelineQuery => {
    const q = search.value.trim()
    const { actions, entityTypes: types } = matchActivityFilters(q, text)
    return {
      ...(q && { q, actions, types }),
      ...(category.value !== 'all' && { category: category.value }),
      ...(source.value !== 'all' && { source: source.value }),
      ...(entry.value && { entry: entry.value }),
      ...(record.value && { record: record.value }),
    }
  })

  return {
    query,
    category,
    source,
    typed,
    expanded: computed(() => panel.value === '1'),
    // The field shows the text at once; each call starts the pause anew, so only the last text of
    // a quick series is searched.
    type(value: string): void {
      typed.value = value
      typing.start()
    },
    // Goes through the same kind of filter, so opening or closing the panel also drops a named
    // entry or record.
    toggle(): void {
      panel.value = panel.value === '1' ? '' : '1'
    },
    clear(): void {
      // A timer left running would write the search again later and thereby drop an entry or
      // record opened in the meantime.
      typing.stop()
      typed.value = search.value = ''
      category.value = source.value = 'all'
    },
  }
}
