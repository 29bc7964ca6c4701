/*
 * Checks the assembled catalogue, the facts it is built from and the plans that refer to it. Codes
 * are compared with the message keys, so an exercise, field or name that exists on one side only
 * fails. Other checks go through routines, climbing sessions and programmes and ask whether their
 * prescriptions could be recorded. Many of them collect the offending codes and expect an empty
 * list, so that one failure names them all.
 */
import { describe, expect, it } from 'vitest'
import { equipmentAlternativesIssue } from '@/contract/exercises/equipment'
import {
  ExerciseCategorySchema,
  ExerciseDefinitionSchema,
  type ExerciseDefinition,
} from '@/contract/exercises/exerciseDefinition'
import { FieldScope, FieldValueKind, type FieldValue } from '@/contract/exercises/exerciseFields'
import { variantGuidances } from '@/contract/exercises/guidance'
import type { Prescription } from '@/contract/exercises/prescription'
import { climbingSessionTemplates, templateExercises } from '@/contract/programmes/climbingTemplates'
import { ProgrammeWorkout, programmeWorkoutExercises } from '@/contract/programmes/trainingProgrammes'
import { supportsLiveWorkout } from '@/contract/workouts/liveExercise'
import { BuiltinRoutineReadSchema } from '@/contract/workouts/routine'
import {
  exerciseCategoryNameKeys,
  exerciseFieldNameKeys,
  exerciseNameKeys,
  exerciseSchemaNameKeys,
  exerciseVariantNameKeys,
} from '@/messages/codes/exerciseKeys'
import { builtinRoutines } from './builtinRoutines'
import { exerciseCatalogue, exercisesByCode } from './exerciseCatalogue'
import type { ExerciseFacts } from './exerciseGroup'
import { exerciseGroups } from './exerciseGroups'
import { exerciseGuides } from './exerciseGuides'
import { recordingSchemas } from './recordingSchemas'
import { scaleFamily } from './scaleFamilies'

const sorted = (codes: Iterable<string>) => [...codes].sort()
const keysOf = (table: object) => sorted(Object.keys(table))

/** What a plan asks for that a recording of the exercise could not hold. */
function unrecordable(exercise: ExerciseDefinition, { values = [], entries = [] }: Prescription): string[] {
  // The field must exist in the exercise's form and have the same scope. A categorical field
  // without listed options takes any value, one with options only their codes, and every other
  // kind needs a number.
  const holds = (scope: FieldScope, { fieldCode, value }: FieldValue) => {
    const field = exercise.schema?.fields.find(({ code }) => code === fieldCode)
    if (field?.scope !== scope) return false
    if (field.valueKind !== FieldValueKind.Categorical) return typeof value === 'number'
    return field.options.length === 0 || field.options.some(({ code }) => code === value)
  }
  // A range is tried through its lower bound, as if that were a plain value of the entry.
  return [
    ...values.filter((value) => !holds(FieldScope.Instance, value)),
    ...entries
      .flatMap((entry) => [
        ...entry.values,
        ...(entry.ranges ?? []).map(({ fieldCode, lower }) => ({ fieldCode, value: lower })),
      ])
      .filter((value) => !holds(FieldScope.Entry, value)),
  ].map(({ fieldCode }) => `${exercise.code} ${fieldCode}`)
}

