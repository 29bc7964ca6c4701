/*
 * Serves the person's trainings page by page as movement sessions, narrowed by whichever filters
 * the query names.
 */
import { TrainingHistoryPageSchema } from '@/contract/reads/historyPage'
import { TrainingHistoryQuerySchema } from '@/contract/reads/historyQuery'
import { type Endpoint, read } from '../http/endpoint'
import { toMovementSession } from '../movement/movementSession'
import { personContext } from '../movement/personContext'
import { instanceIdOf, trainings } from '../movement/trainings'
import { historyAddress, historyPage } from '../records/historyPage'

export const trainingHistory: Endpoint = {
  file: 'companion-training-history.php',
  get: read({
    query: TrainingHistoryQuerySchema.extend(historyAddress),
    answer: TrainingHistoryPageSchema,
    run(workspace, query) {
      const { instance, domain, category, exercise } = query
      // Built once and used twice, for the categories in the filter and for turning trainings into
      // sessions.
      const context = personContext(workspace)
      return historyPage(
        workspace,
        trainings,
        query,
        ({ id, body: { data } }) => {
          // A filter left out lets everything pass, and those given must all hold. Each looks
          // through the exercises on its own, so a training with a push-up and a run can match the
          // exercise by the one and the category by the other. An exercise the context does not
          // know matches no category.
          const { exercises } = data.details
          return (
            (domain === undefined || data.domain === domain) &&
            (instance === undefined || exercises.some((recorded) => instanceIdOf(id, recorded) === instance)) &&
            (exercise === undefined || exercises.some(({ exerciseCode }) => exerciseCode === exercise)) &&
            (category === undefined ||
              exercises.some(({ exerciseCode }) => context.exercises.get(exerciseCode)?.categoryCode === category))
          )
        },
        (training) => toMovementSession(training, context),
      )
    },
  }),
}
