/*
 * Ends the welcome by clearing firstRun; "welcome" is the one step it accepts.
 */
import { z } from 'zod'
import { type Endpoint, write } from '../http/endpoint'

export const onboarding: Endpoint = {
  file: 'onboarding.php',
  post: write({
    request: z.object({ step: z.literal('welcome') }),
    answer: z.null(),
    domains: [],
    run: (workspace) => {
      workspace.savePerson({ firstRun: false })
      return null
    },
  }),
}
