/*
 * Searches food brands by the query alone; the workspace is ignored, so nothing of the person
 * reaches the search.
 */
import { FoodBrandsQuerySchema, FoodBrandsSchema } from '@/contract/reads/foodSearch'
import { type Endpoint, read } from '../http/endpoint'
import { searchBrands } from '../foods/foodSearch'

export const foodBrands: Endpoint = {
  file: 'food-brands.php',
  get: read({ query: FoodBrandsQuerySchema, answer: FoodBrandsSchema, run: (_, query) => searchBrands(query) }),
}
