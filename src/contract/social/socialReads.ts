/*
 * Defines the answers to social reads as Zod schemas and derives the matching TypeScript types
 * from them. Small shapes such as people, targets, values and occurrences are built first, then
 * nested in larger ones such as sessions, routines and the nutrition and activity answers. They
 * meet in one union at the end, where the `kind` of an answer selects the schema that checks it.
 * Since the types are inferred, changing a schema changes both what is accepted at run time and
 * what callers compile against.
 */
import { z } from 'zod'
import { PersonalRecordKind } from '@/contract/reads/movementProgress'
import { ActivityTargetPeriod, TargetPeriod, ThresholdOperator } from '@/contract/records/target'
import { dayKey } from '@/contract/records/textFormats'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { FieldDefinitionSchema, RoutineExerciseSchema } from '@/contract/workouts/routine'
import { FollowSelectionSchema, ShareScopeSchema, socialCode } from './shareScope'
import {
  KudosSummarySchema,
  RecordingAudience,
  RecordingVisibility,
  RoutineAudience,
  ShareCoverage,
  SocialInvitationSchema,
  SocialProfileSchema,
  reactionKinds,
  socialReference,
} from './social'

/**
 * Starts at 1, so zero cannot stand for a missing record. Fields that may have no record use
 * `id.nullable()` and send null. Revisions and versions that begin at 1 share this check.
 */
const id = z.int().positive()
/**
 * Unlike `id`, this accepts 0. That matters for the `revision` of `recording_visibility` and
 * `routine_publication`, which may be 0 there but not in a shared routine.
 */
const count = z.int().min(0)
/**
 * Nullable is not optional: the key has to be present, with null for no value. An object that
 * leaves the key out fails to parse.
 */
const numberOrNull = z.number().nullable()
const textOrNull = z.string().nullable()
/**
 * Used as a shorthand property below, so the name of this constant is also the name of the field
 * in the answers. Renaming it would change the contract.
 */
const nextCursor = textOrNull

/**
 * A plain set of fields rather than a schema, so that it can be spread into several objects.
 * `lastRecordedOn` is null when there is no day to give.
 */
const followedDomain = {
  history: z.boolean(),
  targets: z.boolean(),
  lastRecordedOn: dayKey.nullable(),
}
/**
 * Null and 0 are both valid for `recordings` and stay distinct after parsing, so a reader should
 * not fold one into the other.
 */
const followedExercises = z.object({ ...followedDomain, recordings: count.nullable() })

/**
 * `recordedDays` runs from 0 to 7 or is null; an 8 makes the whole summary fail. Nutrition counts
 * days, while movement and mindfulness count recordings.
 */
export const ShareSummarySchema = z.object({
  from: dayKey,
  until: dayKey,
  nutrition: z.object({ ...followedDomain, recordedDays: z.int().min(0).max(7).nullable() }),
  movement: followedExercises,
  mindfulness: followedExercises,
})
export type ShareSummary = z.infer<typeof ShareSummarySchema>

/**
 * Some fields may be absent (`outgoingInvitationPending`, `summary`), others are present but may
 * be null (`connectionRef`, `followSelection`, `selectionRevision`). The two revisions differ in
 * type: `selectionRevision` is a positive integer or null, `scopeRevision` a string, so they
 * cannot be compared with each other.
 */
export const SocialPersonSchema = z.object({
  profile: SocialProfileSchema,
  connectionRef: socialReference.nullable(),
  following: z.boolean(),
  outgoingInvitationPending: z.boolean().optional(),
  scope: ShareScopeSchema,
  historyScope: ShareScopeSchema,
  targetScope: ShareScopeSchema,
  availableHistoryScope: ShareScopeSchema,
  availableTargetScope: ShareScopeSchema,
  followSelection: FollowSelectionSchema.nullable(),
  selectionRevision: id.nullable(),
  privateAccess: z.boolean(),
  publiclyShared: z.boolean(),
  summary: ShareSummarySchema.optional(),
  scopeRevision: z.string(),
  isSelf: z.boolean(),
})
export type SocialPerson = z.infer<typeof SocialPersonSchema>

