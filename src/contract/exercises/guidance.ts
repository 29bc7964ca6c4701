/*
 * Defines the shape of exercise guidance and the rules for combining it with that of a variant.
 * Schemas check full guidance, partial changes and edits, and the types are inferred from them. In
 * a partial change a missing field keeps the value of the exercise, while null, where allowed,
 * clears it; `mergeGuidanceVariant` depends on that difference. Merging ends in
 * `guidanceBodyAreas`, which lets the muscles contribute their body areas too.
 */
import { z } from 'zod'
import { text } from '@/contract/records/textFormats'
import { ContentLanguage, contentLanguageOf } from './contentLanguage'
import { equipmentAlternativesIssue, EquipmentTypeSchema } from './equipment'

/**
 * Constant and type share one name: the object supplies the values at run time and for `z.enum`,
 * the type the union of its strings.
 */
export const ExperienceLevel = {
  Beginner: 'beginner',
  Intermediate: 'intermediate',
  Advanced: 'advanced',
} as const
export type ExperienceLevel = (typeof ExperienceLevel)[keyof typeof ExperienceLevel]
export const experienceLevels = Object.freeze(Object.values(ExperienceLevel))

export const BodyArea = {
  Back: 'back',
  Chest: 'chest',
  Core: 'core',
  Shoulders: 'shoulders',
  UpperArms: 'upper_arms',
  LowerArms: 'lower_arms',
  UpperLegs: 'upper_legs',
  LowerLegs: 'lower_legs',
  FullBody: 'full_body',
} as const
export type BodyArea = (typeof BodyArea)[keyof typeof BodyArea]
/**
 * The order of the entries above matters: `guidanceBodyAreas` returns its result in it.
 */
export const bodyAreaCodes = Object.freeze(Object.values(BodyArea))

export const BodyAreaRole = { Primary: 'primary', Supporting: 'supporting' } as const
export type BodyAreaRole = (typeof BodyAreaRole)[keyof typeof BodyAreaRole]

export const ExerciseForce = { Push: 'push', Pull: 'pull', Static: 'static', Dynamic: 'dynamic' } as const
export type ExerciseForce = (typeof ExerciseForce)[keyof typeof ExerciseForce]

export const ExerciseMechanic = { Compound: 'compound', Isolation: 'isolation' } as const
export type ExerciseMechanic = (typeof ExerciseMechanic)[keyof typeof ExerciseMechanic]

export const secureUrl = z.url().startsWith('https://')

export const GuidanceAttributionSchema = z.strictObject({ label: text(1, 160), url: secureUrl })
export type GuidanceAttribution = z.infer<typeof GuidanceAttributionSchema>

/**
 * Strict, so an unknown key is an error. At least one instruction is needed, but the tips may be
 * an empty list.
 */
export const GuidanceTextSchema = z.strictObject({
  description: text(1, 2000),
  instructions: z.array(text(1, 1000)).min(1).max(20),
  tips: z.array(text(1, 1000)).max(12),
})
export type GuidanceText = z.infer<typeof GuidanceTextSchema>

/**
 * Both languages are required, so a lookup by content language finds a text for either of them.
 * The other three fields may be null but not left out.
 */
const LocalisedInstructionsSchema = z.strictObject({
  locales: z.strictObject({ [ContentLanguage.En]: GuidanceTextSchema, [ContentLanguage.De]: GuidanceTextSchema }),
  force: z.enum(ExerciseForce).nullable(),
  mechanic: z.enum(ExerciseMechanic).nullable(),
  attribution: GuidanceAttributionSchema.nullable(),
})

/**
 * Extending keeps the object strict, so a `locales` key is refused here and can serve to tell the
 * two forms apart.
 */
const OneLanguageInstructionsSchema = GuidanceTextSchema.extend({
  force: z.enum(ExerciseForce).nullable().default(null),
  mechanic: z.enum(ExerciseMechanic).nullable().default(null),
  attribution: GuidanceAttributionSchema.nullable().default(null),
})

export const GuidanceInstructionsSchema = z.union([LocalisedInstructionsSchema, OneLanguageInstructionsSchema])
export type GuidanceInstructions = z.infer<typeof GuidanceInstructionsSchema>

/**
 * One to 160 characters, beginning with a lower-case letter or digit. Dots, slashes and capitals
 * are refused.
 */
