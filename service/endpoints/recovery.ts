/*
 * Serves the load on the muscles, worked out afresh at each read from the listed trainings and the
 * person's context.
 */
import { MuscleLoadSchema } from '@/contract/records/muscleLoad'
import { type Endpoint, read } from '../http/endpoint'
import { muscleLoad } from '../movement/muscleLoad'
import { personContext } from '../movement/personContext'
import { trainings } from '../movement/trainings'

export const recovery: Endpoint = {
  file: 'recovery.php',
  get: read({
    answer: MuscleLoadSchema,
    run: (workspace) => muscleLoad(workspace, trainings.list(workspace), personContext(workspace)),
  }),
}
