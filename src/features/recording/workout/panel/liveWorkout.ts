/*
 * Builds the live workout from its composables and shares it with the components inside the panel
 * through Vue's injection. The screen comes first and goes into each of the others; sound, rest,
 * current exercise and guide then build on one another, so the order of the calls matters.
 * Providing has to happen during a component's setup.
 */
import { inject, type InjectionKey, provide, shallowRef } from 'vue'
import type { WorkoutStartSource } from '@/contract/workouts/workoutCommand'
import type { SocialPort } from '@/features/social/host/socialHost'
import type { WorkoutSessionController } from '../session/workoutSessionController'
import type { RouteRecorder } from './routeRecorder'
import { useCurrentExercise } from './useCurrentExercise'
import { useGuidedExercise, type WantedGuide } from './useGuidedExercise'
import { useRecordingEnd } from './useRecordingEnd'
import { useSetWork } from './useSetWork'
import { useStartStages } from './useStartStages'
import { useWorkoutEnd } from './useWorkoutEnd'
import { useWorkoutRest } from './useWorkoutRest'
import { useWorkoutSound } from './useWorkoutSound'
import { useWorkoutStart } from './useWorkoutStart'
import { type AskStages, useWorkoutScreen } from './workoutScreen'

interface WorkoutHost {
  ask: AskStages
  storageKey: string
  social?: SocialPort
  recorder?: RouteRecorder
  wantedGuide: () => WantedGuide | undefined
  isLoaded: () => boolean
  opensElsewhere?: (source: WorkoutStartSource) => boolean
  onStarted: () => void
  onChanged: () => void
  celebrate?: () => void
}

function composeLiveWorkout(controller: WorkoutSessionController, host: WorkoutHost) {
  const screen = useWorkoutScreen(controller, host.ask, host.recorder)
  const sound = useWorkoutSound(screen)
  const rest = useWorkoutRest(screen, sound)
  const stages = useStartStages(screen)
  const current = useCurrentExercise(screen, rest)
  const guide = useGuidedExercise(screen, current, host)
  // Takes the guide's offer along with the host's callbacks, so the guide has to be composed
  // before it.
  const starting = useWorkoutStart(screen, stages, current, { ...host, offerGuide: guide.offer })
  // Reads the requested start and therefore follows it; it adds nothing to the returned object.
  useRecordingEnd(screen, starting.requested)
  return {
    ...screen,
    social: host.social,
    onChanged: host.onChanged,
    /** There while the screen holds the control for who can see the workout. */
    openVisibility: shallowRef<() => void>(),
    guide,
    sound,
    rest,
    stages,
    current,
    sets: useSetWork(screen, current, sound),
    starting,
    ending: useWorkoutEnd(screen, sound, host),
  }
}

/**
 * Derived from the composition, so a part added there is typed for the injecting components as
 * well.
 */
type LiveWorkout = ReturnType<typeof composeLiveWorkout>

/**
 * Not exported, so other modules reach the workout only through the two functions below.
 */
const liveWorkout: InjectionKey<LiveWorkout> = Symbol('liveWorkout')

/** Everything that the workout's screen can do, for the calling component and those inside it. */
export function provideLiveWorkout(controller: WorkoutSessionController, host: WorkoutHost): LiveWorkout {
  const workout = composeLiveWorkout(controller, host)
  provide(liveWorkout, workout)
  // Returned as well, because a component cannot inject what it provides itself.
  return workout
}

export function useLiveWorkout(): LiveWorkout {
  const workout = inject(liveWorkout)
  // Throwing here keeps undefined out of the return type, so callers need no check.
  if (!workout) throw new Error('This component belongs inside the workout panel.')
  return workout
}