export const visualizationReference = z.string().regex(/^[a-z0-9][a-z0-9_-]{0,159}$/)

export const VisualizationReferenceSchema = z.strictObject({
  provider: z.string().regex(/^[a-z][a-z0-9_]{0,39}$/),
  reference: visualizationReference,
})
export type VisualizationReference = z.infer<typeof VisualizationReferenceSchema>

const BodyAreaUseSchema = z.strictObject({ code: z.enum(BodyArea), role: z.enum(BodyAreaRole) })
export type BodyAreaUse = z.infer<typeof BodyAreaUseSchema>

/**
 * Repeated codes get through here, as the limit of 20 exceeds the nine areas; only the update
 * schema insists on distinct ones.
 */
const bodyAreas = z.array(BodyAreaUseSchema).max(20)
const equipment = z.array(EquipmentTypeSchema).max(20)
/**
 * A group needs two types or more, since a single one would offer no choice.
 */
const equipmentAlternatives = z.array(z.array(EquipmentTypeSchema).min(2).max(20)).max(10)

/**
 * After parsing, `equipment` and `instructions` are present, as null if they were left out.
 * `equipmentAlternatives` stays absent, so readers have to expect undefined.
 */
export const ExerciseGuidanceSchema = z.strictObject({
  difficulty: z.enum(ExperienceLevel).nullable(),
  bodyAreas,
  muscles: z
    .array(z.strictObject({ code: text(1, 80), bodyArea: z.enum(BodyArea), role: z.enum(BodyAreaRole) }))
    .max(100),
  visualization: VisualizationReferenceSchema.nullable(),
  equipment: equipment.nullable().default(null),
  equipmentAlternatives: equipmentAlternatives.optional(),
  instructions: GuidanceInstructionsSchema.nullable().default(null),
})
export type ExerciseGuidance = z.infer<typeof ExerciseGuidanceSchema>

/**
 * A set compares objects by identity, so body areas are reduced to their codes before they are
 * passed in.
 */
const isDistinct = (values: readonly unknown[]) => new Set(values).size === values.length

/**
 * Muscles are not part of an update. Body areas may be left out or emptied but not set to null,
 * unlike the difficulty, equipment and instructions.
 */
export const GuidanceUpdateSchema = z.strictObject({
  difficulty: z.enum(ExperienceLevel).nullable().optional(),
  bodyAreas: bodyAreas
    .refine((areas) => isDistinct(areas.map((area) => area.code)), {
      message: 'List each body region once, with its primary or supporting role.',
    })
    .optional(),
  equipment: equipment.refine(isDistinct, { message: 'List each equipment type once.' }).nullable().optional(),
  instructions: GuidanceInstructionsSchema.nullable().optional(),
  equipmentAlternatives: equipmentAlternatives.optional(),
})
export type GuidanceUpdate = z.infer<typeof GuidanceUpdateSchema>

/**
 * Inherits the checks for distinct entries and adds the visualization, which a plain update would
 * refuse as an unknown key.
 */
export const VariantGuidanceSchema = GuidanceUpdateSchema.extend({
  visualization: VisualizationReferenceSchema.nullable().optional(),
})
export type VariantGuidance = z.infer<typeof VariantGuidanceSchema>

/** A change worded by the person: one language, and alternatives only together with the whole equipment list. */
export const GuidanceEditSchema = GuidanceUpdateSchema.extend({
  instructions: OneLanguageInstructionsSchema.nullable().optional(),
}).superRefine((edit, context) => {
  // The issue is attached to the alternatives instead of the whole edit. A list such as barbell or
  // dumbbell sent without `equipment` is reported this way.
  const message = equipmentAlternativesIssue(edit.equipment, edit.equipmentAlternatives)
  if (message) context.addIssue({ code: 'custom', path: ['equipmentAlternatives'], message })
})
export type GuidanceEdit = z.infer<typeof GuidanceEditSchema>

export const ExerciseVariantSchema = z.strictObject({
  code: text(1, 80),
  label: text(1, 160),
  description: text(0, 5000),
  custom: z.boolean(),
  guidance: VariantGuidanceSchema.optional(),
})
export type ExerciseVariant = z.infer<typeof ExerciseVariantSchema>

interface GuidedExercise {
  guidance?: ExerciseGuidance | null | undefined
  variants?: readonly { guidance?: VariantGuidance | undefined }[] | undefined
}

