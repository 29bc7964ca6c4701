import { computed, inject, nextTick, onWatcherCleanup, ref, watch } from 'vue'
import { type RouteLocationNormalized, routerKey } from 'vue-router'
import { useKitText } from '../kitText'
import { isHistoryStep } from './historyStep'

/**
 * Asks before a dialog that holds input is left, also by the browser's Back or for a reminder. `question` is for a
 * `DecisionDialog` beside it, and `mayClose` for the dialog itself.
 */
export function useDiscardQuestion(
  holdsInput: () => boolean,
  close: () => void,
  /** It stays open when Back leads to another part of the same page. */
  { isAboveParts = false } = {},
) {
  const text = useKitText()
  const router = inject(routerKey, null)
  const isAsking = ref(false)
  /** Where a link or a reminder led when the question came up. */
  let next: string | undefined
  let isDiscarded = false

  function mayClose(): boolean {
    next = undefined
    isAsking.value = holdsInput()
    return !isAsking.value
  }

  function mayLeave(to: RouteLocationNormalized, from: RouteLocationNormalized): boolean {
    const isStep = router !== null && isHistoryStep(router, to)
    if (isStep && isAsking.value) {
      // As for the phone's back button, another Back is for the question on top.
      isAsking.value = false
      return false
    }
    const staysOpen = to.path === from.path && (isAboveParts || !isStep)
    if (staysOpen || isDiscarded || mayClose()) return true
    if (!isStep) next = to.fullPath
    return false
  }

  watch(
    holdsInput,
    (holds) => {
      isAsking.value = false
      if (holds && router) onWatcherCleanup(router.beforeEach(mayLeave))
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
      if (!next) return
      // The dialog may tell only later that it has closed.
      isDiscarded = true
      await router?.push(next).finally(() => (isDiscarded = false))
    },
  }))

  return { mayClose, question }
}
