/*
 * Provides the library's components with favourites and the services for custom exercises, both
 * backed by the app's store.
 */
import type { AppContext } from '@/app/startup/appContext'
import { text } from '@/core/locale/textAccess'
import { textForCode } from '@/foundation/formatting/textFunction'
import { favorites } from '@/foundation/kit/buttons/favorites'
import { customExercise } from './picker/customExercise'

export function installLibrary({ app, store }: AppContext): void {
  app.provide(favorites, store.favorites)
  app.provide(customExercise, {
    loadCatalogue: () => store.routines.loadCatalogue(),
    // Where no text is found for the code, the caller's fallback is shown.
    schemaLabel: (schemaCode, fallback) => textForCode(text, `exercise.schemaNames.${schemaCode}`) ?? fallback,
    save: store.saveCustomExercise,
  })
}
