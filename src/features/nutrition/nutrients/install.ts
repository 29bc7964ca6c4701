/*
 * Provides the store's nutrient actions to components under injection keys.
 */
import { computed } from 'vue'
import type { AppContext } from '@/app/startup/appContext'
import { trackedNutrientCodes } from '@/contract/records/nutrients'
import { nutrientTracking, nutritionTargets } from './nutritionPorts'

export function installNutrients({ app, store }: AppContext): void {
  app.provide(nutritionTargets, { save: store.saveNutritionTarget })
  // The codes are computed, so they follow the store's state; before the workspace is loaded,
  // `trackedNutrientCodes` receives undefined.
  app.provide(nutrientTracking, {
    codes: computed(() => trackedNutrientCodes(store.state.bootstrap?.workspace?.nutrition.insights?.overviewCodes)),
    save: store.saveNutrientTracking,
  })
}
