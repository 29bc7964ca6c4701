/*
 * Describes what a workspace reads: its sections, the current programme, observations, wellbeing
 * scores and source documents. The schemas do not build on each other; they share text, date and
 * source rules from the records modules. Each object is strict, so a field added by the producer
 * has to be added here as well or parsing fails.
 */
import { z } from 'zod'
import { LabAlert } from '@/contract/reads/labReference'
import { RecordSourceSchema } from '@/contract/records/recordSource'
import {
  dayKey,
  displayText,
  identifier,
  inAppPath,
  instantWithOffset,
  longText,
  text,
  trimmed,
} from '@/contract/records/textFormats'
import {
  RecordSourceType,
  ScoreDirection,
  SourceDocumentStatus,
  WellbeingScoreKind,
} from '@/contract/records/vocabulary'
import { WorkspaceValueSchema } from '@/contract/records/workspaceValue'

/**
 * The values are the texts that are exchanged, the keys are for code. Renaming a key is a local
 * change, renaming a value changes what readers and writers must agree on.
 */
export const WorkspaceSection = {
  Orientation: 'orientation',
  GoalsSummary: 'goals_summary',
  NextPlan: 'next_plan',
  PriorityMarkers: 'priority_markers',
  Sleep: 'sleep',
  Stress: 'stress',
  EnergyBalance: 'energy_balance',
  BodyContext: 'body_context',
  Care: 'care',
  RecentUpdates: 'recent_updates',
  WeeklyEnergy: 'weekly_energy',
  FoodPlan: 'food_plan',
  MovementPlan: 'movement_plan',
  MindfulnessPlan: 'mindfulness_plan',
  SocialPlan: 'social_plan',
  MedicationPlan: 'medication_plan',
  AppointmentPlan: 'appointment_plan',
  OtherPlan: 'other_plan',
  TailoringSummary: 'tailoring_summary',
  LongLivedFacts: 'long_lived_facts',
  ActiveRegimen: 'active_regimen',
  Targets: 'targets',
  Wellbeing: 'wellbeing',
  BodyContextLabs: 'body_context_labs',
  RecentLabs: 'recent_labs',
} as const
export type WorkspaceSection = (typeof WorkspaceSection)[keyof typeof WorkspaceSection]
/**
 * Frozen and in the order of the object above, so moving a line there changes the order here.
 */
export const workspaceSections = Object.freeze(Object.values(WorkspaceSection))

/**
 * phaseLabel, phaseStart and phaseEnd are nullable independently, so a phase may have a label and
 * no dates, or a start and no end. startedOn belongs to the programme and is required.
 */
export const WorkspaceProgramSchema = z.strictObject({
  id: identifier.optional(),
  title: trimmed(1, 180),
  summary: longText,
  phaseLabel: trimmed(1, 120).nullable(),
  phaseStart: dayKey.nullable(),
  phaseEnd: dayKey.nullable(),
  startedOn: dayKey,
})
export type WorkspaceProgram = z.infer<typeof WorkspaceProgramSchema>

/**
 * alert and alertUntil are optional separately, so an alert may come without an end. The schema
 * does not compare alertUntil with the clock: a consumer has to do that before showing the alert.
 */
export const ObservationSchema = z.strictObject({
  id: identifier,
  label: trimmed(1, 160),
  value: WorkspaceValueSchema,
  observedAt: instantWithOffset,
  source: RecordSourceSchema.nullable(),
  alert: z.enum(LabAlert).optional(),
  /** From then on it says nothing more. */
  alertUntil: instantWithOffset.optional(),
})
export type Observation = z.infer<typeof ObservationSchema>

/**
 * direction tells whether a higher score is better or worse, so a trend cannot be judged from the
 * numbers alone. latest and average7d are null when there is nothing to report, and
 * daysWithData7d, from 0 to 7, says how many days an average can rest on.
 */
export const WellbeingScoreSchema = z.strictObject({
  code: z.enum(WellbeingScoreKind),
  label: trimmed(1, 120),
  direction: z.enum(ScoreDirection),
  latest: z.strictObject({ score: z.number(), recordedAt: instantWithOffset, notes: longText.nullable() }).nullable(),
  average7d: z.number().nullable(),
  daysWithData7d: z.int().min(0).max(7),
  series: z.array(z.strictObject({ recordedAt: instantWithOffset, score: z.number() })).max(60),
})
export type WellbeingScore = z.infer<typeof WellbeingScoreSchema>

/**
 * The fields from typeLabel on have defaults, so a short document parses and comes out with nulls
 * and empty lists. SourceDocument is the parsed type, in which these fields are present; code that
 * builds one by hand has to fill them in. Lists and texts are capped, and one item too many fails
 * the parse instead of being cut off.
 */
export const SourceDocumentSchema = z.strictObject({
  id: identifier,
  title: trimmed(1, 180),
  type: z.enum(RecordSourceType),
  capturedAt: instantWithOffset,
  summary: longText,
  status: z.enum(SourceDocumentStatus),
  destination: inAppPath.nullable(),
  typeLabel: trimmed(1, 120).nullable().default(null),
  author: trimmed(1, 180).nullable().default(null),
  externalUrl: z.url().max(2000).nullable().default(null),
  tags: z
    .array(z.strictObject({ slug: displayText, label: displayText }))
    .max(20)
    .default([]),
  contentMarkdown: text(0, 200_000).nullable().default(null),
  mentions: z
    .array(
      z.strictObject({
        label: trimmed(1, 180),
        context: trimmed(1, 240).nullable(),
        occurredAt: instantWithOffset.nullable(),
        destination: inAppPath.nullable(),
      }),
    )
    .max(50)
    .default([]),
  readings: z
    .array(z.strictObject({ label: trimmed(1, 180), value: displayText, reference: trimmed(1, 120).nullable() }))
    .max(80)
    .default([]),
})
export type SourceDocument = z.infer<typeof SourceDocumentSchema>