describe.each(['en', 'de'] as const)('the catalogue in %s', (locale) => {
  const { exercises, categories } = exerciseCatalogue(locale)

  it('has each exercise, variant and category once, as the contract wants it', () => {
    exercises.forEach((exercise) => expect(() => ExerciseDefinitionSchema.parse(exercise), exercise.code).not.toThrow())
    categories.forEach((category) => ExerciseCategorySchema.parse(category))
    // The codes aren't made unique before the comparison, so a duplicate makes the list longer
    // than the keys and fails.
    expect(sorted(exercises.map(({ code }) => code))).toEqual(keysOf(exerciseNameKeys))
    expect(sorted(categories.map(({ code }) => code))).toEqual(keysOf(exerciseCategoryNameKeys))
    const variants = exercises.flatMap((exercise) =>
      (exercise.variants ?? []).map((variant) => `${exercise.code}.${variant.code}`),
    )
    expect(sorted(variants)).toEqual(keysOf(exerciseVariantNameKeys))
  })

  it('leaves no message key untranslated', () => {
    const texts = JSON.stringify([exercises, categories, recordingSchemas(locale), builtinRoutines(locale)])
    // Finds quoted strings that consist wholly of words joined by dots, such as
    // "exercise.names.row". Ordinary text with a space in it doesn't match, and match answers null
    // when nothing is found.
    expect(texts.match(/"[a-zA-Z]+(\.\w+)+"/g)).toBeNull()
  })

  it('has routines that the contract and their exercises can hold', () => {
    for (const routine of builtinRoutines(locale)) {
      BuiltinRoutineReadSchema.parse(routine)
      expect(routine.coverage.unmappedExerciseCount).toBe(0)
    }
  })
})

it('records every field of every schema', () => {
  const schemas = recordingSchemas('en')
  expect(sorted(schemas.map(({ code }) => code))).toEqual(keysOf(exerciseSchemaNameKeys))
  const fields = schemas.flatMap((schema) => schema.fields.map(({ code }) => code))
  // Schemas share fields, so here the codes are made unique; that none repeats within one schema
  // is checked in the loop below.
  expect(sorted(new Set(fields))).toEqual(keysOf(exerciseFieldNameKeys))
  for (const { code, primaryFieldCode, fields: own } of schemas) {
    expect(new Set(own.map((field) => field.code)).size, code).toBe(own.length)
    expect(own.map((field) => field.code)).toContain(primaryFieldCode)
  }
})

it('explains and can record whatever routines, climbing sessions and programmes ask for', () => {
  const planned = [
    ...builtinRoutines('en').flatMap((routine) => routine.exercises),
    ...climbingSessionTemplates.flatMap(templateExercises),
    ...Object.values(ProgrammeWorkout).flatMap((workout) => programmeWorkoutExercises(workout, 2)),
  ]
  // An exercise that is missing, has no instructions or doesn't support a live workout is reported
  // by its code alone. Otherwise each value that its form can't hold is reported with the field.
  const problems = planned.flatMap(({ exerciseCode, prescription }) => {
    const exercise = exercisesByCode('en').get(exerciseCode)
    const isUsable = exercise?.guidance?.instructions && supportsLiveWorkout(exerciseCode, exercise.schema?.code)
    if (!exercise || !isUsable) return [exerciseCode]
    return unrecordable(exercise, prescription ?? {})
  })
  expect([...new Set(problems)]).toEqual([])
})

it('says consistently what an exercise needs', () => {
  const { exercises } = exerciseCatalogue('en')
  for (const exercise of exercises) {
    for (const guidance of variantGuidances(exercise)) {
      // The expected undefined means that there is no issue. The code is passed along so that a
      // failure tells which exercise it concerns.
      expect(equipmentAlternativesIssue(guidance?.equipment, guidance?.equipmentAlternatives), exercise.code).toBe(
        undefined,
      )
    }
  }
})

it('explains every exercise with steps and tips in both languages', () => {
  // Asks for at least three steps and one tip, none of them blank.
  const isExplained = ({ steps, tips }: { steps: readonly string[]; tips: readonly string[] }) =>
    steps.length >= 3 && tips.length > 0 && [...steps, ...tips].every((line) => line.trim())
  const unexplained = keysOf(exerciseNameKeys).filter((code) => {
    const guide = exerciseGuides[code]
    return !guide || !isExplained(guide.en) || !isExplained(guide.de)
  })
  expect(unexplained).toEqual([])
  // Variants may have a guide of their own, under the exercise's code and theirs joined by a dot,
  // but needn't. A guide for any other code fails, such as one left behind after a renaming.
  const known = new Set([...keysOf(exerciseNameKeys), ...keysOf(exerciseVariantNameKeys)])
  expect(Object.keys(exerciseGuides).filter((code) => !known.has(code))).toEqual([])
})

