/*
 * Searches foods by the query alone; as the workspace is ignored, the person's own records are not
 * passed along.
 */
import { FoodSearchQuerySchema, FoodSearchResultSchema } from '@/contract/reads/foodSearch'
import { type Endpoint, read } from '../http/endpoint'
import { searchFoods } from '../foods/foodSearch'

export const foodSearch: Endpoint = {
  file: 'food-search.php',
  get: read({
    query: FoodSearchQuerySchema,
    answer: FoodSearchResultSchema,
    run: (_, query) => searchFoods(query),
  }),
}
