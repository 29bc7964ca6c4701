/*
 * Holds the vocabulary and shared building blocks of the social contract: fixed choices,
 * references, paging fields and schemas for profiles, invitations and targets. A constant object
 * supplies the runtime values for z.enum and, under the same name, the union type, so a new value
 * is added in one place. The smaller schemas nest into the larger ones: a source can be part of a
 * record target, and a record target is one form of a kudos target.
 */
import { z } from 'zod'
import { text } from '@/contract/records/textFormats'
import { ShareScopeSchema } from './shareScope'

/**
 * The values are the same strings as the keys of a share scope, so changing one here without the
 * other would break that match.
 */
export const SocialDomain = { Nutrition: 'nutrition', Movement: 'movement', Mindfulness: 'mindfulness' } as const
export type SocialDomain = (typeof SocialDomain)[keyof typeof SocialDomain]

/**
 * The values are what a request carries, not the keys: daily_totals is accepted and DailyTotals is
 * not.
 */
export const NutritionSharePart = { Targets: 'targets', DailyTotals: 'daily_totals' } as const
export type NutritionSharePart = (typeof NutritionSharePart)[keyof typeof NutritionSharePart]

export const ActivityShareView = {
  Summary: 'summary',
  Sessions: 'sessions',
  ExerciseDetail: 'exercise_detail',
  Targets: 'targets',
} as const
export type ActivityShareView = (typeof ActivityShareView)[keyof typeof ActivityShareView]

export const ShareCoverage = { Complete: 'complete', Partial: 'partial', Missing: 'missing' } as const
export type ShareCoverage = (typeof ShareCoverage)[keyof typeof ShareCoverage]

export const RoutineAudience = { Public: 'public', Private: 'private' } as const
export type RoutineAudience = (typeof RoutineAudience)[keyof typeof RoutineAudience]

export const InvitationState = {
  Pending: 'pending',
  Claimed: 'claimed',
  Accepted: 'accepted',
  Declined: 'declined',
  Revoked: 'revoked',
  Expired: 'expired',
} as const
export type InvitationState = (typeof InvitationState)[keyof typeof InvitationState]

export const InvitationMode = { Bound: 'bound', Unbound: 'unbound' } as const
export type InvitationMode = (typeof InvitationMode)[keyof typeof InvitationMode]

export const ConnectionAction = {
  Follow: 'follow',
  Unfollow: 'unfollow',
  Leave: 'leave',
  Block: 'block',
  Unblock: 'unblock',
} as const
export type ConnectionAction = (typeof ConnectionAction)[keyof typeof ConnectionAction]

export const InvitationAction = {
  Create: 'create',
  Accept: 'accept',
  Claim: 'claim',
  Approve: 'approve',
  Decline: 'decline',
  Revoke: 'revoke',
} as const
export type InvitationAction = (typeof InvitationAction)[keyof typeof InvitationAction]

/**
 * Not interchangeable with RecordingAudience: inherit exists only here, and selected only there.
 */
export const RecordingVisibility = { Inherit: 'inherit', Private: 'private', Public: 'public' } as const
export type RecordingVisibility = (typeof RecordingVisibility)[keyof typeof RecordingVisibility]

export const RecordingAudience = { Private: 'private', Selected: 'selected', Public: 'public' } as const
export type RecordingAudience = (typeof RecordingAudience)[keyof typeof RecordingAudience]

/** The first one is the product's own mark and stands for kudos without a chosen kind. */
export const reactionKinds = [
  'lithmore',
  'clap',
  'muscle',
  'fire',
  'star',
  'heart',
  'trophy',
  'runner',
  'bike',
  'sparkles',
] as const
/**
 * Derived from the list, so a kind added there joins the type and the enums built from it.
 */
export type ReactionKind = (typeof reactionKinds)[number]

export const socialReference = text(1, 80)

/**
 * A plain set of fields and not a schema, so that a request can spread it into its own object.
 * Both fields may be left out, and no default is filled in; a limit that is given must lie between
 * 1 and 25.
 */
export const SocialPaging = {
  cursor: text(0, 2000).optional(),
  limit: z.int().min(1).max(25).optional(),
}

// Forms told apart by their only key stay strict: a target that names two things is refused, not cut down to one.
export const SocialSourceSchema = z.union([
  z.strictObject({ profileRef: socialReference }),
  z.strictObject({ connectionRef: socialReference }),
  z.strictObject({ handle: text(3, 30) }),
])
export type SocialSource = z.infer<typeof SocialSourceSchema>

/**
 * A record id stands alone, whereas an occurrence reference is accepted only together with its
 * source.
 */
export const SocialRecordTargetSchema = z.union([
  z.strictObject({ recordId: z.int().positive() }),
  z.strictObject({ source: SocialSourceSchema, occurrenceRef: socialReference }),
])
export type SocialRecordTarget = z.infer<typeof SocialRecordTargetSchema>

/**
 * Nests the record target union, so a form added there becomes a valid kudos target as well.
 */
export const KudosTargetSchema = z.union([SocialRecordTargetSchema, z.strictObject({ commentRef: z.uuid() })])
export type KudosTarget = z.infer<typeof KudosTargetSchema>

/**
 * The total may be 0, but a listed kind needs a count of at least 1, so a kind without kudos has
 * to be left out of the list.
 */
export const KudosSummarySchema = z.object({
  count: z.int().min(0),
  mine: z.boolean(),
  mineKind: z.enum(reactionKinds).nullable().optional(),
  kinds: z.array(z.object({ kind: z.enum(reactionKinds), count: z.int().positive() })).optional(),
})
export type KudosSummary = z.infer<typeof KudosSummarySchema>

/**
 * The handle and display name are plain strings here; their format rules sit in the profile
 * command, where they are entered.
 */
export const SocialProfileSchema = z.object({
  profileRef: socialReference,
  handle: z.string(),
  displayName: z.string(),
  description: text(0, 280).nullable(),
  enabled: z.boolean(),
  revision: z.int(),
  url: z.string(),
  avatarUrl: z.string().nullable(),
})
export type SocialProfile = z.infer<typeof SocialProfileSchema>

/**
 * An open map, because the keys are not known in advance; only the values' type is checked.
 */
const labels = z.record(z.string(), z.string())

/**
 * The recipient key has to be present even when its value is null, while availableScope and
 * isPublisher may be missing altogether. Code that reads an invitation has to tell these two cases
 * apart.
 */
export const SocialInvitationSchema = z.object({
  invitationRef: socialReference,
  publisher: SocialProfileSchema,
  recipient: SocialProfileSchema.nullable(),
  state: z.enum(InvitationState),
  mode: z.enum(InvitationMode),
  scope: ShareScopeSchema,
  availableScope: ShareScopeSchema.optional(),
  exerciseLabels: labels,
  categoryLabels: labels,
  expiresAt: z.string(),
  isPublisher: z.boolean().optional(),
  canAccept: z.boolean(),
  canApprove: z.boolean(),
  canRevoke: z.boolean(),
})
export type SocialInvitation = z.infer<typeof SocialInvitationSchema>
