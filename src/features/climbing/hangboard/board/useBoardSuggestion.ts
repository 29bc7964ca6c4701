/*
 * Holds a board the person has picked but not yet agreed to, next to the context owned by the
 * caller. Reading goes through one function and writing through another, and only applying writes.
 * Everything shown is derived from the pick and the current context, so a pick that equals the
 * current board counts as no proposal.
 */
import { computed, reactive, ref } from 'vue'
import type { HangboardBoardId } from '@/contract/hangboard/boards'
import { contextBoard, type HangboardContext } from '@/contract/hangboard/context'
import { matchHangboardHolds } from '@/contract/hangboard/holdSwitching'

/** Another board is only proposed, with the holds that come closest to the current edges, until the person agrees. */
export function useBoardSuggestion(read: () => HangboardContext, write: (context: HangboardContext) => void) {
  const chosen = ref<HangboardBoardId>()
  const asked = computed(() => (contextBoard(read())?.id === chosen.value ? undefined : chosen.value))
  const suggestion = computed(() => asked.value && matchHangboardHolds(read(), asked.value))
  const boardId = computed(() => asked.value ?? read().boardId)

  const cancel = () => (chosen.value = undefined)
  const choose = (id: HangboardBoardId) => (chosen.value = contextBoard(read())?.id === id ? undefined : id)

  /** Round the list; from outside it, to its nearer end. */
  function move(ids: readonly HangboardBoardId[], step: 1 | -1): void {
    const position = boardId.value ? ids.indexOf(boardId.value) : -1
    // With 1 or -1 from outside, this asks for index 0 or -1, the first or the last. Stepping back
    // from 0 also gives -1, which at() reads as the last.
    const next = ids.at(position < 0 ? Math.min(0, step) : (position + step) % ids.length)
    if (next) choose(next)
  }

  function apply(): void {
    if (suggestion.value) write(suggestion.value.context)
    // Clears the pick even when nothing matched. Left in place after a write, it would return as a
    // proposal as soon as the context left that board.
    cancel()
  }

  // Reactive unwraps the computed values, so callers read them without .value.
  return reactive({
    boardId,
    suggestion,
    context: computed(() => suggestion.value?.context ?? read()),
    unmatched: computed(() => asked.value !== undefined && !suggestion.value),
    pending: computed(() => asked.value !== undefined),
    choose,
    move,
    apply,
    cancel,
  })
}

export type BoardSuggestion = ReturnType<typeof useBoardSuggestion>
