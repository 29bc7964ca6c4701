import { z } from 'zod'
import { RealtimeTicketSchema } from '@/contract/sync/realtime'
import { CompanionSnapshotPatchSchema } from '@/contract/sync/snapshot'
import { type Endpoint, read } from '../http/endpoint'
import { companionSnapshot } from './companionSnapshot'
import { withoutUnreadable } from './withoutUnreadable'

const companion: Endpoint = {
  file: 'companion.php',
  get: read({
    query: z.object({ exercisesSince: z.string().optional() }),
    answer: CompanionSnapshotPatchSchema,
    run(workspace, { exercisesSince }, service) {
      service.prepareRead?.(workspace)
      const snapshot = companionSnapshot(workspace, exercisesSince)
      // Where answers are checked, a fault is to be found, not mended.
      if (service.checkAnswers) return snapshot
      const { exercises, exerciseCategories, ...personal } = snapshot
      return { ...withoutUnreadable(CompanionSnapshotPatchSchema, personal), exercises, exerciseCategories }
    },
  }),
}

const writeMarker: Endpoint = {
  file: 'write_marker.php',
  get: read({
    answer: z.object({ marker: z.int().min(0) }),
    run: (workspace) => ({ marker: workspace.versions().marker }),
  }),
}

const eventsTicket: Endpoint = {
  file: 'events_ticket.php',
  get: read({
    answer: RealtimeTicketSchema,
    run: (_workspace, _query, service, device) => ({ url: `/api/events.php?ticket=${service.feed.ticket(device)}` }),
  }),
}

export const snapshotEndpoints: readonly Endpoint[] = [companion, writeMarker, eventsTicket]
