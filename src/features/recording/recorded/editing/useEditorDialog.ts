import { onMounted, type Ref, watch } from 'vue'

interface Dialog {
  open(): void
  close(): void
}

/** Shows a dialog while its editor is open. One receipt at a time: opening it ends that of the other editor. */
export function useEditorDialog(
  editor: { readonly state: { readonly open: boolean } },
  dialog: Readonly<Ref<Dialog | null>>,
  other: { dismissReceipt(): void } | null,
): void {
  function follow(): void {
    if (!editor.state.open) return dialog.value?.close()
    other?.dismissReceipt()
    dialog.value?.open()
  }
  watch(() => editor.state.open, follow, { flush: 'post' })
  onMounted(follow)
}
