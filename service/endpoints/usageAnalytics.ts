import { z } from 'zod'
import { type Endpoint, read } from '../http/endpoint'

/** Nothing is collected here, and so nobody is asked for consent. */
export const usageAnalytics: Endpoint = {
  file: 'usage_analytics.php',
  get: read({
    answer: z.object({ available: z.boolean(), consent: z.boolean() }),
    run: () => ({ available: false, consent: false }),
  }),
}
