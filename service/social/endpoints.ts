/*
 * Serves social reads and commands at one address and tells them apart by the body. A read is
 * answered from a new circle. A command runs inside a remembered write, during which the circle
 * collects whom it concerns; their notifications and change signals go out before the receipt is
 * returned. What differs from one call to the next, the replay mark and an invitation's address,
 * is added to the receipt afterwards.
 */
import { operations } from '@/contract/operations/operations'
import { InvitationMode } from '@/contract/social/social'
import type { SocialCommand } from '@/contract/social/socialCommand'
import { type Call, type Endpoint, read, write } from '../http/endpoint'
import { Circle } from './circle'
import { invitationLink } from './invitations'
import { notify } from './socialNotifications'
import { answerRead, runCommand } from './socialOperations'
import { socialPhoto } from './socialPhoto'

const handleRead = (call: Call) =>
  read({
    ...operations.socialRead,
    run: (workspace, { request }) => answerRead(new Circle(workspace, call.origin), request),
  })(call)

/** They may hide workouts from others, and with them the comments in their notifications. */
const hidingCommands: readonly SocialCommand['op'][] = [
  'profile',
  'sharing',
  'recording_visibility',
  'connection',
  'invitation',
]

function handleCommand(call: Call) {
  // Stays true unless the write really runs the command, so an answer that was merely remembered
  // is marked as replayed.
  let replayed = true
  const remembered = write({
    ...operations.socialCommand,
    domains: [],
    social: true,
    snapshot: false,
    clientId: ({ command }) => command.idempotencyKey,
    run(workspace, { command }, _service, alsoChanges) {
      replayed = false
      const circle = new Circle(workspace, call.origin)
      const receipt = runCommand(circle, command)
      // An account can be listed with no notifications. It then gets no entry, but its open pages
      // still learn of the change.
      for (const [account, notifications] of circle.news) {
        for (const notification of notifications) {
          notify(circle.workspace.of(account), circle.enabledMe().profile.displayName, notification)
        }
        // The snapshot is included when a notification was added or when the command may have
        // hidden some.
        const snapshot = notifications.length > 0 || hidingCommands.includes(command.op)
        alsoChanges(account, { domains: [], social: true, snapshot })
      }
      for (const account of circle.outdated)
        alsoChanges(account, { domains: command.op === 'import_routine' ? ['movement'] : [] })
      return { kind: 'receipt' as const, operation: command.op, status: 'saved' as const, replayed, ...receipt }
    },
  })(call)
  // The remembered answer was stored with false, so the mark of this call has to be put over it.
  const receipt = { ...operations.socialCommand.answer.parse(remembered), replayed }
  const { invitation } = receipt
  // An address is added only for an invitation that is bound to nobody and still pending. A
  // replayed command gets it as well, worked out anew.
  if (!call.device || invitation?.mode !== InvitationMode.Unbound || invitation.state !== 'pending') return receipt
  // Added afterwards, so that the secret is no part of the remembered answer.
  const circle = new Circle(call.service.workspace(call.device.account), call.origin)
  return { ...receipt, invitationUrl: invitationLink(circle, invitation.invitationRef) }
}

const isRead = (body: unknown): body is Call['query'] =>
  typeof body === 'object' && body !== null && 'kind' in body && body.kind === 'read'

const social: Endpoint = {
  file: operations.socialRead.file,
  // A read sent by post has its request in the body, which is passed on as the query. Any other
  // body is taken for a command.
  post: (call) => (isRead(call.body) ? handleRead({ ...call, query: call.body }) : handleCommand(call)),
}

export const socialEndpoints: readonly Endpoint[] = [social, ...socialPhoto]
