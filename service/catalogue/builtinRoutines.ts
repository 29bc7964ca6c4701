/*
 * Turns the rows of the routine table into finished routines, one frozen list for each language,
 * built on the first request and then kept. Each step is looked up in the exercise catalogue of
 * the same language, so a first call also builds that. Coverage is worked out from the resolved
 * exercises, and a row that doesn't fit throws, so no partial list is ever kept.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { mergeGuidanceVariant } from '@/contract/exercises/guidance'
import type { Prescription } from '@/contract/exercises/prescription'
import { deepFreeze } from '@/contract/programmes/deepFreeze'
import type { BuiltinRoutineRead } from '@/contract/workouts/routine'
import { builtinRoutineTable, type BuiltinRoutineFacts, type RoutineStep } from './builtinRoutineTable'
import { exercisesByCode } from './exerciseCatalogue'
import { routineCoverage } from './routineCoverage'

const routines = new Map<ContentLanguage, readonly BuiltinRoutineRead[]>()

/** The service's own routines, their exercises labelled in the person's language. */
export function builtinRoutines(locale: ContentLanguage): readonly BuiltinRoutineRead[] {
  const known = routines.get(locale)
  if (known) return known
  const built = deepFreeze(builtinRoutineTable.map((facts) => builtinRoutine(facts, locale)))
  routines.set(locale, built)
  return built
}

function builtinRoutine(facts: BuiltinRoutineFacts, locale: ContentLanguage): BuiltinRoutineRead {
  const { code, version, level, goal, minutes, en, de, steps } = facts
  const exercises = steps.map((step) => {
    const exercise = exercisesByCode(locale).get(step.exercise)
    // An exercise without a form of recording is refused as well, since the routine has to carry a
    // schema code.
    if (!exercise?.schema) throw new Error(`The routine ${code} has an unknown exercise, ${step.exercise}`)
    const variant = exercise.variants?.find((candidate) => candidate.code === step.variant)
    return {
      exerciseCode: exercise.code,
      ...(variant && { variant: variant.code }),
      label: exercise.label,
      schemaCode: exercise.schema.code,
      prescription: prescriptionOf(step),
      guidance: mergeGuidanceVariant(exercise.guidance, variant?.guidance),
    }
  })
  // Coverage is taken while the exercises still carry their guidance, which the returned routine
  // leaves out.
  const coverage = routineCoverage(exercises)
  if (!coverage.equipment) throw new Error(`The routine ${code} doesn’t say what it needs`)
  // The spread comes first so that the fields below win over it. The English texts are at the top
  // and the German ones under translations, whatever the locale.
  return {
    ...en,
    code,
    version,
    metadata: {
      translations: { de },
      experience: level,
      goal,
      equipment: coverage.equipment,
      approximateMinutes: minutes,
    },
    exercises: exercises.map(({ guidance: _guidance, ...exercise }) => exercise),
    origin: 'builtin',
    editable: false,
    source: { provider: 'builtin', code, version },
    coverage,
  }
}

function prescriptionOf(step: RoutineStep): Prescription {
  // A step with repetitions [8, 12] and three sets gives three entries, each with a range from 8
  // to 12 and no fixed value.
  const entry =
    'seconds' in step
      ? { values: [{ fieldCode: 'duration', value: step.seconds }] }
      : { values: [], ranges: [{ fieldCode: 'repetitions', lower: step.repetitions[0], upper: step.repetitions[1] }] }
  return {
    restSeconds: step.rest,
    ...(step.round && { supersetGroup: step.round }),
    entries: Array.from({ length: step.sets }, () => entry),
  }
}