/**
 * `value`, `lowerValue` and `upperValue` must each be sent, if need be as null. The schema does
 * not tie them to `operator`, so a reader has to handle a null in any of the three. `period`
 * merges two sets of constants and accepts a value from either.
 */
export const SharedTargetSchema = z.object({
  metricCode: socialCode,
  label: z.string(),
  exerciseCodes: z.array(socialCode).optional(),
  unit: textOrNull,
  operator: z.enum(ThresholdOperator),
  value: numberOrNull,
  lowerValue: numberOrNull,
  upperValue: numberOrNull,
  period: z.enum({ ...TargetPeriod, ...ActivityTargetPeriod }),
})
export type SharedTarget = z.infer<typeof SharedTargetSchema>

/**
 * `includesToday` can only be true. A period that sends false or omits the field is refused, so
 * code that reads a period need not handle the other case.
 */
export const SharePeriodSchema = z.object({ from: dayKey, until: dayKey, includesToday: z.literal(true) })
export type SharePeriod = z.infer<typeof SharePeriodSchema>

/**
 * A value is a number, a string or a boolean and cannot be null. Check its type before calculating
 * with it; `displayValue` is an optional text beside it, not a replacement.
 */
export const SharedValueSchema = z.object({
  field: z.string(),
  label: z.string(),
  value: z.union([z.number(), z.string(), z.boolean()]),
  unit: textOrNull,
  displayValue: z.string().optional(),
})
export type SharedValue = z.infer<typeof SharedValueSchema>

export const SharedBestSchema = z.object({
  kind: z.enum(PersonalRecordKind),
  exerciseCode: z.string(),
  value: z.number(),
  unit: textOrNull,
})
export type SharedBest = z.infer<typeof SharedBestSchema>

/**
 * `activity` has three states: absent, null, or an object whose measurements may each be null. Its
 * `route` can likewise be absent or null, and holds at most 64 pairs of numbers; a 65th pair fails
 * the parse instead of being cut off. `entriesNextCursor` is required, while `commentCount`,
 * `bests` and `nice` may be missing.
 */
export const SharedOccurrenceSchema = z.object({
  occurrenceRef: socialReference,
  date: dayKey,
  exerciseCode: socialCode,
  categoryCode: socialCode,
  schemaCode: socialCode,
  label: z.string(),
  variantCode: textOrNull,
  variantLabel: textOrNull,
  values: z.array(SharedValueSchema),
  entries: z.array(z.object({ position: z.int(), values: z.array(SharedValueSchema) })),
  entriesNextCursor: nextCursor,
  commentCount: count.optional(),
  bests: z.array(SharedBestSchema).optional(),
  activity: z
    .object({
      distanceMeters: numberOrNull,
      elapsedSeconds: numberOrNull,
      movingSeconds: numberOrNull,
      lacksStretch: z.boolean().optional(),
      elevationGainMeters: numberOrNull,
      route: z
        .array(z.tuple([z.number(), z.number()]))
        .max(64)
        .nullable()
        .optional(),
    })
    .nullable()
    .optional(),
  nice: KudosSummarySchema.optional(),
})
export type SharedOccurrence = z.infer<typeof SharedOccurrenceSchema>

/**
 * The session carries `date`, `nice` and `commentCount` once for the whole, so they are omitted
 * from its exercises. `entriesNextCursor` is omitted too, which means that an exercise inside a
 * session offers no cursor to further entries. If a sender includes the omitted fields anyway,
 * `z.object` strips them from the parsed result.
 */
export const SharedSessionSchema = z.object({
  person: SocialProfileSchema,
  source: z.object({ profileRef: socialReference }),
  occurrenceRef: socialReference,
  occurredAt: z.string(),
  date: dayKey,
  exercises: z.array(
    SharedOccurrenceSchema.omit({ date: true, nice: true, entriesNextCursor: true, commentCount: true }),
  ),
  nice: KudosSummarySchema,
  commentCount: count,
})
export type SharedSession = z.infer<typeof SharedSessionSchema>

