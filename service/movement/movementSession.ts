/*
 * Turns a stored training into the session that a read shows. toMovementSession works out the
 * category, the energy, the distance and the metrics, and lets exerciseIn render the single
 * exercises. Labels and units come from the SessionContext at the time of reading, not from the
 * recording. An exercise without a definition disappears from the list, yet its distance still
 * counts towards the session's.
 */
import type { z } from 'zod'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import type { MovementSessionSchema } from '@/contract/reads/movement'
import { TargetMetric } from '@/contract/records/target'
import { clamp, meanOfKnown, sum } from '@/foundation/numbers/statistics'
import { exactly, workspaceValue } from '../snapshot/workspaceValue'
import { clip, textOf } from '../wording/texts'
import { exerciseMinutes, numbersOf, totalOf } from './fieldNumbers'
import { recordedValue } from './recordedValue'
import { sessionEnergy } from './sessionEnergy'
import { instanceIdOf, type RecordedExercise, type Training } from './trainings'

/** What the sessions of one person are shown with. */
export interface SessionContext {
  readonly locale: ContentLanguage
  /**
   * Keyed by exercise code. A recording may name a code that is missing here, so lookups have to
   * allow for undefined.
   */
  readonly exercises: ReadonlyMap<string, ExerciseDefinition>
  readonly weight: number | null
}

type Session = z.input<typeof MovementSessionSchema>

/**
 * The limits cut the end of a list without a sign of it. This one applies after unknown exercises
 * are dropped, so they take up no place.
 */
const exercisesInView = 80
const valuesInView = 20
const metresInKilometre = 1000

/** As a session tells them: a hold of 20 seconds is not 0 minutes, and nothing lasts longer than a day. */
export const wholeMinutes = (minutes: number | null): number | null =>
  minutes === null ? null : clamp(Math.round(minutes), 1, 1440)

/**
 * Gives a list of one or none, so that flatMap in toMovementSession leaves out what cannot be
 * shown.
 */
function exerciseIn(training: Training, recorded: RecordedExercise, context: SessionContext) {
  const exercise = context.exercises.get(recorded.exerciseCode)
  // An exercise of the person's own may have been deleted since.
  if (!exercise) return []
  const { activeEnergy } = recorded
  const minutes = exerciseMinutes(recorded)
  const valueOf = (value: FieldValue) => recordedValue(exercise, value, context.locale)
  // A variant that the definition does not have is shown as none, with neither its code nor a
  // label.
  const variant = exercise.variants?.find(({ code }) => code === recorded.variant)
  // The recorded energy is spread after lower and upper, so the value serves as both bounds only
  // where the recording brings none: 120 alone becomes 120 to 120. Descriptions, labels and notes
  // that come out empty become null.
  return [
    {
      id: String(instanceIdOf(training.id, recorded)),
      exerciseCode: exercise.code,
      ...(exercise.schema && {
        schemaCode: exercise.schema.code,
        schemaFields: exercise.schema.fields.map(({ code, scaleFamilyCode }) => ({ code, scaleFamilyCode })),
      }),
      label: exercise.label,
      description: clip(recorded.description ?? '', 3000) || null,
      ...(recorded.location && { location: recorded.location }),
      durationMinutes: wholeMinutes(minutes),
      perceivedExertion: meanOfKnown(numbersOf(recorded, 'perceived_exertion')),
      videoUrl: exercise.video?.url ?? null,
      videoTitle: exercise.video?.title ?? null,
      domain: exercise.domain,
      variantCode: variant?.code ?? null,
      variantLabel: variant?.label ?? null,
      energy: activeEnergy
        ? workspaceValue({ lower: activeEnergy.value, upper: activeEnergy.value, ...activeEnergy }, 'kcal')
        : null,
      values: recorded.values.slice(0, valuesInView).map(valueOf),
      entries: recorded.entries.map(({ label, notes, values }) => ({
        label: label?.trim() || null,
        note: clip(notes ?? '', 3000) || null,
        values: values.slice(0, valuesInView).map(valueOf),
      })),
    },
  ]
}

export function toMovementSession(training: Training, context: SessionContext): Session {
  const { id, at, body } = training
  const { title, notes, domain, durationMinutes, details } = body.data
  // A workout that begins with a practice is none.
  const known = details.exercises.flatMap(({ exerciseCode }) => context.exercises.get(exerciseCode) ?? [])
  // Where no exercise shares the session's domain, the first known one decides; with none known,
  // the label falls back to the general wording below.
  const category = known.find((exercise) => exercise.domain === domain) ?? known[0]
  const { energy, estimated, explanation } = sessionEnergy(training, context)
  // The steps of a loaded carry are no way that somebody went.
  const ways = details.exercises.filter(
    ({ exerciseCode }) => context.exercises.get(exerciseCode)?.schema?.code !== 'loaded_distance',
  )
  // Added up in metres and turned into kilometres for the metric: 5000 and 400 give 5.4. An
  // exercise that tells no distance adds nothing, and a sum of 0 yields no metric.
  const metres = sum(ways.map((exercise) => totalOf(exercise, 'distance') ?? 0))
  const exercises = details.exercises.flatMap((exercise) => exerciseIn(training, exercise, context))
  // Sitting still takes nothing on top of the energy at rest.
  const activeEnergy = energy && energy.value > 0 ? workspaceValue(energy, 'kcal') : null
  // Optional keys are left out altogether, while others are sent as null. Elapsed minutes are
  // compared with undefined and the duration with null, so a 0 survives in both. The explanation
  // of the energy is passed on even where no energy is shown; the mark that it is estimated needs
  // one.
  return {
    id: String(id),
    title: clip(title, 180),
    description: clip(notes ?? '', 3000) || clip(title, 180),
    occurredAt: at,
    categoryLabel: category?.categoryLabel ?? textOf(context.locale, 'common.movement'),
    ...(details.elapsedMinutes === undefined ? {} : { elapsedMinutes: details.elapsedMinutes }),
    durationMinutes,
    ...(details.heartRate && { workoutHeartRate: details.heartRate }),
    activeEnergy,
    ...(activeEnergy && estimated && { activeEnergyEstimated: true }),
    ...(explanation && { activeEnergyExplanation: explanation }),
    metrics: [
      ...(durationMinutes === null
        ? []
        : [{ code: TargetMetric.Duration, quantity: workspaceValue(exactly(durationMinutes), 'min') }]),
      ...(metres > 0
        ? [{ code: TargetMetric.Distance, quantity: workspaceValue(exactly(metres / metresInKilometre), 'km') }]
        : []),
      ...(activeEnergy ? [{ code: TargetMetric.ActiveEnergy, quantity: activeEnergy }] : []),
    ],
    exercises: exercises.slice(0, exercisesInView),
    planItemId: details.planItemId === undefined ? null : String(details.planItemId),
    source: body.source,
  }
}
