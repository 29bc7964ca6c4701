const openLayers = 'dialog[open], :popover-open'

/** Asks the dialog or popover on top to close. True also when it refused: the press was for it. */
export function closeTopDialog(page: Document = document): boolean {
  const top = [...page.querySelectorAll<HTMLElement>(openLayers)].at(-1)
  if (!top) return false
  if (!(top instanceof HTMLDialogElement)) top.hidePopover()
  else if (top.requestClose) top.requestClose()
  else if (top.dispatchEvent(new Event('cancel', { cancelable: true }))) top.close()
  return true
}
