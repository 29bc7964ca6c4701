import { z } from 'zod'
import { RecordRemovalResultSchema } from '@/contract/records/recordRemoval'
import { type Endpoint, write } from '../http/endpoint'
import { removeRecord } from './recordRemoval'

const id = z.int().positive()

const recordRemoval: Endpoint = {
  file: 'record_removal.php',
  post: write({
    request: z.object({
      target: z.discriminatedUnion('kind', [
        z.object({ kind: z.literal('record'), recordId: id }),
        z.object({ kind: z.literal('exercise'), recordId: id, instanceId: id }),
        z.object({ kind: z.literal('activity'), activityId: id }),
        z.object({ kind: z.literal('planItem'), planItemId: id }),
      ]),
      preview: z.boolean().optional(),
    }),
    answer: RecordRemovalResultSchema,
    domains: ['movement', 'nutrition', 'recovery'],
    run: removeRecord,
  }),
}

export const recordEndpoints: readonly Endpoint[] = [recordRemoval]
