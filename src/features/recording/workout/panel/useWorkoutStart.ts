import { shallowRef, watch } from 'vue'
import { cardDefinition } from '@/contract/workouts/cardDefinition'
import { isUnstartedRouteSession } from '@/contract/workouts/liveExercise'
import type { WorkoutStartSource } from '@/contract/workouts/workoutCommand'
import { definitionOf } from '@/contract/workouts/workoutParts'
import { jsonEqual } from '@/foundation/storage/json'
import { addWorkoutExercises, type ExerciseChoice, swapWorkoutExercise } from '../exercises/exerciseList'
import type { CurrentExercise } from './useCurrentExercise'
import type { StartStages } from './useStartStages'
import type { WorkoutScreen } from './workoutScreen'

/** Starting a workout, and bringing more exercises into it. */
export function useWorkoutStart(
  { controller, live, stageBusy }: WorkoutScreen,
  stages: StartStages,
  current: CurrentExercise,
  {
    isLoaded,
    opensElsewhere,
    onStarted,
    offerGuide,
  }: {
    isLoaded: () => boolean
    /** Leads to the page that stands in for a workout which this device can't start. */
    opensElsewhere?: (source: WorkoutStartSource) => boolean
    onStarted: () => void
    offerGuide: () => void
  },
) {
  /** What a link asks for, until nothing else is under way. */
  const requested = shallowRef<WorkoutStartSource>()
  /** What a link asked for while another workout is live. */
  const offered = shallowRef<WorkoutStartSource>()

  async function start(source: WorkoutStartSource): Promise<void> {
    if (stageBusy.value || opensElsewhere?.(source) || !(await controller.startWorkout(source))) return
    offered.value = undefined
    if (await stages.askFor()) current.startClockWhenDue()
    onStarted()
    offerGuide()
  }

  watch(
    () => isLoaded() && controller.idle && requested.value,
    (source) => {
      if (!source) return
      requested.value = undefined
      const session = live.value
      if (session && jsonEqual(session.source, source)) return offerGuide()
      if (session && !isUnstartedRouteSession(session)) offered.value = source
      else void start(source)
    },
  )

  /** Until the server answers, which takes long without signal, the device's catalogue says what they record. */
  function describeNewExercises(): void {
    controller.edit((session) => {
      for (const exercise of session.exercises) {
        const known = !definitionOf(session, exercise) && controller.repository.exercise?.(exercise.exerciseCode)
        if (!known) continue
        const lacking = known.scaleFamilies.filter(
          (family) => !session.scales.some(({ familyCode }) => familyCode === family.familyCode),
        )
        session.definitions = [...session.definitions, cardDefinition(known)]
        session.scales = [...session.scales, ...lacking]
      }
    })
  }

  /** What the new exercises record decides what there is to ask. */
  async function saveAndAsk(keys: readonly string[]): Promise<void> {
    describeNewExercises()
    await controller.save()
    await stages.askFor(keys)
  }

  async function add(choices: readonly ExerciseChoice[]): Promise<void> {
    const keys = controller.edit((session) => addWorkoutExercises(session, choices)) ?? []
    if (!keys[0]) return
    void current.goTo(keys[0])
    await saveAndAsk(keys)
  }

  async function swap(exerciseKey: string, choice: ExerciseChoice): Promise<void> {
    if (controller.edit((session) => swapWorkoutExercise(session, exerciseKey, choice))) await saveAndAsk([exerciseKey])
    else await add([choice])
  }

  async function addOffered(): Promise<void> {
    const source = offered.value
    offered.value = undefined
    if (source?.kind === 'exercises')
      await add(source.exercises.map(({ exerciseCode, variant }) => ({ exerciseCode, variantCode: variant })))
  }

  return { requested, offered, start, add, swap, addOffered }
}
