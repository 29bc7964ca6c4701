/*
 * Answers a read with the marker from the workspace's versions, a whole number from zero up.
 */
import { z } from 'zod'
import { type Endpoint, read } from '../http/endpoint'

export const writeMarker: Endpoint = {
  file: 'write_marker.php',
  get: read({
    answer: z.object({ marker: z.int().min(0) }),
    run: (workspace) => ({ marker: workspace.versions().marker }),
  }),
}
