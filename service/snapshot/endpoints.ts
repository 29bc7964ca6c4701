/*
 * Serves the snapshot, the write marker and the address of the event stream with its ticket. The
 * snapshot is the involved one: data is prepared, read as a whole and then, unless answers are
 * checked, passed through `withoutUnreadable`.
 */
import { z } from 'zod'
import { operations } from '@/contract/operations/operations'
import { CompanionSnapshotPatchSchema } from '@/contract/sync/snapshot'
import { answering, type Endpoint, read } from '../http/endpoint'
import { companionSnapshot } from './companionSnapshot'
import { withoutUnreadable } from './withoutUnreadable'

const companion: Endpoint = {
  file: 'companion.php',
  get: read({
    request: z.object({ exercisesSince: z.string().optional() }),
    answer: CompanionSnapshotPatchSchema,
    // Preparation comes first because the snapshot reads the data it brings up to date.
    run(workspace, { exercisesSince }, service) {
      service.prepareRead?.(workspace)
      const snapshot = companionSnapshot(workspace, exercisesSince)
      // Where answers are checked, a fault is to be found, not mended.
      if (service.checkAnswers) return snapshot
      // The catalogue goes around the filter and is put back unaltered; it is undefined if the app
      // holds it already.
      const { exercises, exerciseCategories, ...personal } = snapshot
      return { ...withoutUnreadable(CompanionSnapshotPatchSchema, personal), exercises, exerciseCategories }
    },
  }),
}

export const snapshotEndpoints: readonly Endpoint[] = [
  companion,
  answering(operations.loadWriteMarker, (workspace) => ({ marker: workspace.versions().marker })),
  answering(operations.loadEventTicket, (_workspace, _query, service, device) => ({
    url: `/api/events.php?ticket=${service.feed.ticket(device)}`,
  })),
]
