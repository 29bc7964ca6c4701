import { readAhead } from '@/core/cache/companionDatabase'
import { themeController } from '@/core/native/appearance/appTheme'
import { startCatalogues, storedLocale } from '@/core/locale/localisation'
import { prepareFormatters } from '@/foundation/dates/prepareFormatters'
import { recoverDeviceStorage } from '@/foundation/storage/deviceStorage'
import '@/foundation/styles/index.css'
import '../shell/shell.css'
import { showLoadFailure } from './loadFailure'

export async function start(): Promise<void> {
  // Zod finds its settings here when it is loaded, after the first screen: the page's policy forbids the code that it would
  // generate.
  Object.assign(globalThis, { __zod_globalConfig: { jitless: true } })
  readAhead()
  prepareFormatters()
  // The start waits for it before the first screen.
  void recoverDeviceStorage()
  themeController.initialize()
  // Asked for again once they are needed, where a failure can be dealt with.
  startCatalogues[storedLocale()]().catch(() => undefined)
  try {
    // The phone's bridge looks for the phone as soon as it is loaded.
    if (import.meta.env.VITE_PLATFORM === 'android') await import('@/core/native/simulatedPhone/start')
    const { appStartup } = await import('./appStartup')
    await appStartup()
  } catch (error) {
    showLoadFailure()
    throw error
  }
}
