/*
 * Serves the person's meals page by page, each turned into the workspace form in the person's
 * language.
 */
import { MealHistoryPageSchema } from '@/contract/reads/historyPage'
import { HistoryQuerySchema } from '@/contract/reads/historyQuery'
import { type Endpoint, read } from '../http/endpoint'
import { meals } from '../nutrition/meals'
import { toWorkspaceMeal } from '../nutrition/workspaceMeal'
import { historyAddress, historyPage } from '../records/historyPage'

export const mealHistory: Endpoint = {
  file: 'companion-meal-history.php',
  get: read({
    query: HistoryQuerySchema.extend(historyAddress),
    answer: MealHistoryPageSchema,
    // The locale is read once for the page, not for each meal. The filter lets every meal through,
    // so paging rests on the query alone.
    run(workspace, query) {
      const { locale } = workspace.person()
      return historyPage(
        workspace,
        meals,
        query,
        () => true,
        (meal) => toWorkspaceMeal(meal, locale),
      )
    },
  }),
}
