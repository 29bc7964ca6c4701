/*
 * Leads each social read and command to the function that handles it. Two tables, one for reads
 * and one for commands, are keyed by the op that the contract defines, and the two exported
 * functions at the end look up the handler and pass it the circle and the request unchanged.
 * Nothing is checked here, so rules about who may see or change something have to be kept by the
 * handlers.
 */
import type { SocialCommand } from '@/contract/social/socialCommand'
import type { SocialReadRequest } from '@/contract/social/socialReadRequest'
import type { SocialReadResponse } from '@/contract/social/socialReads'
import type { Asked, Circle, Command, Receipt } from './circle'
import { addComment, changeComment, readComments } from './comments'
import { changeConnection } from './connections'
import { readFeed, readSession } from './feed'
import { answerInvitation, invitationFor, readInbox, shownInvitation } from './invitations'
import { react, readKudosPeople, readKudosSummaries } from './kudos'
import { readCatalogue, readFollowOptions, readPeople, readProfile, resolveProfile, searchPeople } from './people'
import {
  importPublication,
  publishRoutine,
  readPublication,
  readRoutine,
  readRoutines,
  withdrawRoutine,
} from './publications'
import { readVisibility, saveVisibility } from './recordingVisibility'
import { readActivity } from './sharedActivity'
import { readNutrition } from './sharedNutrition'
import { readSocialSettings, saveRouteSharing, saveSharing, saveSocialProfile } from './socialProfile'

/**
 * Derived from the contract, so that an op added there does not compile until it has a handler
 * below.
 */
type ReadOp = SocialReadRequest['op']
type CommandOp = SocialCommand['op']

/**
 * The mapped type ties each handler to the request of its own op. A function that stands under
 * several ops, as readPeople does, must accept the requests of them all and tell them apart
 * itself.
 */
const reads: { [Op in ReadOp]: (circle: Circle, request: Asked<Op>) => SocialReadResponse } = {
  settings: readSocialSettings,
  catalogue: readCatalogue,
  recording_visibility: readVisibility,
  feed: readFeed,
  session: readSession,
  comments: readComments,
  kudos_people: readKudosPeople,
  kudos_summaries: readKudosSummaries,
  followers: readPeople,
  following: readPeople,
  discover: readPeople,
  people_search: searchPeople,
  follow_options: readFollowOptions,
  profile: readProfile,
  resolve: resolveProfile,
  nutrition: readNutrition,
  activity: readActivity,
  routines: readRoutines,
  routine: readRoutine,
  routine_publication: readPublication,
  inbox: readInbox,
  invitation: (circle, { invitationRef, token }) => ({
    kind: 'invitation',
    invitation: shownInvitation(circle, invitationFor(circle, invitationRef, token)),
  }),
}

/**
 * The four ops that change an existing comment share one handler, which receives the whole
 * command.
 */
const commands: { [Op in CommandOp]: (circle: Circle, command: Command<Op>) => Receipt } = {
  profile: saveSocialProfile,
  sharing: saveSharing,
  route_sharing: saveRouteSharing,
  recording_visibility: saveVisibility,
  connection: changeConnection,
  invitation: answerInvitation,
  react,
  comment: addComment,
  edit_comment: changeComment,
  react_comment: changeComment,
  delete_comment: changeComment,
  report_comment: changeComment,
  publish_routine: publishRoutine,
  withdraw_routine: withdrawRoutine,
  import_routine: importPublication,
}

/**
 * The cast keeps the key at the type parameter, so that handler and request belong to the same op.
 * There is no fallback: the op must have been validated before, as calling a missing handler would
 * throw a TypeError.
 */
export const answerRead = <Op extends ReadOp>(circle: Circle, request: Asked<Op> & { op: Op }): SocialReadResponse =>
  reads[request.op as Op](circle, request)

export const runCommand = <Op extends CommandOp>(circle: Circle, command: Command<Op> & { op: Op }): Receipt =>
  commands[command.op as Op](circle, command)
