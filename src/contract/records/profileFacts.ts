/*
 * Defines the facts a profile can hold, the commands that change them and the profile as it is
 * handed out. Constant objects supply both the run-time values and the types, and the schemas take
 * their allowed values from them. Updates pass through a narrower list of codes than the profile
 * knows, and a separate rule decides which facts can apply to a person from the sex at birth on
 * record.
 */
import { z } from 'zod'
import type { EnergyRequirementKey } from './nutrients'
import { RecordSourceSchema } from './recordSource'
import { code, dayKey, displayText, identifier, longText, text, trimmed } from './textFormats'
import { ValueState } from './vocabulary'

export const ProfileFactValueKind = {
  Text: 'text',
  Number: 'number',
  Boolean: 'boolean',
  Date: 'date',
  TextList: 'text_list',
} as const
export type ProfileFactValueKind = (typeof ProfileFactValueKind)[keyof typeof ProfileFactValueKind]

export const ProfileFactGroup = {
  Personal: 'personal',
  Food: 'food',
  Movement: 'movement',
  Care: 'care',
  Preferences: 'preferences',
} as const
export type ProfileFactGroup = (typeof ProfileFactGroup)[keyof typeof ProfileFactGroup]

/**
 * The values are what requests and records carry, while the keys are used only in code. Renaming a
 * key is a matter for the compiler; changing a value makes the schemas refuse input that still
 * uses the old one.
 */
export const ProfileFactCode = {
  BirthDate: 'birth_date',
  BirthYear: 'birth_year',
  SexAtBirth: 'sex_at_birth',
  Height: 'height',
  BaselineWeight: 'baseline_weight',
  RestingEnergyExpenditure: 'resting_energy_expenditure',
  DueDate: 'due_date',
  PregnancyDatingMethod: 'pregnancy_dating_method',
  CycleFactors: 'cycle_factors',
  DietaryPattern: 'dietary_pattern',
  Allergies: 'allergies',
  ConditionStatus: 'condition_status',
  FoodDislikes: 'food_dislikes',
  CookingContext: 'cooking_context',
  PreferredMealPattern: 'preferred_meal_pattern',
  PreferredTrainingTime: 'preferred_training_time',
  TrainingExperience: 'training_experience',
  AvailableTrainingEquipment: 'available_training_equipment',
  MovementLimitations: 'movement_limitations',
  PreferredTrainingDays: 'preferred_training_days',
  PreferredVideoCreators: 'preferred_video_creators',
  AssistantName: 'assistant_name',
  CareContext: 'care_context',
  AssistantContextNotes: 'assistant_context_notes',
} as const
export type ProfileFactCode = (typeof ProfileFactCode)[keyof typeof ProfileFactCode]
/**
 * Keeps the order of declaration above, which the editable list below inherits. That list is a new
 * array made by filter, so it is frozen on its own.
 */
export const profileFactCodes = Object.freeze(Object.values(ProfileFactCode))

export const SexAtBirth = {
  Female: 'female',
  Male: 'male',
  Intersex: 'intersex',
} as const
export type SexAtBirth = (typeof SexAtBirth)[keyof typeof SexAtBirth]

export const ConditionCourse = {
  Acute: 'acute',
  Chronic: 'chronic',
  Unknown: 'unknown',
} as const
export type ConditionCourse = (typeof ConditionCourse)[keyof typeof ConditionCourse]

export const ConditionStatus = {
  Active: 'active',
  Recurrence: 'recurrence',
  Relapse: 'relapse',
  Inactive: 'inactive',
  Remission: 'remission',
  Resolved: 'resolved',
} as const
export type ConditionStatus = (typeof ConditionStatus)[keyof typeof ConditionStatus]

export const ConditionVerification = {
  Reported: 'reported',
  Provisional: 'provisional',
  Confirmed: 'confirmed',
  Refuted: 'refuted',
} as const
export type ConditionVerification = (typeof ConditionVerification)[keyof typeof ConditionVerification]

export const RegimenKind = {
  Medication: 'medication',
  Supplement: 'supplement',
} as const
export type RegimenKind = (typeof RegimenKind)[keyof typeof RegimenKind]

