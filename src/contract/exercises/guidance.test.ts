/*
 * Checks which guidance the schemas accept and how a variant's guidance is laid over that of its
 * exercise. One complete guidance object and one bilingual instruction object serve as the base,
 * and the tests alter a single aspect of them at a time. The last test covers the merging of body
 * areas and muscles, on which the variant merge also relies.
 */
import { describe, expect, it } from 'vitest'
import {
  ExerciseGuidanceSchema,
  GuidanceEditSchema,
  guidanceBodyAreas,
  guidanceForLocale,
  GuidanceInstructionsSchema,
  hasVisualization,
  mergeGuidanceVariant,
  variantGuidances,
  type ExerciseGuidance,
} from './guidance'

/**
 * The smallest valid text block: at least one instruction is required, while tips may be empty.
 */
const text = (description: string) => ({ description, instructions: ['Stand tall.'], tips: [] })
const localised = {
  locales: { en: text('English'), de: text('Deutsch') },
  force: 'push',
  mechanic: null,
  attribution: null,
}
/**
 * Core is only supporting as a body area but primary through the obliques, so a result shows
 * whether muscles were taken into account.
 */
const guidance: ExerciseGuidance = {
  difficulty: 'beginner',
  bodyAreas: [{ code: 'core', role: 'supporting' }],
  muscles: [{ code: 'obliques', bodyArea: 'core', role: 'primary' }],
  visualization: null,
  equipment: ['barbell', 'dumbbell'],
  equipmentAlternatives: [['barbell', 'dumbbell']],
  instructions: null,
}

describe('instructions', () => {
  it('come in both languages or in one', () => {
    expect(GuidanceInstructionsSchema.parse(localised)).toEqual(localised)
    // The one-language form fills in its missing fields with null, whereas the bilingual form
    // above has to state them.
    expect(GuidanceInstructionsSchema.parse(text('Own words'))).toMatchObject({ force: null, attribution: null })
    // Fails both forms: the bilingual one lacks `de`, and the other knows no `locales` and misses
    // its description.
    const halfTranslated = { ...localised, locales: { en: localised.locales.en } }
    expect(GuidanceInstructionsSchema.safeParse(halfTranslated).success).toBe(false)
  })

  // A region suffix and capitals make no difference, and a language without a translation falls
  // back to English.
  it.each([
    ['de-AT', 'Deutsch'],
    ['fr-FR', 'English'],
    ['EN', 'English'],
  ])('are shown for the locale %s in %s', (locale, description) => {
    const instructions = GuidanceInstructionsSchema.parse(localised)
    expect(guidanceForLocale(instructions, locale)?.description).toBe(description)
  })
})

// Difficulty may be null but its key must be there, and strict objects reject extra keys instead
// of dropping them.
it('refuses guidance with a missing difficulty or an unknown field', () => {
  const { difficulty: _, ...withoutDifficulty } = guidance
  expect(ExerciseGuidanceSchema.safeParse(withoutDifficulty).success).toBe(false)
  expect(ExerciseGuidanceSchema.safeParse({ ...guidance, tempo: 'slow' }).success).toBe(false)
})

it('reports an edit whose alternatives lack the equipment list', () => {
  const result = GuidanceEditSchema.safeParse({ equipmentAlternatives: [['barbell', 'dumbbell']] })
  expect(result.error?.issues).toMatchObject([
    {
      path: ['equipmentAlternatives'],
      message: 'Supply the complete equipment list when specifying alternatives.',
    },
  ])
  // Bilingual instructions are valid guidance in general, but an edit takes the one-language form
  // only.
  expect(GuidanceEditSchema.safeParse({ instructions: localised }).success).toBe(false)
})

describe('a variant', () => {
  it('that changes the equipment also replaces the alternatives', () => {
    // The empty list counts as given. Keeping the old alternatives would leave a choice between
    // barbell and dumbbell for a variant that lists neither.
    const merged = mergeGuidanceVariant(guidance, { equipment: [] })
    expect(merged).toMatchObject({ equipment: [], difficulty: 'beginner' })
    expect(merged).not.toHaveProperty('equipmentAlternatives')
    // Null overrides the level, while the untouched equipment keeps its alternatives.
    expect(mergeGuidanceVariant(guidance, { difficulty: null })).toMatchObject({
      difficulty: null,
      equipmentAlternatives: [['barbell', 'dumbbell']],
    })
  })

  // Had the obliques stayed, their body area would bring core back beside the chest.
  it('that changes the body areas drops the muscles', () => {
    const bodyAreas = [{ code: 'chest', role: 'primary' } as const]
    expect(mergeGuidanceVariant(guidance, { bodyAreas })).toMatchObject({ muscles: [], bodyAreas })
  })

  it('without guidance has that of its exercise', () => {
    // The result starts with the exercise itself, so one variant gives two entries.
    expect(variantGuidances({ variants: [{}] })).toEqual([null, null])
    expect(variantGuidances({ guidance, variants: [{ guidance: {} }] })).toEqual([guidance, guidance])
  })

  it('may be the only one with an animation', () => {
    const visualization = { provider: 'repdb', reference: 'squat' }
    expect(hasVisualization({ guidance, variants: [{ guidance: { visualization } }] })).toBe(true)
    expect(hasVisualization({ guidance, variants: [{}] })).toBe(false)
  })
})

it('gives each body area its strongest role', () => {
  expect(guidanceBodyAreas(guidance)).toEqual([{ code: 'core', role: 'primary' }])
  // Input order is not kept: back comes before core in the fixed order of codes. The supporting
  // lats do not weaken the primary back.
  expect(
    guidanceBodyAreas({
      bodyAreas: [
        { code: 'core', role: 'supporting' },
        { code: 'back', role: 'primary' },
      ],
      muscles: [{ code: 'lats', bodyArea: 'back', role: 'supporting' }],
    }),
  ).toEqual([
    { code: 'back', role: 'primary' },
    { code: 'core', role: 'supporting' },
  ])
})
