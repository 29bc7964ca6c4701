/*
 * Defines the commands that change social data and the receipt that answers them. The op tells
 * commands apart, and every command carries an idempotency key; many also carry the revision or
 * version the sender expects to find. The profile and invitation commands are declared separately
 * and then join the union: the first can also be used alone, and the second needs rules that
 * depend on its action. The receipt has one shape for all commands.
 */
import { z } from 'zod'
import { displayText, text, trimmed } from '@/contract/records/textFormats'
import { FollowSelectionSchema, LimitedShareScopeSchema, ShareScopeSchema } from './shareScope'
import {
  ConnectionAction,
  InvitationAction,
  RecordingVisibility,
  RoutineAudience,
  SocialInvitationSchema,
  SocialProfileSchema,
  SocialRecordTargetSchema,
  SocialSourceSchema,
  reactionKinds,
  socialReference,
} from './social'

/**
 * Cleans first and checks afterwards, so the limits apply to what remains and parsing returns the
 * cleaned text. Tabs and line breaks are control characters too, so the second replacement would
 * delete them if it ran first, and the words around them would run together.
 */
export const CommentBodySchema = z
  .string()
  // A line break between two words has to leave a space behind.
  .transform((text) =>
    text
      .replace(/[\t\n\v\f\r\u0085]+/gu, ' ')
      .replace(/\p{Cc}/gu, '')
      .trim(),
  )
  .refine(
    (text) => {
      // Spreading a string yields code points, so an emoji that has a length of 2 counts as one
      // character.
      const length = [...text].length
      return length >= 1 && length <= 500
    },
    { message: 'Comments must contain 1–500 characters.' },
  )

const idempotencyKey = text(8, 120)
/**
 * Starts at 1, whereas a revision may be 0. Commands that use this schema for an expected
 * revision, such as withdraw_routine, therefore refuse 0.
 */
const id = z.int().positive()
const revision = z.int().min(0)
const nice = z.boolean()
const kind = z.enum(reactionKinds).optional()
const commentRef = z.uuid()

/**
 * Has no rules across fields, so a caller can omit the key and check a draft with the same schema.
 * A handle is one letter followed by 2 to 29 letters, digits or underscores, which gives the 3 to
 * 30 characters a source allows.
 */
export const SocialProfileCommandSchema = z.object({
  op: z.literal('profile'),
  idempotencyKey,
  handle: z.string().regex(/^[a-zA-Z][a-zA-Z0-9_]{2,29}$/),
  displayName: displayText,
  description: trimmed(0, 280).nullable().optional(),
  enabled: z.boolean(),
  expectedRevision: revision,
})
export type SocialProfileCommand = z.infer<typeof SocialProfileCommandSchema>

/**
 * The fields that depend on the action are optional in the shape, and the refinement decides which
 * must be present or absent. The inferred type does not reflect that: after parsing an accept
 * command, invitationRef still has a type that includes undefined.
 */
const InvitationCommandSchema = z
  .object({
    op: z.literal('invitation'),
    idempotencyKey,
    action: z.enum(InvitationAction),
    invitationRef: socialReference.optional(),
    token: text(0, 200).optional(),
    recipientHandle: text(3, 30).optional(),
    scope: LimitedShareScopeSchema.optional(),
    selection: FollowSelectionSchema.optional(),
    expectedSelectionRevision: revision.optional(),
    expectedConnectionRef: socialReference.optional(),
  })
  .superRefine((command, context) => {
    const report = (message: string) => context.addIssue({ code: 'custom', message })
    const { action, invitationRef, token, recipientHandle, scope } = command
    // Compares with undefined and not for truthiness, so an expected revision of 0 counts as a
    // following choice.
    const followingChoices =
      command.selection !== undefined ||
      command.expectedSelectionRevision !== undefined ||
      command.expectedConnectionRef !== undefined

    if (action === InvitationAction.Create) {
      // The recipientHandle is missing from this condition because creating may go with or without
      // one.
      if (scope === undefined || invitationRef !== undefined || token !== undefined || followingChoices) {
        report(
          'Creating an invitation requires scope and permits an optional recipientHandle; do not pass an invitationRef or token.',
        )
      }
    } else if (
      invitationRef === undefined ||
      scope !== undefined ||
      recipientHandle !== undefined ||
      (token !== undefined) !== (action === InvitationAction.Claim)
    ) {
      // The last part of the condition ties token and claim together: a claim without a token
      // fails, and so does an accept with one. An empty token counts as given.
      report(
        'Invitation responses require invitationRef; claim additionally requires token. Scope and recipientHandle belong only to create.',
      )
    }
    // Runs after either branch, so a create command with following choices is reported twice,
    // while a decline gets this message alone.
    if (followingChoices && action !== InvitationAction.Accept && action !== InvitationAction.Claim) {
      report('Following choices belong only to accepting or claiming an invitation.')
    }
  })