export const DoseStatus = {
  Taken: 'taken',
  Missed: 'missed',
} as const
export type DoseStatus = (typeof DoseStatus)[keyof typeof DoseStatus]

export const DoseForm = {
  Tablet: 'tablet',
  Capsule: 'capsule',
  Liquid: 'liquid',
  Powder: 'powder',
  Drops: 'drops',
  Spray: 'spray',
  Inhaler: 'inhaler',
  Injection: 'injection',
  Patch: 'patch',
  Other: 'other',
} as const
export type DoseForm = (typeof DoseForm)[keyof typeof DoseForm]

export const AdministrationRoute = {
  Oral: 'oral',
  Topical: 'topical',
  Inhaled: 'inhaled',
  Injected: 'injected',
  Nasal: 'nasal',
  Ophthalmic: 'ophthalmic',
  Other: 'other',
} as const
export type AdministrationRoute = (typeof AdministrationRoute)[keyof typeof AdministrationRoute]

export const DoseScheduleKind = {
  Daily: 'daily',
  SpecificDays: 'specific_days',
  AsNeeded: 'as_needed',
} as const
export type DoseScheduleKind = (typeof DoseScheduleKind)[keyof typeof DoseScheduleKind]

/** Cycle factors change only through the cycle tracking commands. */
export const editableProfileFactCodes = Object.freeze(
  profileFactCodes.filter((factCode) => factCode !== ProfileFactCode.CycleFactors),
)

/**
 * A code without an entry applies to everybody. An entry added here is enough for
 * isProfileFactApplicable to bind that fact to the given sex.
 */
export const sexGatedProfileFacts: Readonly<Partial<Record<ProfileFactCode, SexAtBirth>>> = {
  [ProfileFactCode.DueDate]: SexAtBirth.Female,
  [ProfileFactCode.PregnancyDatingMethod]: SexAtBirth.Female,
  [ProfileFactCode.CycleFactors]: SexAtBirth.Female,
}

/**
 * The compiler demands a fact for each energy requirement key. Age rests on the birth date, so a
 * recorded birth year is not what this table points to.
 */
export const energyRequirementFacts = {
  age: ProfileFactCode.BirthDate,
  sex: ProfileFactCode.SexAtBirth,
  height: ProfileFactCode.Height,
  weight: ProfileFactCode.BaselineWeight,
} as const satisfies Record<EnergyRequirementKey, ProfileFactCode>

export const mostItemsOfFact = 50
/**
 * A value is a number, a text or a list of texts; booleans and objects are refused. A numeric text
 * such as '170' stays a text, as nothing here converts it. A list may be empty, but its texts may
 * not.
 */
export const ProfileFactValueSchema = z.union([
  z.number(),
  trimmed(1, 12_000),
  z.array(trimmed(1, 512)).max(mostItemsOfFact),
])
export type ProfileFactValue = z.infer<typeof ProfileFactValueSchema>

/**
 * A null value removes the fact, while zero is kept as a value. In the same way, replaces can be
 * null or be left out, and the two stay distinct after parsing.
 */
const ProfileFactChangeSchema = z.object({
  factCode: z.enum(editableProfileFactCodes),
  value: ProfileFactValueSchema.nullable(),
  /** The value as the form was given it, so that what was saved elsewhere since then stays. */
  replaces: ProfileFactValueSchema.nullable().optional(),
})

/**
 * The set drops repeated codes, so two changes of height give a size of 1 against a length of 2
 * and the request is refused. An empty list is refused too. With 23 editable codes and no repeats,
 * a valid request stays below the limit of 30.
 */
export const ProfileFactsUpdateSchema = z.object({
  requestId: z.uuid(),
  facts: z
    .array(ProfileFactChangeSchema)
    .min(1)
    .max(30)
    .refine((facts) => new Set(facts.map(({ factCode }) => factCode)).size === facts.length, {
      message: 'Each fact can be changed once per request.',
    }),
})
export type ProfileFactsUpdate = z.infer<typeof ProfileFactsUpdateSchema>

