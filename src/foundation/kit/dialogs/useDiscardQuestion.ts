import { computed, inject, nextTick, onWatcherCleanup, ref, watch } from 'vue'
import { routerKey } from 'vue-router'
import { useKitText } from '../kitText'

/**
 * Asks before a dialog that holds input is left, also by the browser's Back. `question` is for a `DecisionDialog`
 * beside it, and `mayClose` for the dialog itself.
 */
export function useDiscardQuestion(holdsInput: () => boolean, close: () => void) {
  const text = useKitText()
  const router = inject(routerKey, null)
  const isAsking = ref(false)

  function mayClose(): boolean {
    isAsking.value = holdsInput()
    return !isAsking.value
  }

  watch(
    holdsInput,
    (holds) => {
      isAsking.value = false
      if (holds && router) onWatcherCleanup(router.beforeEach((to, from) => to.path === from.path || mayClose()))
    },
    { immediate: true, flush: 'sync' },
  )

  const question = computed(() => ({
    open: isAsking.value,
    title: text('common.discardChanges'),
    cancelLabel: text('common.keepEditing'),
    confirmLabel: text('common.discard'),
    onCancel: () => (isAsking.value = false),
    async onConfirm() {
      // The question closes first: while it is open, the focus cannot return to the page.
      isAsking.value = false
      await nextTick()
      close()
    },
  }))

  return { mayClose, question }
}
