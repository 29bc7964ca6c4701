import { z } from 'zod'
import { deepFreeze } from '@/contract/programmes/deepFreeze'
import { EnergyBalanceSchema } from '@/contract/reads/energyBalance'
import { LabAlert, labReferenceBases } from '@/contract/reads/labReference'
import { WorkspaceMovementSchema } from '@/contract/reads/movement'
import { WorkspaceNutritionSchema } from '@/contract/reads/nutrition'
import { TimelineEntrySchema } from '@/contract/reads/timeline'
import { TrainingStatusSchema } from '@/contract/reads/trainingStatus'
import { VitalSeriesSchema } from '@/contract/reads/vitals'
import { WeekReviewSchema } from '@/contract/reads/weekReview'
import {
  ObservationSchema,
  SourceDocumentSchema,
  WellbeingScoreSchema,
  WorkspaceProgramSchema,
  WorkspaceSection,
} from '@/contract/reads/workspaceReads'
import { CycleReadSchema } from '@/contract/records/cycle'
import { WorkspaceGoalSchema } from '@/contract/records/goal'
import { WorkspaceProfileSchema } from '@/contract/records/profileFacts'
import { RecordSourceSchema } from '@/contract/records/recordSource'
import { TargetAttainment } from '@/contract/records/target'
import { code, dayKey, identifier, instantWithOffset, longText, trimmed } from '@/contract/records/textFormats'
import { WorkspaceValueSchema } from '@/contract/records/workspaceValue'

const count = z.int().min(0)

const NutritionTodaySchema = z.strictObject({
  date: dayKey,
  mealsRecorded: count,
  targets: z
    .array(
      z.strictObject({
        code,
        label: trimmed(1, 120),
        targetLabel: trimmed(1, 180),
        current: WorkspaceValueSchema.nullable(),
        state: z.enum(TargetAttainment),
      }),
    )
    .max(20),
})

const CareAppointmentSchema = z.strictObject({
  id: identifier,
  occurredAt: instantWithOffset,
  title: trimmed(1, 180),
  provider: trimmed(1, 180).nullable(),
  notes: longText.nullable(),
})

const PregnancyProgressSchema = z.strictObject({
  week: count,
  day: z.int().min(0).max(6),
  dueDate: dayKey,
  daysToDue: count,
  trimester: z.int().min(1).max(3),
})

export const WorkspaceCurrentSchema = z.strictObject({
  sections: z.array(z.strictObject({ code: z.enum(WorkspaceSection), featured: z.boolean() })).max(30),
  nutritionToday: NutritionTodaySchema.nullable(),
  wellbeing: z.array(WellbeingScoreSchema).max(4),
  nextCare: z.array(CareAppointmentSchema).max(20),
  energy: EnergyBalanceSchema.nullable(),
  trainingStatus: TrainingStatusSchema.default(null),
  bodyContext: z.array(ObservationSchema).max(3),
  pregnancy: PregnancyProgressSchema.nullable(),
})
export type WorkspaceCurrent = z.infer<typeof WorkspaceCurrentSchema>

export const emptyWorkspaceCurrent: Readonly<WorkspaceCurrent> = deepFreeze({
  sections: [],
  nutritionToday: null,
  wellbeing: [],
  nextCare: [],
  energy: null,
  trainingStatus: null,
  bodyContext: [],
  pregnancy: null,
})

const bodyReading = {
  observedAt: instantWithOffset,
  value: WorkspaceValueSchema,
  source: RecordSourceSchema.nullable().optional(),
}

const LabValueSchema = z.strictObject({
  code,
  label: trimmed(1, 160),
  latest: z.strictObject({ ...bodyReading, source: RecordSourceSchema.nullable() }),
  referenceLow: z.number().nullable(),
  referenceHigh: z.number().nullable(),
  referenceText: trimmed(1, 120).nullable(),
  referenceBasis: z.enum(labReferenceBases).optional(),
  alert: z.enum(LabAlert).optional(),
  /** From then on it says nothing more. */
  alertUntil: instantWithOffset.optional(),
  heartHistory: VitalSeriesSchema.optional(),
  history: z.array(z.strictObject(bodyReading)).max(60),
})

export const WorkspaceBodySchema = z.strictObject({
  labs: z.array(LabValueSchema).max(120),
  weight: z.array(z.strictObject(bodyReading)).max(365),
  baselineWeight: WorkspaceValueSchema.nullable(),
  wellbeing: z.array(WellbeingScoreSchema).max(4),
  cycle: CycleReadSchema.nullable(),
})
export type WorkspaceBody = z.infer<typeof WorkspaceBodySchema>

export const emptyWorkspaceBody: Readonly<WorkspaceBody> = deepFreeze({
  labs: [],
  weight: [],
  baselineWeight: null,
  wellbeing: [],
  cycle: null,
})

// `prefault` parses the stand-in, so that every snapshot gets lists of its own.
export const WorkspaceSchema = z.strictObject({
  hasPlanHistory: z.boolean(),
  hasGoalHistory: z.boolean(),
  weekReview: WeekReviewSchema.nullable().optional(),
  current: WorkspaceCurrentSchema.prefault(emptyWorkspaceCurrent),
  program: WorkspaceProgramSchema.nullable(),
  goals: z.array(WorkspaceGoalSchema).max(100),
  nutrition: WorkspaceNutritionSchema,
  movement: WorkspaceMovementSchema,
  exerciseHistory: z
    .array(z.strictObject({ code, sessions: count, lastOccurredAt: instantWithOffset.nullable() }))
    .default([]),
  timeline: z.array(TimelineEntrySchema).max(1000),
  profile: WorkspaceProfileSchema,
  observations: z.array(ObservationSchema).max(300),
  body: WorkspaceBodySchema.prefault(emptyWorkspaceBody),
  sources: z.array(SourceDocumentSchema).max(300),
})
export type SnapshotWorkspace = z.infer<typeof WorkspaceSchema>
