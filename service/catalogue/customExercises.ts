/*
 * Checks and stores the exercises that a person makes, and reads them back in the shape that the
 * catalogue's own exercises have. Saving refuses unknown codes before anything is written, so
 * reading can look up category and form without checking again. The public code is derived from
 * the id of the stored record and isn't part of its body.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { CustomExercise } from '@/contract/exercises/exerciseRecords'
import { BodyAreaRole, type ExerciseGuidance } from '@/contract/exercises/guidance'
import { isMuscleCode } from '@/contract/records/muscles'
import { Refusal } from '../http/refusal'
import { kind, type Workspace } from '../storage/workspace'
import { clip, textOf } from '../wording/texts'
import { categoryDomains, type CategoryCode } from './categories'
import { scaleFamiliesOf } from './exerciseCatalogue'
import { muscleAreas } from './muscleAreas'
import { isRecordingSchemaCode, recordingSchema, type RecordingSchemaCode } from './recordingSchemas'

/**
 * Holds codes instead of labels, so that the same record can be shown in whichever language is
 * asked for when reading.
 */
interface StoredExercise extends Pick<CustomExercise, 'name' | 'description' | 'entryKind'> {
  category: CategoryCode
  schema: RecordingSchemaCode
  muscles: ExerciseGuidance['muscles']
}

const customExerciseKind = kind<StoredExercise>('custom_exercise')
const codeOf = (id: number) => `custom_${id}`
/**
 * Asks for own keys only, so inherited names such as "toString" don't pass as categories.
 */
const isCategoryCode = (code: string): code is CategoryCode => Object.hasOwn(categoryDomains, code)

/** Answers the new exercise's code. */
export function addCustomExercise(workspace: Workspace, exercise: Omit<CustomExercise, 'requestId'>): string {
  const { name, description, entryKind, categoryCode: category, schemaCode: schema } = exercise
  if (!isCategoryCode(category)) throw new Refusal(422, `There is no category "${category}".`)
  if (!isRecordingSchemaCode(schema)) throw new Refusal(422, `There is no way of recording called "${schema}".`)
  // Missing muscles count as an empty list. The body area is looked up here and stored with the
  // muscle, so a later change to the area table doesn't reach exercises already saved.
  const muscles = (exercise.muscles ?? []).map(({ code, role }) => {
    if (!isMuscleCode(code)) throw new Refusal(422, `There is no muscle "${code}".`)
    return { code, bodyArea: muscleAreas[code], role }
  })
  return codeOf(
    workspace.add(customExerciseKind, workspace.now, { name, description, entryKind, category, schema, muscles }),
  )
}

function guidanceOf(muscles: ExerciseGuidance['muscles']): ExerciseGuidance | null {
  if (muscles.length === 0) return null
  // Each area appears once, in the order in which the muscles first name it. One primary muscle is
  // enough to make its area primary: a primary and a supporting muscle of the same area give one
  // primary area.
  const bodyAreas = [...new Set(muscles.map(({ bodyArea }) => bodyArea))].map((code) => {
    const isPrimary = muscles.some(({ bodyArea, role }) => bodyArea === code && role === BodyAreaRole.Primary)
    return { code, role: isPrimary ? BodyAreaRole.Primary : BodyAreaRole.Supporting }
  })
  return { difficulty: null, bodyAreas, muscles, visualization: null, equipment: null, instructions: null }
}

/** The exercises that the person made, the oldest first. */
export const customExercises = (workspace: Workspace, locale: ContentLanguage): ExerciseDefinition[] =>
  workspace
    .list(customExerciseKind)
    .map(({ id, body: { name, description, entryKind, category, schema, muscles } }) => ({
      code: codeOf(id),
      label: name,
      description: clip(description, 1000) || name,
      categoryCode: category,
      categoryLabel: textOf(locale, `exercise.categoryNames.${category}`),
      guidance: guidanceOf(muscles),
      custom: true,
      domain: categoryDomains[category],
      entryKind,
      // Whoever picks a form by hand gets all of it, whatever the sport.
      schema: recordingSchema(schema, locale),
      scaleFamilies: scaleFamiliesOf(schema, locale),
      preferredScales: [],
      video: null,
    }))