/**
 * Being strict, it refuses unknown fields rather than dropping them. The range and input may be
 * absent and then become null, so code that reads a parsed entry finds both fields there.
 */
export const ProfileFactEntrySchema = z.strictObject({
  id: identifier,
  code,
  label: trimmed(1, 160),
  value: longText,
  range: displayText.nullable().default(null),
  input: ProfileFactValueSchema.nullable().default(null),
  effectiveFrom: dayKey,
  source: RecordSourceSchema.nullable(),
})
export type ProfileFactEntry = z.infer<typeof ProfileFactEntrySchema>

/**
 * The sections and targets must be present, while conditions, regimen, history and editable become
 * empty lists and tailoring becomes null when they are left out. The inferred type describes the
 * parsed result, where these fields are filled in. Input that skips the schema does not get the
 * defaults.
 */
export const WorkspaceProfileSchema = z.strictObject({
  sections: z
    .array(z.strictObject({ code, label: trimmed(1, 120), facts: z.array(ProfileFactEntrySchema).max(80) }))
    .max(20),
  targets: z
    .array(
      z.strictObject({
        id: identifier,
        label: trimmed(1, 160),
        target: trimmed(1, 180),
        /** What the person has to know beside the target, which alone would mislead. */
        caution: longText.optional(),
        rationale: longText.nullable(),
        source: RecordSourceSchema.nullable(),
      }),
    )
    .max(80),
  conditions: z
    .array(
      z.strictObject({
        label: trimmed(1, 180),
        status: z.enum(ConditionStatus),
        since: dayKey.nullable(),
        note: longText.nullable(),
      }),
    )
    .max(40)
    .default([]),
  regimen: z
    .array(
      z.strictObject({
        id: identifier,
        kind: z.enum(RegimenKind),
        name: trimmed(1, 180),
        strength: displayText.nullable(),
        instructions: longText.nullable(),
        schedule: z
          .array(
            z.strictObject({
              dose: displayText.nullable(),
              localTime: z
                .string()
                .regex(/^\d{2}:\d{2}$/)
                .nullable(),
              weekdays: z.array(z.int().min(1).max(7)).max(7),
              note: longText.nullable(),
            }),
          )
          .max(8),
      }),
    )
    .max(60)
    .default([]),
  tailoring: z
    .strictObject({
      profiles: z.array(z.strictObject({ label: trimmed(1, 120), description: longText })).max(10),
      parameters: z.array(z.strictObject({ label: trimmed(1, 120), value: displayText })).max(40),
    })
    .nullable()
    .default(null),
  history: z
    .array(ProfileFactEntrySchema.extend({ effectiveUntil: dayKey.nullable() }))
    .max(200)
    .default([]),
  editable: z
    .array(
      z.strictObject({
        code: z.enum(editableProfileFactCodes),
        section: z.enum(ProfileFactGroup),
        label: trimmed(1, 160),
        valueType: z.enum(ProfileFactValueKind),
        unit: text(0, 32).nullable(),
      }),
    )
    .max(40)
    .default([]),
})
export type WorkspaceProfile = z.infer<typeof WorkspaceProfileSchema>

/**
 * Deliberately loose in its types: the code is any string and the value unknown, so facts can be
 * tested without being parsed first. Without a state, the value counts as recorded.
 */
interface RecordedFact {
  factCode: string
  value: unknown
  valueState?: ValueState
}

/** Whether a fact can apply to the person at all: without a recorded sex at birth, the facts bound to one cannot. */
export function isProfileFactApplicable(factCode: ProfileFactCode, facts: readonly RecordedFact[]): boolean {
  // Undefined for a fact that is not bound to a sex, so height applies even when no facts are
  // given.
  const requiredSex = sexGatedProfileFacts[factCode]
  // One matching entry is enough. For due_date, a recorded 'female' gives true, while 'male', a
  // state of missing or an empty list gives false. The value is compared exactly, without regard
  // to type conversion or case.
  return (
    requiredSex === undefined ||
    facts.some(
      (fact) =>
        fact.factCode === ProfileFactCode.SexAtBirth &&
        fact.valueState !== ValueState.Missing &&
        fact.value === requiredSex,
    )
  )
}
