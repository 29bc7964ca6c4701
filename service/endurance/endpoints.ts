import { z } from 'zod'
import { EnduranceActivitiesSchema, EnduranceActivityDetailSchema } from '@/contract/endurance/activities'
import { EnduranceSport } from '@/contract/endurance/sports'
import { EnduranceProgressSchema } from '@/contract/reads/enduranceProgress'
import { EnduranceHistoryPageSchema } from '@/contract/reads/historyPage'
import { HistoryQuerySchema } from '@/contract/reads/historyQuery'
import { weeksInAddress } from '../http/address'
import { type Endpoint, read } from '../http/endpoint'
import { historyAddress } from '../records/historyPage'
import { enduranceHistory, enduranceWorkout } from './enduranceActivities'
import { enduranceProgress } from './enduranceProgress'

const sport = z.enum(EnduranceSport)

const enduranceProgressRead: Endpoint = {
  file: 'endurance-progress.php',
  get: read({
    query: z.object({ sport, weeks: weeksInAddress }),
    answer: EnduranceProgressSchema,
    run: (workspace, query) => enduranceProgress(workspace, query.sport, query.weeks),
  }),
}

const enduranceHistoryRead: Endpoint = {
  file: 'endurance-history.php',
  get: read({
    query: HistoryQuerySchema.extend({ ...historyAddress, sport }),
    answer: EnduranceHistoryPageSchema,
    run: (workspace, query) => enduranceHistory(workspace, query.sport, query),
  }),
}

const enduranceActivities: Endpoint = {
  file: 'endurance-activities.php',
  get: read({
    query: z.object({ sport, before: z.string().optional() }),
    answer: EnduranceActivitiesSchema,
    run(workspace, { sport: asked, before }) {
      const { items, next } = enduranceHistory(workspace, asked, { before })
      return { sport: asked, activities: items, next }
    },
  }),
}

const enduranceWorkoutRead: Endpoint = {
  file: 'endurance-workout.php',
  get: read({
    query: z.object({ instanceId: z.coerce.number().int().positive() }),
    answer: EnduranceActivityDetailSchema,
    run: (workspace, { instanceId }) => enduranceWorkout(workspace, instanceId),
  }),
}

export const enduranceEndpoints: readonly Endpoint[] = [
  enduranceProgressRead,
  enduranceHistoryRead,
  enduranceActivities,
  enduranceWorkoutRead,
]
