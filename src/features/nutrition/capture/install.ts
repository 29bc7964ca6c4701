/*
 * Provides the food search to the app's components, passing product and brand queries on to the
 * client.
 */
import type { AppContext } from '@/app/startup/appContext'
import { foodSearch } from './search/foodSearch'

export function installMealCapture({ app, client }: AppContext): void {
  app.provide(foodSearch, {
    products: (query, signal) => client.searchFood(query, signal),
    brands: (text, signal) => client.searchFoodBrands(text, signal),
  })
}