/**
 * Instructions in one language are returned for every locale, as there is nothing to choose from.
 * Missing instructions give null.
 */
export function guidanceForLocale(
  instructions: GuidanceInstructions | null | undefined,
  locale: string,
): GuidanceText | null {
  if (!instructions) return null
  return 'locales' in instructions ? instructions.locales[contentLanguageOf(locale)] : instructions
}

/**
 * Lays a variant's changes over the guidance of its exercise. With neither given the result is
 * null; a variant with guidance of its own needs no base, and what it leaves open becomes null or
 * an empty list.
 */
export function mergeGuidanceVariant(
  base: ExerciseGuidance | null | undefined,
  variant: VariantGuidance | undefined,
): ExerciseGuidance | null {
  // An empty object, or one whose fields are all undefined, changes nothing. The base itself is
  // returned then, not a copy, so the result must not be edited.
  if (!variant || Object.values(variant).every((value) => value === undefined)) return base ?? null
  // Unlike `??`, this lets null win over the base: a variant with `difficulty: null` has no level
  // even if its exercise is for beginners.
  const given = <Value>(value: Value | undefined, otherwise: Value | undefined): Value | undefined =>
    value === undefined ? otherwise : value
  // Alternatives refer to the equipment list they came with, so both are taken from the same side.
  // If the variant changes the equipment without naming alternatives, those of the base are
  // dropped.
  const alternatives = variant.equipment === undefined ? base?.equipmentAlternatives : variant.equipmentAlternatives
  // New body areas discard the muscles of the base, whose areas would otherwise be added again at
  // the end. The alternatives are spread in so that the key is absent, not undefined, when there
  // are none.
  const merged: ExerciseGuidance = {
    difficulty: given(variant.difficulty, base?.difficulty) ?? null,
    bodyAreas: variant.bodyAreas ?? base?.bodyAreas ?? [],
    muscles: variant.bodyAreas ? [] : (base?.muscles ?? []),
    visualization: given(variant.visualization, base?.visualization) ?? null,
    equipment: given(variant.equipment, base?.equipment) ?? null,
    instructions: given(variant.instructions, base?.instructions) ?? null,
    ...(alternatives && { equipmentAlternatives: alternatives }),
  }
  // Areas known only through a muscle are added, and roles are raised: core as supporting with
  // primary obliques becomes primary.
  return { ...merged, bodyAreas: guidanceBodyAreas(merged) }
}

/**
 * Collects the areas named directly and those of the muscles, each area once with its strongest
 * role.
 */
export function guidanceBodyAreas(guidance: Pick<ExerciseGuidance, 'bodyAreas' | 'muscles'>): BodyAreaUse[] {
  const roles = new Map<BodyArea, BodyAreaRole>()
  const uses = [
    ...guidance.bodyAreas,
    ...guidance.muscles.map((muscle) => ({ code: muscle.bodyArea, role: muscle.role })),
  ]
  for (const { code, role } of uses) {
    // Once primary, a role stays so. A supporting one may still be replaced, so the order of the
    // uses does not matter.
    if (roles.get(code) !== BodyAreaRole.Primary) roles.set(code, role)
  }
  return bodyAreaCodes.flatMap((code) => {
    const role = roles.get(code)
    return role ? [{ code, role }] : []
  })
}

/**
 * One shared area is enough. An empty selection lets everything pass, even missing guidance, which
 * fails any other selection.
 */
export function matchesBodyAreaFilter(
  guidance: Pick<ExerciseGuidance, 'bodyAreas'> | null | undefined,
  selected: readonly string[],
): boolean {
  return selected.length === 0 || (guidance?.bodyAreas.some((area) => selected.includes(area.code)) ?? false)
}

/**
 * Looks at the variants' own guidance, unmerged: a variant that clears the visualization does not
 * hide that of the exercise.
 */
export function hasVisualization(exercise: GuidedExercise): boolean {
  return Boolean(
    exercise.guidance?.visualization || exercise.variants?.some((variant) => variant.guidance?.visualization),
  )
}

/**
 * The exercise comes first, so the variant at index 0 is found at index 1. Entries without
 * guidance remain as null to keep these positions.
 */
export function variantGuidances(exercise: GuidedExercise): (ExerciseGuidance | null)[] {
  const base = exercise.guidance ?? null
  return [base, ...(exercise.variants ?? []).map((variant) => mergeGuidanceVariant(base, variant.guidance))]
}
