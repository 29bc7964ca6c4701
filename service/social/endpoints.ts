import { z } from 'zod'
import { SocialCommandSchema, SocialMutationResultSchema } from '@/contract/social/socialCommand'
import { SocialReadRequestSchema } from '@/contract/social/socialReadRequest'
import { SocialReadResponseSchema } from '@/contract/social/socialReads'
import { type Call, type Endpoint, read, write } from '../http/endpoint'
import { notOffered } from '../http/refusal'
import { socialPhoto } from './socialPhoto'
import { saveSocialProfile, socialSettings } from './socialProfile'

const answerRead = read({
  query: z.object({ request: SocialReadRequestSchema }),
  answer: SocialReadResponseSchema,
  run(workspace, { request }) {
    if (request.op === 'settings') return socialSettings(workspace)
    throw notOffered()
  },
})

const runCommand = write({
  request: z.object({ command: SocialCommandSchema }),
  answer: SocialMutationResultSchema,
  domains: [],
  social: true,
  clientId: ({ command }) => command.idempotencyKey,
  run(workspace, { command }) {
    if (command.op !== 'profile') throw notOffered()
    return saveSocialProfile(workspace, command)
  },
})

const isRead = (body: unknown): body is Call['query'] =>
  typeof body === 'object' && body !== null && 'kind' in body && body.kind === 'read'

/** Reads travel as POST too, because what they ask for does not fit into an address. */
const social: Endpoint = {
  file: 'social.php',
  post: (call) => (isRead(call.body) ? answerRead({ ...call, query: call.body }) : runCommand(call)),
}

export const socialEndpoints: readonly Endpoint[] = [social, socialPhoto]
