import { z } from 'zod'
import { themeController } from '@/core/native/appearance/appTheme'
import { startCatalogues, storedLocale } from '@/core/locale/localisation'
import '@/foundation/styles/index.css'
import '../shell/shell.css'
import { showLoadFailure } from './loadFailure'

export async function start(): Promise<void> {
  // Read when a schema is made, so before any is loaded: the page's policy forbids the code that zod would generate.
  z.config({ jitless: true })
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
