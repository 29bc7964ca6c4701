import { z } from 'zod'
import { InvitationMode } from '@/contract/social/social'
import { SocialCommandSchema, SocialMutationResultSchema } from '@/contract/social/socialCommand'
import { SocialReadRequestSchema } from '@/contract/social/socialReadRequest'
import { SocialReadResponseSchema } from '@/contract/social/socialReads'
import { type Call, type Endpoint, read, write } from '../http/endpoint'
import { Circle } from './circle'
import { invitationLink } from './invitations'
import { notify } from './socialNotifications'
import { answerRead, runCommand } from './socialOperations'
import { socialPhoto } from './socialPhoto'

const ReadSchema = z.object({ request: SocialReadRequestSchema })
const CommandSchema = z.object({ command: SocialCommandSchema })

const handleRead = (call: Call) =>
  read({
    query: ReadSchema,
    answer: SocialReadResponseSchema,
    run: (workspace, { request }) => answerRead(new Circle(workspace, call.origin), request),
  })(call)

function handleCommand(call: Call) {
  let replayed = true
  const remembered = write({
    request: CommandSchema,
    answer: SocialMutationResultSchema,
    domains: [],
    social: true,
    snapshot: false,
    clientId: ({ command }) => command.idempotencyKey,
    run(workspace, { command }, _service, alsoChanges) {
      replayed = false
      const circle = new Circle(workspace, call.origin)
      const receipt = runCommand(circle, command)
      for (const [account, notifications] of circle.news) {
        for (const notification of notifications) {
          notify(circle.workspace.of(account), circle.enabledMe().profile.displayName, notification)
        }
        alsoChanges(account, { domains: [], social: true, snapshot: notifications.length > 0 })
      }
      for (const account of circle.outdated)
        alsoChanges(account, { domains: command.op === 'import_routine' ? ['movement'] : [] })
      return { kind: 'receipt' as const, operation: command.op, status: 'saved' as const, replayed, ...receipt }
    },
  })(call)
  const receipt = { ...SocialMutationResultSchema.parse(remembered), replayed }
  const { invitation } = receipt
  if (!call.device || invitation?.mode !== InvitationMode.Unbound || invitation.state !== 'pending') return receipt
  // Added afterwards, so that the secret is no part of the remembered answer.
  const circle = new Circle(call.service.workspace(call.device.account), call.origin)
  return { ...receipt, invitationUrl: invitationLink(circle, invitation.invitationRef) }
}

const isRead = (body: unknown): body is Call['query'] =>
  typeof body === 'object' && body !== null && 'kind' in body && body.kind === 'read'

/** Reads travel as POST too, because what they ask for does not fit into an address. */
const social: Endpoint = {
  file: 'social.php',
  post: (call) => (isRead(call.body) ? handleRead({ ...call, query: call.body }) : handleCommand(call)),
}

export const socialEndpoints: readonly Endpoint[] = [social, socialPhoto]
