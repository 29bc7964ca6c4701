import { IntegrationsSchema } from '@/contract/sync/integrations'
import { type Endpoint, read } from '../http/endpoint'

/** This service reaches nobody outside this machine, so that there is nothing to connect. */
const connections: Endpoint = {
  file: 'connections.php',
  get: read({
    answer: IntegrationsSchema,
    run: () => ({ cycleTrackingAvailable: false, services: [], sessions: [], recentImports: [] }),
  }),
}

export const connectionEndpoints: readonly Endpoint[] = [connections]
