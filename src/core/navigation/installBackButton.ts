import { App } from '@capacitor/app'
import { leaveTopLayer } from '@/foundation/kit/dialogs/escapeLayers'

const openLayers = 'dialog[open], :popover-open'

/** Asks the dialog or popover on top to close. True also when it refused: the press was for it. */
function closeTopDialog(page: Document = document): boolean {
  const top = [...page.querySelectorAll<HTMLElement>(openLayers)].at(-1)
  if (!top) return false
  if (!(top instanceof HTMLDialogElement)) top.hidePopover()
  else if (top.requestClose) top.requestClose()
  else if (top.dispatchEvent(new Event('cancel', { cancelable: true }))) top.close()
  return true
}

interface PhoneApp {
  addListener(event: 'backButton', listener: () => void): Promise<{ remove(): Promise<void> }>
  minimizeApp(): Promise<void>
}

/** The phone's back button closes what lies on top before it leaves the page. */
export async function installBackButton(
  fallback: (minimize: () => void) => void,
  app: PhoneApp = App,
  page: Document = document,
): Promise<() => void> {
  const { dataset } = page.documentElement
  const previous = dataset.nativeBack
  dataset.nativeBack = 'true'
  const listener = await app.addListener('backButton', () => {
    if (!closeTopDialog(page) && !leaveTopLayer()) fallback(() => void app.minimizeApp())
  })
  return () => {
    if (previous === undefined) delete dataset.nativeBack
    else dataset.nativeBack = previous
    void listener.remove()
  }
}