/**
 * This shape holds no replies of its own. The `comments` answer extends it with `replyCount` and a
 * list of plain comments, so replies nest one level deep and `replyTo` names a person, not a
 * comment.
 */
export const SocialCommentSchema = z.object({
  commentRef: z.uuid(),
  author: SocialProfileSchema,
  replyTo: SocialProfileSchema.nullable(),
  body: z.string(),
  createdAt: z.string(),
  editedAt: textOrNull,
  canDelete: z.boolean(),
  own: z.boolean(),
  nice: KudosSummarySchema,
})
export type SocialComment = z.infer<typeof SocialCommentSchema>

/**
 * The routine ids, `localVersion` and `importedRevision` are null where there is nothing to refer
 * to, never 0. `importCount` cannot be null, so a routine without imports has 0.
 */
export const SharedRoutineSchema = z.object({
  publicationRef: z.uuid(),
  publisher: SocialProfileSchema,
  title: z.string(),
  revision: id,
  publishedAt: z.string(),
  audience: z.enum(RoutineAudience),
  exerciseLabels: z.array(z.string()),
  exerciseCount: z.int(),
  importCount: count,
  isOwner: z.boolean(),
  ownerRoutineId: id.nullable(),
  url: z.string(),
  localRoutineId: id.nullable(),
  localVersion: id.nullable(),
  importedRevision: id.nullable(),
})
export type SharedRoutine = z.infer<typeof SharedRoutineSchema>

/**
 * Each exercise extends the routine's own exercise with its labels, its `schemaCode` and its field
 * definitions, so the content can be shown without a further lookup of these. A change to
 * `RoutineExerciseSchema` therefore reaches this answer as well.
 */
export const SharedRoutineContentSchema = z.object({
  title: z.string(),
  notes: z.string().optional(),
  exercises: z.array(
    RoutineExerciseSchema.extend({
      label: z.string(),
      variantLabel: z.string().optional(),
      schemaCode: z.string(),
      fields: z.array(FieldDefinitionSchema),
    }),
  ),
})
export type SharedRoutineContent = z.infer<typeof SharedRoutineContentSchema>

/**
 * As with `nextCursor`, the name of this constant becomes a field name through shorthand, in the
 * categories and in the activity answer.
 */
const domain = z.enum(SessionDomain)
const CatalogueCategorySchema = z.object({ code: z.string(), label: z.string(), domain })
const CatalogueExerciseSchema = CatalogueCategorySchema.extend({ categoryCode: z.string() })
/**
 * Spread into categories and exercises for `follow_options`, so both levels carry the same pair of
 * flags. The plain `catalogue` answer goes without them.
 */
const followable = { history: z.boolean(), targets: z.boolean() }

const sharedRead = {
  person: SocialPersonSchema,
  period: SharePeriodSchema,
  generatedAt: z.string(),
  historyShared: z.boolean(),
  targetsShared: z.boolean(),
  targets: z.array(SharedTargetSchema),
  nextCursor,
}

// In both answers an `…Included` of false says that a part was left out, never that it is empty.
const SharedNutritionSchema = z.object({
  kind: z.literal('nutrition'),
  ...sharedRead,
  historyIncluded: z.boolean(),
  targetsIncluded: z.boolean(),
  metrics: z.array(
    z.object({
      metricCode: z.string(),
      label: z.string(),
      unit: textOrNull,
      days: z.array(
        z.object({
          date: dayKey,
          value: numberOrNull,
          lower: numberOrNull,
          upper: numberOrNull,
          coverageProbability: numberOrNull,
        }),
      ),
    }),
  ),
})

/**
 * Two lists are paged separately: `targetsNextCursor` belongs to the targets, beside the
 * `nextCursor` that comes with the shared fields. A day's duration and distance may be null, and
 * each has a coverage of its own, so read the number together with its coverage.
 */
