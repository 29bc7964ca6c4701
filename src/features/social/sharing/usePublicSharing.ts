import { computed, onScopeDispose, reactive, ref, shallowRef, watch } from 'vue'
import { emptyShareScope, sameShareScope, type ShareScope } from '@/contract/social/shareScope'
import { jsonClone } from '@/foundation/storage/json'
import { withOthersChanges } from '@/contract/sync/withOthersChanges'
import { SocialController } from '../host/socialController'

/** The public scope as the person has ticked it, and its preview. */
export function usePublicSharing(controller: SocialController) {
  const { state } = controller
  const saved = computed(() => state.settings?.publicScope ?? emptyShareScope())
  /** Null while nothing is ticked that is not saved, so that a new revision takes nothing away. */
  const edited = shallowRef<ShareScope | null>(null)
  const scope = computed({
    get: () => edited.value ?? saved.value,
    set: (next) => (edited.value = sameShareScope(next, saved.value) ? null : next),
  })
  // What was shared or hidden elsewhere meanwhile stays so when the person's own ticks are saved.
  watch(
    () => state.settings?.publicScope,
    (now, before) => {
      if (edited.value && now && before) edited.value = withOthersChanges(now, edited.value, before)
    },
  )
  const isUnsaved = computed(() => !sameShareScope(scope.value, saved.value))

  const preview = new SocialController(controller.port)
  const isPreviewing = ref(false)
  function closePreview(): void {
    isPreviewing.value = false
    preview.clear()
  }
  watch(() => JSON.stringify(scope.value), closePreview)
  onScopeDispose(closePreview)

  function togglePreview(): void {
    const handle = state.settings?.profile?.handle
    if (isPreviewing.value || !handle) return closePreview()
    isPreviewing.value = true
    void preview.open({ view: 'profile', handle }, jsonClone(scope.value))
  }

  async function save(): Promise<void> {
    if (!isUnsaved.value) return
    const expectedRevision = state.settings?.revision ?? 0
    if (!(await controller.act({ op: 'sharing', audience: 'public', scope: scope.value, expectedRevision }))) return
    edited.value = null
    closePreview()
  }

  return reactive({ saved, scope, isUnsaved, isPreviewing, preview: () => preview, togglePreview, save })
}

export type PublicSharing = ReturnType<typeof usePublicSharing>
