/*
 * Defines the social calls, all of them writes. Reads and commands share one endpoint and differ
 * in the body, while the photo has its own endpoint and takes either an image or the wish to
 * remove it.
 */
import { z } from 'zod'
import { SocialCommandSchema, type SocialCommand, SocialMutationResultSchema } from '@/contract/social/socialCommand'
import { type SocialReadRequest, SocialReadRequestSchema } from '@/contract/social/socialReadRequest'
import { SocialReadResponseSchema } from '@/contract/social/socialReads'
import { noAnswer, writes } from './operation'

export const socialOperations = {
  /** Posted, because what it asks for does not fit into an address. */
  socialRead: writes('social.php', {
    request: z.object({ request: SocialReadRequestSchema }),
    answer: SocialReadResponseSchema,
    // The signal is accepted as an argument but is not part of the body.
    ask: (request: SocialReadRequest, _signal?: AbortSignal) => ({ kind: 'read', request }),
  }),
  socialCommand: writes('social.php', {
    request: z.object({ command: SocialCommandSchema }),
    answer: SocialMutationResultSchema,
    // The command is wrapped under its own key, where the request schema looks for it; `kind`
    // tells it from a read.
    ask: (command: SocialCommand) => ({ kind: 'command', command }),
  }),
  saveSocialPhoto: writes('social-photo.php', {
    request: z.union([z.object({ imageBase64: z.string().min(1) }), z.object({ remove: z.literal(true) })]),
    ...noAnswer,
  }),
}
