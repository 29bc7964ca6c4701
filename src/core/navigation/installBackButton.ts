import { App } from '@capacitor/app'
import { closeTopDialog } from './closeTopDialog'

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
    if (!closeTopDialog(page)) fallback(() => void app.minimizeApp())
  })
  return () => {
    if (previous === undefined) delete dataset.nativeBack
    else dataset.nativeBack = previous
    void listener.remove()
  }
}
