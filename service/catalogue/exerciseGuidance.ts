/*
 * Turns the facts recorded for an exercise into the guidance of the contract: difficulty, body
 * areas, muscles, equipment, picture and coaching texts. An exercise gets a full guidance object,
 * while each of its variants gets one with just the values it states itself. Both take the same
 * helpers for equipment, pictures and instructions. Texts and guides are found by code, and a
 * variant's code is the exercise code and its own joined by a dot.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import {
  BodyArea,
  BodyAreaRole,
  guidanceBodyAreas,
  type ExerciseGuidance,
  type ExerciseVariant,
  type GuidanceInstructions,
  type VariantGuidance,
  type VisualizationReference,
} from '@/contract/exercises/guidance'
import { textOf } from '../wording/texts'
import { exerciseGuides } from './exerciseGuides'
import type { EquipmentNeed, ExerciseFacts, VariantFacts } from './exerciseGroup'
import { muscleAreas } from './muscleAreas'

export function exerciseGuidance(code: string, facts: ExerciseFacts): ExerciseGuidance {
  // Primary muscles come first, then supporting ones, each in the order of the facts. Nothing
  // removes duplicates, so a muscle named in both lists would appear twice with different roles.
  const muscles = [
    ...facts.primary.map((muscle) => ({ muscle, role: BodyAreaRole.Primary })),
    ...facts.supporting.map((muscle) => ({ muscle, role: BodyAreaRole.Supporting })),
  ].map(({ muscle, role }) => ({ code: muscle, bodyArea: muscleAreas[muscle], role }))
  // The full body entry comes on top of the muscles and does not replace them; both go into
  // guidanceBodyAreas.
  const wholeBody = facts.wholeBody ? [{ code: BodyArea.FullBody, role: BodyAreaRole.Primary }] : []
  return {
    difficulty: facts.level,
    bodyAreas: guidanceBodyAreas({ bodyAreas: wholeBody, muscles }),
    muscles,
    visualization: visualization(facts),
    ...(facts.equipment ? equipmentGuidance(facts.equipment) : { equipment: null }),
    instructions: instructions(code, `exercise.descriptions.${code}`, facts),
  }
}

/**
 * Label and description are in the requested language only, whereas the coaching inside the
 * guidance carries both languages. Facts without variants give an empty list.
 */
export function exerciseVariants(code: string, facts: ExerciseFacts, locale: ContentLanguage): ExerciseVariant[] {
  return Object.entries(facts.variants ?? {}).map(([variant, own]) => ({
    code: variant,
    label: textOf(locale, `exercise.variantNames.${code}.${variant}`),
    description: textOf(locale, `exercise.variantDescriptions.${code}.${variant}`),
    custom: false,
    ...guidanceOfVariant(`${code}.${variant}`, facts, own),
  }))
}

/**
 * A key is set only if the variant states the value itself. Motion has three cases: left out adds
 * no visualization key, null sets the visualization to null, and a name gives a reference. Force
 * and mechanic in the instructions still come from the exercise.
 */
function guidanceOfVariant(code: string, facts: ExerciseFacts, own: VariantFacts): { guidance?: VariantGuidance } {
  const coaching = instructions(code, `exercise.variantDescriptions.${code}`, facts)
  const guidance: VariantGuidance = {
    ...(own.level && { difficulty: own.level }),
    ...(own.equipment && equipmentGuidance(own.equipment)),
    ...(own.motion !== undefined && { visualization: own.motion === null ? null : motionReference(own.motion) }),
    ...(coaching && { instructions: coaching }),
  }
  // With nothing of its own, the variant gets no guidance key at all rather than an empty object.
  return Object.keys(guidance).length > 0 ? { guidance } : {}
}

/**
 * A plain string is a need by itself, a nested list a choice. [['barbell', 'ez_bar'], 'bench']
 * gives the equipment barbell, ez_bar, bench and the alternatives [['barbell', 'ez_bar']].
 */
function equipmentGuidance(needs: readonly EquipmentNeed[]): Pick<ExerciseGuidance, 'equipmentAlternatives'> & {
  equipment: NonNullable<ExerciseGuidance['equipment']>
} {
  // The double brackets are needed because flatMap removes one level; with single ones the choices
  // would run together into one list of names.
  const alternatives = needs.flatMap((need) => (typeof need === 'string' ? [] : [[...need]]))
  return { equipment: needs.flat(), ...(alternatives.length > 0 && { equipmentAlternatives: alternatives }) }
}

/**
 * The version is part of the reference: 'pull-up' becomes 'pull-up-v1'.
 */
const motionReference = (motion: string): VisualizationReference => ({
  provider: 'authored',
  reference: `${motion}-v1`,
})

/**
 * An authored motion wins over an animation when both are given, and null means there is neither.
 */
function visualization({ motion, animation }: ExerciseFacts): VisualizationReference | null {
  if (motion) return motionReference(motion)
  return animation ? { provider: 'repdb', reference: animation } : null
}

/**
 * Gathers the texts in both languages whatever language the caller works in. Steps and tips are
 * copied, so a change to the result cannot reach the shared guides.
 */
function instructions(
  code: string,
  descriptionKey: string,
  { force, mechanic }: ExerciseFacts,
): GuidanceInstructions | null {
  // Without a guide under this exact code the instructions are null, and for a variant the key is
  // then left out. A variant does not fall back to the guide of its exercise.
  const guide = exerciseGuides[code]
  if (!guide) return null
  const inLanguage = (locale: ContentLanguage) => ({
    description: textOf(locale, descriptionKey),
    instructions: [...guide[locale].steps],
    tips: [...guide[locale].tips],
  })
  return { locales: { en: inLanguage('en'), de: inLanguage('de') }, force, mechanic, attribution: null }
}
