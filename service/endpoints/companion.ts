/*
 * Answers with the companion snapshot, narrowed by exercisesSince if the address has it.
 */
import { z } from 'zod'
import { CompanionSnapshotPatchSchema } from '@/contract/sync/snapshot'
import { type Endpoint, read } from '../http/endpoint'
import { companionSnapshot } from '../snapshot/companionSnapshot'

export const companion: Endpoint = {
  file: 'companion.php',
  get: read({
    query: z.object({ exercisesSince: z.string().optional() }),
    answer: CompanionSnapshotPatchSchema,
    run(workspace, { exercisesSince }, service) {
      // Has to come before the snapshot is built, so that records written here are in it.
      service.prepareRead?.(workspace)
      return companionSnapshot(workspace, exercisesSince)
    },
  }),
}
