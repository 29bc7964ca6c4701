/*
 * Loads saved routines page by page, along with built-in ones, and narrows them by filters kept in
 * the address. Scope, built-in code and the delayed search text go to the repository, while
 * muscles, areas, equipment, exercises, goals and difficulty are applied to what has been loaded.
 * Each answer also brings the catalogue, from which the exercise filter takes the codes it offers.
 * What passes is split into favourites and the rest, and a watcher asks for further pages as long
 * as no saved routine is left to show.
 */
import { refDebounced } from '@vueuse/core'
import { computed, reactive, shallowRef, watch } from 'vue'
import { muscleCodes } from '@/body3d/viewer/muscles/muscleCatalogue'
import { equipmentCodes } from '@/contract/exercises/equipment'
import { bodyAreaCodes, BodyAreaRole, experienceLevels } from '@/contract/exercises/guidance'
import { type BuiltinRoutineRead, RoutineGoal, type SavedRoutine } from '@/contract/workouts/routine'
import type { RoutineCatalogue } from '@/contract/workouts/routinePage'
import type { RoutinesCache } from '@/core/store/routinesCache'
import { usePagedLoader } from '@/foundation/async/usePagedLoader'
import { useFavorites } from '@/foundation/kit/buttons/favorites'
import { type RoutineScope } from '../browse/movementLibraryQuery'
import { matchesCoverageFilter, matchesRoutineMetadata, routineHasExercises } from '../browse/routineFilters'
import { useQueryFilters } from '../browse/useQueryFilters'
import { movementExercises } from './routineDraft'
import { routineKey } from './routineTexts'

export type RoutinesPort = Pick<RoutinesCache, 'loadRoutines' | 'saveRoutine'>

/** Inside an exercise's page the keys must not collide with the page's own. */
export const embeddedPrefix = 'routine.'
const searchDelayMilliseconds = 250

/**
 * The catalogue comes as a function because it arrives only with the first page, after the filter
 * has been set up.
 */
function useRoutineFilter(exerciseCode: string | undefined, catalogue: () => RoutineCatalogue | undefined) {
  const { query, values, selectedTags, tags, update } = useQueryFilters(
    muscleCodes,
    'muscle',
    exerciseCode && embeddedPrefix,
  )
  const roles = tags([BodyAreaRole.Supporting], 'muscleRole')
  // Any other value in the address, or none, counts as 'all'.
  const scope = computed((): RoutineScope =>
    values.value.scope === 'builtin' || values.value.scope === 'mine' ? values.value.scope : 'all',
  )
  return reactive({
    search: query,
    muscles: selectedTags,
    supporting: computed({
      // The switch is kept in the address as a tag list with one possible value: on while the list
      // holds it, off when it is empty.
      get: () => roles.value.length > 0,
      set: (counted) => (roles.value = counted ? [BodyAreaRole.Supporting] : []),
    }),
    equipment: tags<string>(equipmentCodes, 'equipment'),
    areas: tags<string>(bodyAreaCodes, 'area'),
    goals: tags<string>(Object.values(RoutineGoal), 'goal'),
    difficulty: tags<string>(experienceLevels, 'difficulty'),
    exercises: tags(() => movementExercises(catalogue()).map((exercise) => exercise.exerciseCode), 'exercise'),
    builtInCode: computed(() =>
      scope.value === 'builtin' && typeof values.value.builtInCode === 'string' ? values.value.builtInCode : undefined,
    ),
    scope,
    update,
    // 'all' is stored as no value. Goal, difficulty and built-in code have an effect only in the
    // built-in scope, so leaving it clears them in the same update.
    chooseScope: (chosen: RoutineScope) =>
      update({
        scope: chosen === 'all' ? undefined : chosen,
        ...(chosen !== 'builtin' && { goal: undefined, difficulty: undefined, builtInCode: undefined }),
      }),
  })
}
export type RoutineFilter = ReturnType<typeof useRoutineFilter>

/** The saved and built-in routines that pass the filters in the address, favourites first. */
export function useRoutineLibrary(repository: RoutinesPort, exerciseCode: string | undefined) {
  const favorites = useFavorites()
  const catalogue = shallowRef<RoutineCatalogue>()
  const builtIns = shallowRef<BuiltinRoutineRead[]>([])
  const filter = useRoutineFilter(exerciseCode, () => catalogue.value)
  // The repository gets the text only after typing has paused for 250 ms, not at each letter.
  const search = refDebounced(
    computed(() => filter.search),
    searchDelayMilliseconds,
  )

  const saved = usePagedLoader(async (after: string | undefined, signal) => {
    const { scope, builtInCode } = filter
    const page = await repository.loadRoutines({ scope, builtInCode, search: search.value, after, catalogue: true })
    // An aborted request can still be answered. Without this check its catalogue and built-in
    // routines could replace those of a newer one.
    if (!signal.aborted) {
      catalogue.value = page.catalogue
      builtIns.value = page.builtIns ?? []
    }
    return { items: page.routines, next: page.nextCursor }
  })

  // Takes the muscle choice as arguments, not from the filter, so that count() can try out a
  // choice that has not been made.
  function visible(muscles: readonly string[], supporting: boolean) {
    const { scope, areas, equipment, goals, difficulty } = filter
    // Inside an exercise's page that exercise takes the place of the exercise filter.
    const passes = (routine: SavedRoutine | BuiltinRoutineRead) =>
      matchesCoverageFilter(routine.coverage, { muscles, supporting, areas, equipment }) &&
      routineHasExercises(routine, exerciseCode ? [exerciseCode] : filter.exercises)
    // Goals and difficulty are ignored in scope 'all', and in scope 'mine' no built-in routine
    // fits.
    const fits = (routine: BuiltinRoutineRead) =>
      scope === 'all' || (scope === 'builtin' && matchesRoutineMetadata(routine, goals, difficulty))
    return {
      saved: scope === 'builtin' ? [] : (saved.data ?? []).filter(passes),
      builtIns: builtIns.value.filter(passes).filter(fits),
    }
  }

  const shown = computed(() => visible(filter.muscles, filter.supporting))
  const groups = computed(() =>
    [true, false].map((liked) => {
      // Boolean() turns a missing favourites store into false. A bare undefined would equal
      // neither true nor false, and the routine would vanish from both groups.
      const belongs = (routine: SavedRoutine | BuiltinRoutineRead) =>
        Boolean(favorites?.has('routine', routineKey(routine))) === liked
      return { saved: shown.value.saved.filter(belongs), builtIns: shown.value.builtIns.filter(belongs) }
    }),
  )
  // The built-in scope hides the saved routines, so further pages of them would add nothing to it.
  const hasMore = computed(() => saved.hasMore && filter.scope !== 'builtin')

  // The filters work on what is loaded, so a page that they hide entirely is followed by the next.
  watch(
    () => hasMore.value && shown.value.saved.length === 0 && !saved.loadingMore && !saved.failed && !saved.moreFailed,
    (isHidden) => isHidden && saved.loadMore(),
  )

  // Undefined while pages remain, because the routines loaded so far give only a lower bound.
  function count(muscles: readonly string[], supporting: boolean): number | undefined {
    const lists = visible(muscles, supporting)
    return hasMore.value ? undefined : lists.saved.length + lists.builtIns.length
  }

  return { filter, catalogue, builtIns, saved, shown, groups, hasMore, count }
}