const SharedActivitySchema = z.object({
  kind: z.literal('activity'),
  ...sharedRead,
  domain,
  summaryIncluded: z.boolean(),
  targetsNextCursor: nextCursor,
  days: z.array(
    z.object({
      date: dayKey,
      exerciseCount: z.int(),
      durationSeconds: numberOrNull,
      durationCoverage: z.enum(ShareCoverage),
      distanceMeters: numberOrNull,
      distanceCoverage: z.enum(ShareCoverage),
    }),
  ),
  exercises: z.array(
    z.object({
      exerciseCode: z.string(),
      label: z.string(),
      categoryCode: z.string(),
      categoryLabel: z.string(),
      occurrences: z.int(),
    }),
  ),
  occurrences: z.array(SharedOccurrenceSchema),
})

/**
 * Zod reads `kind` first and checks the answer against that one member, so errors concern the
 * right shape. An unknown `kind` fails the parse, which means a new answer needs a member here
 * before it can be read. Each literal may occur once; `nutrition` and `activity` bring theirs from
 * the schemas above.
 */
export const SocialReadResponseSchema = z.discriminatedUnion('kind', [
  z.object({
    kind: z.literal('recording_visibility'),
    visibility: z.enum(RecordingVisibility),
    revision: count,
    profileEnabled: z.boolean(),
    defaultAudience: z.enum(RecordingAudience),
    shareRoutes: z.boolean(),
  }),
  z.object({ kind: z.literal('feed'), generatedAt: z.string(), items: z.array(SharedSessionSchema), nextCursor }),
  z.object({ kind: z.literal('session'), item: SharedSessionSchema, own: z.boolean() }),
  z.object({
    kind: z.literal('comments'),
    canComment: z.boolean(),
    comments: z.array(SocialCommentSchema.extend({ replyCount: count, replies: z.array(SocialCommentSchema) })),
    nextCursor,
  }),
  z.object({
    kind: z.literal('kudos_people'),
    people: z.array(SocialProfileSchema.extend({ reaction: z.enum(reactionKinds) })),
    nextCursor,
  }),
  z.object({
    kind: z.literal('kudos_summaries'),
    summaries: z.array(z.object({ recordId: id, nice: KudosSummarySchema })),
  }),
  z.object({ kind: z.literal('routines'), routines: z.array(SharedRoutineSchema), nextCursor }),
  z.object({ kind: z.literal('routine'), publication: SharedRoutineSchema, routine: SharedRoutineContentSchema }),
  z.object({
    kind: z.literal('routine_publication'),
    routineId: id,
    routineVersion: id,
    title: z.string(),
    publicationRef: z.uuid().nullable(),
    revision: count,
    publishedRoutineVersion: id.nullable(),
    published: z.boolean(),
    audience: z.enum(RoutineAudience),
    recipients: z.array(SocialProfileSchema),
    importCount: count,
  }),
  z.object({
    kind: z.literal('settings'),
    profile: SocialProfileSchema.nullable(),
    revision: z.int(),
    publicScope: ShareScopeSchema,
    privateShares: z.array(z.object({ recipient: SocialProfileSchema, scope: ShareScopeSchema })),
    invitations: z.array(SocialInvitationSchema),
    blockedProfiles: z.array(SocialProfileSchema),
    shareRoutes: z.boolean(),
    nextCursor,
  }),
  z.object({
    kind: z.literal('catalogue'),
    categories: z.array(CatalogueCategorySchema),
    exercises: z.array(CatalogueExerciseSchema),
    nextCursor,
  }),
  z.object({ kind: z.literal('people'), people: z.array(SocialPersonSchema), nextCursor }),
  z.object({ kind: z.literal('profile'), person: SocialPersonSchema }),
  z.object({
    kind: z.literal('follow_options'),
    person: SocialPersonSchema,
    categories: z.array(CatalogueCategorySchema.extend(followable)),
    exercises: z.array(CatalogueExerciseSchema.extend(followable)),
    nextCursor,
  }),
  z.object({ kind: z.literal('people_search'), profiles: z.array(SocialProfileSchema).max(8) }),
  SharedNutritionSchema,
  SharedActivitySchema,
  z.object({ kind: z.literal('invitation'), invitation: SocialInvitationSchema }),
  z.object({ kind: z.literal('inbox'), invitations: z.array(SocialInvitationSchema), nextCursor }),
])
export type SocialReadResponse = z.infer<typeof SocialReadResponseSchema>
