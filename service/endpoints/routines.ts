/*
 * Reads a page of saved routines, or applies one command to them. A command's answer names the
 * routine by id, lists the plan items that were preserved, and holds the routine itself only if
 * there is one to return.
 */
import { z } from 'zod'
import { RoutineCommandSchema, SavedRoutineSchema } from '@/contract/workouts/routine'
import { type Endpoint, read, write } from '../http/endpoint'
import { routinePage, RoutinePageSchema, RoutineQuerySchema } from '../routines/routinePage'
import { applyRoutineCommand } from '../routines/savedRoutines'

export const routines: Endpoint = {
  file: 'routines.php',
  get: read({ query: RoutineQuerySchema, answer: RoutinePageSchema, run: routinePage }),
  post: write({
    request: RoutineCommandSchema,
    answer: z.object({
      routineId: z.number(),
      routine: SavedRoutineSchema.optional(),
      preservedPlanItems: z.array(z.number()),
    }),
    domains: [],
    clientId: ({ requestId }) => requestId,
    run: applyRoutineCommand,
  }),
}