describe('the facts about the exercises', () => {
  // Joins the facts of group and exercise as the catalogue does, the exercise's own winning, so
  // that the checks see what it is built from.
  const facts = exerciseGroups.flatMap(({ exercises, ...shared }) =>
    Object.entries(exercises).map(([code, own]): [string, ExerciseFacts] => [code, { ...shared, ...own }]),
  )
  const codesWhere = (isWrong: (facts: ExerciseFacts, code: string) => boolean) =>
    facts.filter(([code, own]) => isWrong(own, code)).map(([code]) => code)

  it('count no repetitions where a position is held', () => {
    const counted = ['strength_set', 'bodyweight_set']
    expect(codesWhere(({ force, schema }) => force === 'static' && counted.includes(schema))).toEqual([])
  })

  it('give each muscle one role', () => {
    expect(codesWhere(({ primary, supporting }) => supporting.some((muscle) => primary.includes(muscle)))).toEqual([])
  })

  it.each([
    ['barbell', 'barbell'],
    ['dumbbell', 'dumbbell'],
    ['kettlebell', 'kettlebell'],
    ['cable', 'cable_machine'],
    ['smith', 'smith_machine'],
    ['band', 'resistance_band'],
    ['suspension', 'suspension_trainer'],
    ['ring', 'gym_rings'],
  ] as const)('need what the name says: %s', (word, type) => {
    // Compares whole parts of the code between underscores: "ring" is found in "ring_row" but not
    // in "hamstring_curl".
    const isNamed = (code: string) => code.split('_').includes(word)
    // Flattening opens up the alternatives, so it is enough that the piece is one of several that
    // will do. Equipment of null counts as not naming it.
    expect(codesWhere(({ equipment }, code) => isNamed(code) && !equipment?.flat().includes(type))).toEqual([])
  })
})

it('changes its version with its words', () => {
  expect(exerciseCatalogue('en').version).not.toBe(exerciseCatalogue('de').version)
  // Compares identity, not content: a second call has to return the kept catalogue instead of
  // building another.
  expect(exerciseCatalogue('en')).toBe(exerciseCatalogue('en'))
})

describe('climbing grades', () => {
  it('rise along every scale', () => {
    const families = [scaleFamily('route_grade', 'en'), scaleFamily('boulder_grade', 'en')]
    for (const { scaleCode, values } of families.flatMap(({ scales }) => scales)) {
      const numbers = values.map(({ value }) => value)
      // Removing repeats and sorting changes nothing only if the numbers already rise strictly.
      // For 10, 12, 12 the right side is 10, 12, and the test fails.
      expect(numbers, scaleCode).toEqual([...new Set(numbers)].sort((first, second) => first - second))
    }
  })

  // Each grade belongs to the scale at the same position in the family, so reordering a family's
  // scales means reordering these rows.
  it.each([
    ['route_grade', ['5a', 'V+', '5.7', '15']],
    ['route_grade', ['6a', 'VI+', '5.10a', '18']],
    ['route_grade', ['7a', 'VIII', '5.11d', '24']],
    ['route_grade', ['8b', 'X', '5.13d', '31']],
    ['route_grade', ['9a', 'XI', '5.14d', '35']],
    ['boulder_grade', ['6A', 'V3']],
    ['boulder_grade', ['7A', 'V6']],
    ['boulder_grade', ['8A', 'V11']],
    ['boulder_grade', ['8C+', 'V16']],
  ] as const)('of the family %s correspond: %s', (family, grades) => {
    const values = scaleFamily(family, 'en').scales.map(
      (scale, index) => scale.values.find(({ label }) => label === grades[index])?.value,
    )
    // A label that its scale lacks gives undefined. If all were lacking they would still agree
    // with each other, so the common value has to be a number.
    expect(new Set(values)).toEqual(new Set([expect.any(Number)]))
    expect(new Set(values).size).toBe(1)
  })
})
