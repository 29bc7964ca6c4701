/*
 * Serves mindfulness progress over a number of weeks. The limits on that number are shared with
 * movement progress, so changing them there changes them here too.
 */
import { z } from 'zod'
import { MindfulnessProgressSchema } from '@/contract/reads/mindfulnessProgress'
import { type Endpoint, read } from '../http/endpoint'
import { mindfulnessProgress } from '../movement/mindfulnessProgress'
import { weeksInAddress } from './movementProgress'

export const mindfulnessProgressRead: Endpoint = {
  file: 'mindfulness-progress.php',
  get: read({
    query: z.object({ weeks: weeksInAddress }),
    answer: MindfulnessProgressSchema,
    run: (workspace, { weeks }) => mindfulnessProgress(workspace, weeks),
  }),
}
