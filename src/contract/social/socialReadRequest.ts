/*
 * Defines the requests that read social data, one object per op, with the limits on what each may
 * ask for. Field schemas used by several requests are declared once above the union, and paged
 * requests spread the common cursor and limit into their own shape. Optional fields get no
 * defaults here, so a handler sees undefined where one was left out.
 */
import { z } from 'zod'
import { text, trimmed } from '@/contract/records/textFormats'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { ScopeMode } from './scopeMode'
import { LimitedShareScopeSchema, socialCode } from './shareScope'
import {
  ActivityShareView,
  KudosTargetSchema,
  NutritionSharePart,
  SocialDomain,
  SocialPaging,
  SocialRecordTargetSchema,
  SocialSourceSchema,
  reactionKinds,
  socialReference,
} from './social'

const query = text(0, 100).optional()
const recordId = z.int().positive()
/**
 * A missing list and an empty one are both accepted and stay different after parsing: undefined
 * and [].
 */
const codes = z.array(socialCode).optional()
const scopeMode = z.enum(ScopeMode).optional()
/**
 * Uses the limited schema, so a previewed scope obeys the same code counts and total length as the
 * scope of a new invitation.
 */
const previewScope = LimitedShareScopeSchema.optional()
/**
 * Required as it stands; requests in which the domain may be missing add optional themselves.
 * Following and discover use SocialDomain instead, which names nutrition as well.
 */
const domain = z.enum(SessionDomain)
/**
 * Serves two requests under different names: invitationToken in follow_options and token in
 * invitation.
 */
const token = text(0, 200).optional()

/**
 * Plain Zod objects drop keys they do not know, so an unknown filter disappears without an issue,
 * while the strict forms of subject, source and target refuse extra keys. People search does not
 * spread the paging fields: it has no cursor, and its limit ends at 8 instead of 25.
 */
export const SocialReadRequestSchema = z.discriminatedUnion('op', [
  z.object({
    op: z.literal('recording_visibility'),
    subject: z.union([
      z.strictObject({ recordId }),
      z.strictObject({ exerciseCodes: z.array(socialCode).min(1).max(100) }),
    ]),
  }),
  z.object({ op: z.literal('feed'), ...SocialPaging }),
  z.object({ op: z.literal('session'), source: SocialSourceSchema, occurrenceRef: socialReference, scopeMode }),
  z.object({
    op: z.literal('comments'),
    target: SocialRecordTargetSchema,
    parentRef: z.uuid().optional(),
    ...SocialPaging,
  }),
  z.object({
    op: z.literal('kudos_people'),
    target: KudosTargetSchema,
    reaction: z.enum(reactionKinds).optional(),
    ...SocialPaging,
  }),
  z.object({ op: z.literal('kudos_summaries'), recordIds: z.array(recordId).min(1).max(50) }),
  z.object({ op: z.literal('followers'), query, ...SocialPaging }),
  z.object({ op: z.literal('following'), query, domain: z.enum(SocialDomain).optional(), ...SocialPaging }),
  z.object({ op: z.literal('discover'), query, domain: z.enum(SocialDomain).optional(), ...SocialPaging }),
  z.object({
    op: z.literal('routines'),
    query,
    publisherHandle: text(0, 30).optional(),
    own: z.boolean().optional(),
    ...SocialPaging,
  }),
  z.object({ op: z.literal('routine'), publicationRef: z.uuid() }),
  z.object({ op: z.literal('routine_publication'), routineId: recordId }),
  z.object({
    op: z.literal('people_search'),
    query: trimmed(0, 100),
    limit: z.int().min(1).max(8).optional(),
  }),
  z.object({
    op: z.literal('follow_options'),
    source: SocialSourceSchema,
    invitationRef: socialReference.optional(),
    invitationToken: token,
    domain: domain.optional(),
    query,
    ...SocialPaging,
  }),
  z.object({ op: z.literal('settings'), ...SocialPaging }),
  z.object({ op: z.literal('catalogue'), query, domain: domain.optional(), ...SocialPaging }),
  z.object({ op: z.literal('profile'), source: SocialSourceSchema, scopeMode, previewScope }),
  z.object({ op: z.literal('resolve'), handleOrUrl: text(1, 2000) }),
  z.object({
    op: z.literal('nutrition'),
    source: SocialSourceSchema,
    scopeMode,
    previewScope,
    metricCodes: codes,
    parts: z.array(z.enum(NutritionSharePart)).min(1).optional(),
    ...SocialPaging,
  }),
  z.object({
    op: z.literal('activity'),
    source: SocialSourceSchema,
    scopeMode,
    previewScope,
    domain,
    view: z.enum(ActivityShareView).optional(),
    includeSummary: z.boolean().optional(),
    categoryCodes: codes,
    exerciseCodes: codes,
    occurrenceRef: socialReference.optional(),
    ...SocialPaging,
  }),
  z.object({ op: z.literal('invitation'), invitationRef: socialReference, token }),
  z.object({ op: z.literal('inbox'), pendingOnly: z.boolean().optional(), ...SocialPaging }),
])
export type SocialReadRequest = z.infer<typeof SocialReadRequestSchema>
