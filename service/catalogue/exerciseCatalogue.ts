/*
 * Assembles the exercise catalogue of a language from the grouped facts, the translated texts and
 * the forms of recording. The result is frozen and kept, and the lookup by code is a second index
 * over the same exercise objects. Library order is worked out here too, from the order of the
 * category table and then the labels. Callers share what they get, so nobody may change it.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { ExerciseCategory, ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { deepFreeze } from '@/contract/programmes/deepFreeze'
import { sha256 } from '../storage/sha256'
import { textOf } from '../wording/texts'
import { categoryDomains, type CategoryCode } from './categories'
import { exerciseGroups } from './exerciseGroups'
import type { ExerciseFacts } from './exerciseGroup'
import { exerciseGuidance, exerciseVariants } from './exerciseGuidance'
import { fieldFacts, type FieldCode } from './fields'
import { recordingSchema, recordingSchemaFacts, type RecordingSchemaCode } from './recordingSchemas'
import { scaleFamily } from './scaleFamilies'

export interface ExerciseCatalogue {
  version: string
  exercises: ExerciseDefinition[]
  categories: ExerciseCategory[]
}

const catalogues = new Map<ContentLanguage, ExerciseCatalogue>()
const codeTables = new Map<ContentLanguage, ReadonlyMap<string, ExerciseDefinition>>()

/** What the service brings, before a person adds exercises of their own; built once for each language. */
export function exerciseCatalogue(locale: ContentLanguage): ExerciseCatalogue {
  const known = catalogues.get(locale)
  if (known) return known
  const content = { exercises: exerciseDefinitions(locale), categories: exerciseCategories(locale) }
  // The hash covers the texts and the order of the lists, so a changed label or another language
  // gives another version. It is taken before the version itself joins the content.
  const version = sha256(JSON.stringify(content)).slice(0, 32)
  const catalogue = deepFreeze({ version, ...content })
  catalogues.set(locale, catalogue)
  return catalogue
}

export function exercisesByCode(locale: ContentLanguage): ReadonlyMap<string, ExerciseDefinition> {
  const known = codeTables.get(locale)
  if (known) return known
  const table = new Map(exerciseCatalogue(locale).exercises.map((exercise) => [exercise.code, exercise]))
  codeTables.set(locale, table)
  return table
}

/** As the library lists them: by category, then by name. */
export function inLibraryOrder(
  locale: ContentLanguage,
): (first: ExerciseDefinition, second: ExerciseDefinition) => number {
  // Made once for each comparator instead of once for each comparison, and it sorts names by the
  // rules of the language.
  const { compare } = new Intl.Collator(locale)
  const categories = Object.keys(categoryDomains)
  const place = ({ categoryCode }: ExerciseDefinition) => categories.indexOf(categoryCode)
  // The names decide only when the places are equal and their difference is 0. Running is at place
  // 0 and strength at 5, so the difference of -5 puts every run first, whatever its name.
  return (first, second) => place(first) - place(second) || compare(first.label, second.label)
}

function exerciseCategories(locale: ContentLanguage): ExerciseCategory[] {
  return Object.entries(categoryDomains).map(([code, domain]) => ({
    code,
    label: textOf(locale, `exercise.categoryNames.${code}`),
    description: textOf(locale, `exercise.categoryDescriptions.${code}`),
    domain,
    custom: false,
  }))
}

function exerciseDefinitions(locale: ContentLanguage): ExerciseDefinition[] {
  const schemas = new Map<string, ExerciseDefinition['schema']>()
  // Many exercises have the same form; they share one.
  const schemaOf = (schema: RecordingSchemaCode, category: CategoryCode) => {
    // The category belongs in the key because the form is built for schema and category together;
    // with the schema alone, one sport would get the form of another.
    const key = `${schema} ${category}`
    const built = schemas.get(key) ?? recordingSchema(schema, locale, category)
    schemas.set(key, built)
    return built
  }
  return exerciseGroups
    .flatMap(({ exercises, ...shared }) =>
      Object.entries(exercises).map(([code, own]): ExerciseDefinition => {
        // The exercise's own facts replace those of the group field by field. Lists aren't merged,
        // so an exercise that names its supporting muscles has to name all of them.
        const facts: ExerciseFacts = { ...shared, ...own }
        // The entry kind falls back to the schema's usual one only if neither the group nor the
        // exercise sets it.
        const { category, schema, entryKind = recordingSchemaFacts(schema).entryKind } = facts
        const variants = exerciseVariants(code, facts, locale)
        return {
          code,
          label: textOf(locale, `exercise.names.${code}`),
          description: textOf(locale, `exercise.descriptions.${code}`),
          categoryCode: category,
          categoryLabel: textOf(locale, `exercise.categoryNames.${category}`),
          guidance: exerciseGuidance(code, facts),
          ...(variants.length > 0 && { variants }),
          custom: false,
          domain: categoryDomains[category],
          entryKind,
          schema: schemaOf(schema, category),
          scaleFamilies: scaleFamiliesOf(schema, locale),
          preferredScales: [],
          video: null,
        }
      }),
    )
    .sort(inLibraryOrder(locale))
}

export function scaleFamiliesOf(
  schema: RecordingSchemaCode,
  locale: ContentLanguage,
): ExerciseDefinition['scaleFamilies'] {
  const { instance = [], entry = [] } = recordingSchemaFacts(schema)
  // Fields without a scale give an empty list, which flatMap drops, so a form without graded
  // fields ends up with no families.
  const families = [...instance, ...entry].flatMap((field: FieldCode) => fieldFacts(field).scaleFamily ?? [])
  return families.map((family) => scaleFamily(family, locale))
}
