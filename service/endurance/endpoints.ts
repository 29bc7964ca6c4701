import { z } from 'zod'
import { EnduranceActivitiesSchema } from '@/contract/endurance/activities'
import { EnduranceProgrammeCommandSchema } from '@/contract/endurance/programmes'
import { EnduranceTrainingReadSchema } from '@/contract/endurance/trainingRead'
import { EnduranceSport } from '@/contract/endurance/sports'
import { EnduranceProgressSchema } from '@/contract/reads/enduranceProgress'
import { EnduranceHistoryPageSchema } from '@/contract/reads/historyPage'
import { HistoryQuerySchema } from '@/contract/reads/historyQuery'
import { weeksInAddress } from '../http/address'
import { type Endpoint, read, write } from '../http/endpoint'
import { historyAddress } from '../records/historyPage'
import { activityEndpoints } from './activity/endpoints'
import { enduranceHistory } from './enduranceActivities'
import { enduranceProgress } from './enduranceProgress'
import { changeEnduranceProgramme } from './training/enduranceProgramme'
import { enduranceTraining } from './training/enduranceTraining'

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

const trainingRead: Endpoint = {
  file: 'endurance-training.php',
  get: read({
    query: z.object({ sport, after: z.string().optional() }),
    answer: EnduranceTrainingReadSchema,
    run: (workspace, query) => enduranceTraining(workspace, query.sport, query.after),
  }),
}

const programmeChange: Endpoint = {
  file: 'endurance-programme.php',
  post: write({
    request: EnduranceProgrammeCommandSchema,
    answer: z.null(),
    domains: ['movement'],
    clientId: ({ requestId }) => requestId,
    run: changeEnduranceProgramme,
  }),
}

export const enduranceEndpoints: readonly Endpoint[] = [
  trainingRead,
  programmeChange,
  enduranceProgressRead,
  enduranceHistoryRead,
  enduranceActivities,
  ...activityEndpoints,
]
