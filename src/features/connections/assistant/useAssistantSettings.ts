/*
 * Lays unsaved changes over the stored preferences: `draft` is `edited` if there is one, otherwise
 * what was loaded, otherwise the cached copy. Changes go through `change`, which replaces `edited`
 * as a whole, and a new `stored` value drops them. `save` tidies and checks the draft before
 * sending it along with the stored value. A new scope brings a new store and a new read. It has to
 * be called during a component's setup, since it injects and ties its clean-up to that scope.
 */
import { useDocumentVisibility, useEventListener, whenever } from '@vueuse/core'
import { computed, inject, onScopeDispose, ref, shallowRef, watch } from 'vue'
import type { Assistant, AssistantPreferences } from '@/contract/assistant/preferences'
import { assistantPreferences } from '@/core/assistant/assistantPorts'
import { AssistantPreferencesStore } from '@/core/assistant/assistantPreferencesStore'
import { Loader } from '@/foundation/async/loader'
import { useCommand } from '@/foundation/async/useCommand'
import { jsonEqual } from '@/foundation/storage/json'
import {
  type AssistantProblem,
  assistantProblem,
  newAssistant,
  tidyAssistant,
  withoutAssistant,
} from './assistantDraft'

/** A working copy of the person's assistants. What is changed elsewhere arrives while nothing is changed here. */
export function useAssistantSettings(scope: () => string | undefined) {
  const port = inject(assistantPreferences, undefined)
  const store = computed(() => new AssistantPreferencesStore(scope(), port))
  const loader = new Loader(() => store.value.load())
  onScopeDispose(() => loader.dispose())

  const stored = computed(() => loader.data ?? store.value.cached())
  const edited = shallowRef<AssistantPreferences | null>(null)
  const draft = computed(() => edited.value ?? stored.value)
  // Compares by content, so changing something and then changing it back leaves nothing to save.
  const dirty = computed(() => !jsonEqual(draft.value, stored.value))
  const problem = ref<AssistantProblem | 'failed' | null>(null)
  const saved = ref(false)
  /** The assistant whose fields are shown. */
  const openId = ref<string | null>(null)

  const command = useCommand(async (preferences: AssistantPreferences) => {
    // The scope may change while the save is under way. The answer then belongs to the earlier
    // store and must not appear under the new one.
    const asked = store.value
    const answer = await asked.save(preferences, stored.value)
    if (asked !== store.value) return
    // This changes `stored`, so the watcher below drops the edits and the draft shows what was
    // saved.
    loader.set(answer)
    saved.value = true
  })
  const busy = computed(() => loader.loading || command.busy)
  // Nothing can be changed during a save either, so the answer does not wipe out a newer edit.
  const locked = computed(() => !scope() || busy.value || loader.failed)

  // Runs in the same step as the change of `stored`. With a later flush, an edit made right after
  // it would be lost too.
  watch(stored, () => (edited.value = null), { flush: 'sync' })
  watch(
    store,
    () => {
      // Shows the cached copy for the new scope at once, while the read below is under way. Being
      // immediate, this watcher also starts the first read.
      loader.set(store.value.cached())
      problem.value = null
      saved.value = false
      void loader.reload()
    },
    { immediate: true },
  )

  // A read would bring a new `stored` value and drop the edits, so it waits until there are none.
  function refresh(): void {
    if (!dirty.value && !busy.value) void loader.reload()
  }
  const visibility = useDocumentVisibility()
  useEventListener('focus', refresh)
  whenever(() => visibility.value === 'visible', refresh)

  function change(changes: Partial<AssistantPreferences>): void {
    if (locked.value) return
    edited.value = { ...draft.value, ...changes }
    problem.value = null
  }

  function add(option: Assistant): void {
    const assistant = newAssistant(option)
    change({ assistants: [...draft.value.assistants, assistant] })
    openId.value = assistant.id
  }

  async function save(): Promise<void> {
    if (locked.value) return
    // The tidied copy is what gets checked and sent. The draft keeps the text as typed until an
    // answer replaces it.
    const assistants = draft.value.assistants.map(tidyAssistant)
    const faulty = assistants.find(assistantProblem)
    problem.value = faulty ? assistantProblem(faulty) : null
    // Each save says everything anew, so a changed one may follow one that was lost.
    command.reset()
    // Only the first faulty assistant is opened and nothing is sent. After a failed save the edits
    // remain, so saving can be tried again.
    if (faulty) openId.value = faulty.id
    else if (!(await command.run({ ...draft.value, assistants }))) problem.value = 'failed'
  }

  return {
    loader,
    draft,
    dirty,
    problem,
    saved,
    openId,
    busy,
    locked,
    add,
    save,
    setDefault: (defaultId: string) => change({ defaultId }),
    remove: (id: string) => change(withoutAssistant(draft.value, id)),
    replace: (assistant: Assistant) =>
      change({ assistants: draft.value.assistants.map((each) => (each.id === assistant.id ? assistant : each)) }),
  }
}
