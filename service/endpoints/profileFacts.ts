/*
 * Saves basic facts about the person and answers with null, leaving the work to the profile area.
 */
import { z } from 'zod'
import { ProfileFactsUpdateSchema } from '@/contract/records/profileFacts'
import { type Endpoint, write } from '../http/endpoint'
import { saveProfileFacts } from '../profile/profileFacts'

export const profileFacts: Endpoint = {
  file: 'profile-facts.php',
  post: write({
    request: ProfileFactsUpdateSchema,
    answer: z.null(),
    // Recommendations for food and energy follow the person's basics.
    domains: ['nutrition'],
    // Takes the request's own id, so the facts update has to carry one.
    clientId: ({ requestId }) => requestId,
    run: saveProfileFacts,
  }),
}
