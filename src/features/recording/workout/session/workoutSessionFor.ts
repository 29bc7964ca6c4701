import { shallowReactive } from 'vue'
import type { RoutineCatalogue } from '@/contract/workouts/routinePage'
import type { DeviceStorage } from '@/foundation/storage/deviceStorage'
import { type WorkoutPort, WorkoutSessionController } from './workoutSessionController'

const controllers = new Map<string, WorkoutSessionController>()
const catalogues = new WeakMap<WorkoutPort, Promise<RoutineCatalogue>>()

// Another window's sets show here at once.
globalThis.addEventListener?.('storage', () => {
  for (const controller of controllers.values()) controller.follow()
})

/** The one controller of a storage key. It outlives every screen, and so do its retries. */
export function workoutSessionFor(
  repository: WorkoutPort,
  storage: DeviceStorage | undefined,
  storageKey: string,
): WorkoutSessionController {
  const known = controllers.get(storageKey)
  if (known?.repository === repository) return known
  known?.dispose()
  const controller = shallowReactive(
    new WorkoutSessionController(repository, storage, storageKey, () => crypto.randomUUID()),
  )
  controllers.set(storageKey, controller)
  return controller
}

/** One read for each repository; a failed one is forgotten. */
export function cachedCatalogue(repository: WorkoutPort): Promise<RoutineCatalogue> {
  const known = catalogues.get(repository)
  if (known) return known
  const catalogue = repository.loadCatalogue()
  catalogues.set(repository, catalogue)
  catalogue.catch(() => catalogues.delete(repository))
  return catalogue
}
