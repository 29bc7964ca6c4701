/*
 * Turns recorded exercises into the form in which another person may see them. Each value is
 * checked against its field's definition, which leaves out free text and body measurements, and a
 * route is added only if the owner shares routes, without the stretches near its ends. It also
 * builds the refs by which an occurrence can be asked for again, and these must come out the same
 * each time.
 */
import { enduranceSportForExercise } from '@/contract/endurance/sports'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import type { SharedSession, SharedValue } from '@/contract/social/socialReads'
import { type GeographicPoint, haversineMetres } from '@/foundation/training/routeGeometry'
import { exercisesByCode } from '../catalogue/exerciseCatalogue'
import { activitySeries } from '../endurance/activity/activitySeries'
import { lacksStretch } from '../endurance/activity/measuredActivity'
import { timesOf } from '../endurance/enduranceActivities'
import { totalOf } from '../movement/fieldNumbers'
import { recordsSetBy } from '../movement/personalRecords'
import { recordedValue } from '../movement/recordedValue'
import { instanceIdOf, type RecordedExercise, type Training } from '../movement/trainings'
import type { Access } from './access'
import type { Circle } from './circle'

const hiddenMetres = 250
const mostPoints = 64

/**
 * A route without any point within 250 m of its start or its end, as the crow flies: a warm-up round the block, or a
 * lap that passes the door again, would give the address away just as well.
 */
function sharedRoute(
  samples: readonly { latitude: number | null; longitude: number | null }[],
): [number, number][] | null {
  // Samples without a position go first, so that the ends below are the first and last places
  // actually known.
  const points = samples.flatMap(({ latitude, longitude }): GeographicPoint[] =>
    latitude === null || longitude === null ? [] : [{ latitude, longitude }],
  )
  const ends = [...points.slice(0, 1), ...points.slice(-1)]
  const kept = points.filter((point) => ends.every((end) => haversineMetres(point, end) >= hiddenMetres))
  // Rounding up keeps the result within 64 points: 200 points give step 4 and leave 50, while 65
  // give step 2 and leave 33. With no points the step is 0, but the filter then has nothing to run
  // on. Fewer than two points make no line, hence null.
  const step = Math.ceil(kept.length / mostPoints)
  const thinned = kept.filter((_, index) => index % step === 0)
  return thinned.length < 2 ? null : thinned.map(({ latitude, longitude }) => [latitude, longitude])
}

/** What the body did rather than the person. */
const privateFields = ['average_heart_rate', 'maximum_heart_rate', 'total_energy']

/** An exercise is counted among its like only: its place in the workout would tell of others that aren't shared. */
export function occurrenceRefOf({ id, body }: Training, exercise?: RecordedExercise): string {
  // Without an exercise the ref stands for the whole training.
  if (!exercise) return String(id)
  const { exerciseCode, number } = exercise
  // If training 12 has squats as its exercises 1 and 3, the second is '12-1-squat', which doesn't
  // show that something lies between them. The cut at 80 characters does no harm to comparisons,
  // as both sides are built here.
  const before = body.data.details.exercises.filter((one) => one.exerciseCode === exerciseCode && one.number < number)
  return `${id}-${before.length}-${exerciseCode}`.slice(0, 80)
}

/** What was done, in the viewer's language. Titles, notes and places stay with the owner. */
export function sharedExercises(
  circle: Circle,
  { owner, workspace, exercises, comparableOf }: Access,
  training: Training,
  seen: readonly RecordedExercise[],
): SharedSession['exercises'] {
  // The language comes from the viewer's workspace, the records from the one in the access.
  const { locale } = circle.workspace.person()
  // Worked out once for the whole training; each exercise below picks its own by instance id.
  const bests = recordsSetBy(workspace, training.id, { locale, exercises, weight: null }, comparableOf)
  return seen.flatMap((exercise) => {
    const { exerciseCode, variant = null } = exercise
    // The catalogue in the viewer's language comes first, then the exercises of the access, which
    // can hold ones the catalogue lacks. Without any definition the values couldn't be checked, so
    // the exercise is left out.
    const definition = exercisesByCode(locale).get(exerciseCode) ?? exercises.get(exerciseCode)
    if (!definition) return []
    const shared = (values: readonly FieldValue[]) =>
      values.flatMap(({ fieldCode, value }): SharedValue[] => {
        const field = definition.schema?.fields.find(({ code }) => code === fieldCode)
        // Text passes only if it is the code of one of the field's options; anything typed freely
        // is dropped.
        const isFreeText = typeof value === 'string' && !field?.options.some(({ code }) => code === value)
        if (!field || isFreeText || privateFields.includes(fieldCode)) return []
        // Option codes and numbers on a scale mean little by themselves, so they get wording.
        // Other values go out with just their unit.
        const isWorded = typeof value === 'string' || Boolean(field.scaleFamilyCode)
        const displayValue = isWorded ? recordedValue(definition, { fieldCode, value }, locale).display : undefined
        return [{ field: fieldCode, label: field.label, value, unit: field.unitSymbol, displayValue }]
      })
    // A function, so that the series is read only for an endurance exercise whose owner shares
    // routes.
    const samples = () => activitySeries(workspace, instanceIdOf(training.id, exercise)).samples
    return {
      occurrenceRef: occurrenceRefOf(training, exercise),
      exerciseCode,
      categoryCode: definition.categoryCode,
      schemaCode: definition.schema?.code ?? 'none',
      label: definition.label,
      variantCode: variant,
      variantLabel: definition.variants?.find(({ code }) => code === variant)?.label ?? null,
      values: shared(exercise.values),
      entries: exercise.entries.map(({ values }, position) => ({ position, values: shared(values) })),
      bests: bests
        .filter(({ instanceId }) => instanceId === instanceIdOf(training.id, exercise))
        .map(({ kind, value }) => ({ kind, exerciseCode, value, unit: null })),
      activity: enduranceSportForExercise(exerciseCode) && {
        distanceMeters: totalOf(exercise, 'distance'),
        ...timesOf({ training, exercise }),
        lacksStretch: lacksStretch(training.body, exercise),
        elevationGainMeters: totalOf(exercise, 'elevation_gain'),
        route: owner.profile.shareRoutes ? sharedRoute(samples()) : null,
      },
    }
  })
}
