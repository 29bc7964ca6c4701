/*
 * Keeps the editable set of categories for one source, its open or closed editor, and the overlap
 * warnings that follow from the ticks. The saved connection seeds the ticks, the page's request
 * can open the editor, and closing it removes that request from the route.
 */
import { computed, ref, watch } from 'vue'
import { useRoute, useRouter } from 'vue-router'
import { connectedServices, IntegrationTransport } from '@/contract/sync/connectedServices'
import type { HealthConnectCategory } from '@/contract/sync/healthImport'
import type { Integrations } from '@/contract/sync/integrations'
import type { ImportableService } from '../connectionsController'
import { connectionOf } from './connectionOf'
import { SourceOverlapWarnings } from './sourceOverlapWarnings'

export interface CategoryChoiceOptions {
  service: ImportableService
  connections: Integrations | null
  nativeAvailable: boolean
  ready: boolean
  /** The page was opened for this source, */
  targeted?: boolean
  /** and for its choice of data. */
  editRequested?: boolean
}

/** What the person ticks for a source, and which other sources bring the same. */
export function useCategoryChoice(options: Readonly<CategoryChoiceOptions>) {
  const route = useRoute()
  const router = useRouter()
  const connection = computed(() =>
    connectionOf(options.connections, options.service, IntegrationTransport.HealthConnect),
  )
  const provider = computed(() => connectedServices[options.service])
  const editing = ref(false)
  const chosen = ref<HealthConnectCategory[]>([])

  // A new service or saved revision discards unsaved ticks and closes the editor. This watcher
  // stands before the next one, so its immediate reset cannot undo a requested opening.
  watch(
    [() => options.service, () => connection.value?.revision],
    () => {
      chosen.value = [...(connection.value?.categories ?? provider.value.defaultCategories)]
      editing.value = false
    },
    { immediate: true },
  )
  // A request only opens the editor; when it turns false, an open editor stays open.
  watch(
    () => options.targeted && options.editRequested && options.ready,
    (isRequested) => (editing.value ||= Boolean(isRequested)),
    { immediate: true, flush: 'post' },
  )
  watch(editing, (isOpen) => {
    // Without this, the query would still ask for the editor after it was closed. Other query
    // entries stay.
    const { edit, ...query } = route.query
    if (!isOpen && edit === 'data' && query.service === options.service) void router.replace({ query })
  })

  function choose(category: HealthConnectCategory, isChosen: boolean): void {
    // Filtering the provider's own list keeps its order and rules out duplicates, whatever order
    // the ticks came in.
    chosen.value = provider.value.categories.filter((each) =>
      each === category ? isChosen : chosen.value.includes(each),
    )
  }

  const warnings = computed(() =>
    new SourceOverlapWarnings(options.service, options.connections).warnings(
      options.nativeAvailable ? chosen.value : (connection.value?.categories ?? provider.value.categories),
    ),
  )
  return { connection, provider, editing, chosen, choose, warnings }
}
