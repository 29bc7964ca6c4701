/*
 * Registers the shared objects of the context on the app under their injection keys, so that
 * components reach them without importing an instance. It has to run before the app is mounted,
 * because the first page may inject them while it is set up. The kit gets a narrow view of the
 * navigation, made of a flag, a label and a way back, and so needs no knowledge of the app's
 * controller.
 */
import { computed } from 'vue'
import { body3dHintKey } from '@/body3d/assets/body3dKeys'
import { AccountControllerKey } from '@/core/account/accountController'
import { createMeasurementPreferences } from '@/core/locale/measurementPreferences'
import { text } from '@/core/locale/textAccess'
import { CompanionNavigation } from '@/core/navigation/companionNavigationController'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { measurementPreferences } from '@/foundation/formatting/measurementPreferencesStore'
import { kitText } from '@/foundation/kit/kitText'
import { PageNavigation } from '@/foundation/kit/layout/pageNavigation'
import { type PageRefreshRegistry, pageRefresh } from '@/foundation/async/pageRefresh'

import type { AppContext } from './appContext'

/** The services that every screen may inject. */
export function provideCoreServices(
  { app, store, account, navigation }: AppContext,
  refreshes: PageRefreshRegistry,
): void {
  app
    .provide(CompanionStoreKey, store)
    .provide(AccountControllerKey, account)
    .provide(measurementPreferences, createMeasurementPreferences(store))
    .provide(CompanionNavigation, navigation)
    .provide(PageNavigation, {
      canReturn: navigation.screens.canReturn,
      backLabel: computed(() => text('common.back')),
      // Wrapped in a function so that `back` is called on `screens` and keeps its `this`.
      back: () => navigation.screens.back(),
    })
    .provide(pageRefresh, refreshes)
    .provide(kitText, text)
    .provide(body3dHintKey, false)
}