/**
 * The op selects one member, so the issues concern that command and not the others. A new command
 * needs an op that no member uses yet.
 */
export const SocialCommandSchema = z.discriminatedUnion('op', [
  z.object({
    op: z.literal('recording_visibility'),
    idempotencyKey,
    recordId: id,
    visibility: z.enum(RecordingVisibility),
    expectedRevision: revision,
  }),
  z.object({
    op: z.literal('publish_routine'),
    idempotencyKey,
    routineId: id,
    expectedRoutineVersion: id,
    expectedRevision: revision,
    audience: z.enum(RoutineAudience),
    recipientProfileRefs: z.array(z.uuid()).max(50),
  }),
  z.object({ op: z.literal('withdraw_routine'), idempotencyKey, routineId: id, expectedRevision: id }),
  z.object({
    op: z.literal('import_routine'),
    idempotencyKey,
    publicationRef: z.uuid(),
    expectedRevision: id,
    localRoutineId: id.optional(),
    expectedLocalVersion: id.optional(),
  }),
  SocialProfileCommandSchema,
  z.object({
    op: z.literal('sharing'),
    idempotencyKey,
    audience: z.union([z.literal('public'), z.strictObject({ recipientProfileRef: socialReference })]),
    scope: ShareScopeSchema,
    expectedRevision: revision,
  }),
  z.object({ op: z.literal('route_sharing'), idempotencyKey, shareRoutes: z.boolean(), expectedRevision: id }),
  z.object({
    op: z.literal('react'),
    idempotencyKey,
    source: SocialSourceSchema,
    occurrenceRef: socialReference,
    nice,
    kind,
  }),
  z.object({
    op: z.literal('comment'),
    idempotencyKey,
    target: SocialRecordTargetSchema,
    body: CommentBodySchema,
    parentRef: commentRef.optional(),
  }),
  z.object({ op: z.literal('edit_comment'), idempotencyKey, commentRef, body: CommentBodySchema }),
  z.object({ op: z.literal('react_comment'), idempotencyKey, commentRef, nice, kind }),
  z.object({ op: z.literal('delete_comment'), idempotencyKey, commentRef }),
  z.object({ op: z.literal('report_comment'), idempotencyKey, commentRef }),
  z.object({
    op: z.literal('connection'),
    idempotencyKey,
    action: z.enum(ConnectionAction),
    source: SocialSourceSchema,
    selection: FollowSelectionSchema.optional(),
    expectedSelectionRevision: revision.optional(),
  }),
  InvitationCommandSchema,
])
export type SocialCommand = z.infer<typeof SocialCommandSchema>

/**
 * What belongs to particular commands is optional, so a caller has to check for the field it
 * expects. The status has a single value, so a failure cannot be expressed in this shape.
 */
export const SocialMutationResultSchema = z.object({
  kind: z.literal('receipt'),
  operation: z.string(),
  status: z.literal('saved'),
  replayed: z.boolean(),
  profile: SocialProfileSchema.optional(),
  invitation: SocialInvitationSchema.optional(),
  invitationUrl: z.string().optional(),
  revision: z.int().optional(),
  scope: ShareScopeSchema.optional(),
  audience: z.enum(RoutineAudience).optional(),
  followSelection: FollowSelectionSchema.optional(),
  selectionRevision: id.optional(),
  publicationRef: z.uuid().optional(),
  commentRef: commentRef.optional(),
  routineId: id.optional(),
  routineVersion: id.optional(),
  importCount: z.int().min(0).optional(),
  updatedPlanItems: z.array(z.int()).optional(),
  preservedPlanItems: z.array(z.int()).optional(),
})
export type SocialMutationResult = z.infer<typeof SocialMutationResultSchema>
