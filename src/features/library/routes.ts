/*
 * Builds the addresses of the library's pages and maps them to their views. Exercises and
 * mindfulness practices share views but have paths of their own: the domain picks the path when a
 * link is made, and the index routes hand it back to the view as a prop. Links and routes both
 * start from `paths`, so they have to change together. Each route's `meta` names its tab and the
 * page above it.
 */
import type { RouteRecordRaw } from 'vue-router'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { exercisePath, paths, practicePath } from '@/contract/sync/paths'

/**
 * Encoded, because a slash in the id would otherwise split it into two segments and miss the
 * route.
 */
export const routineLink = (routineId: string | number): string => `${paths.routines}/${encodeURIComponent(routineId)}`

export function exerciseLocation(
  exerciseCode: string,
  variantCode?: string | null,
  domain: SessionDomain = SessionDomain.Movement,
): string {
  const path = domain === SessionDomain.Mindfulness ? practicePath(exerciseCode) : exercisePath(exerciseCode)
  // Null, undefined and an empty code all mean the exercise itself. With 'paused' the address ends
  // in `?variant=paused`.
  return variantCode ? `${path}?variant=${encodeURIComponent(variantCode)}` : path
}

export const categoryLocation = (categoryCode: string, domain: SessionDomain): string =>
  `${domain === SessionDomain.Mindfulness ? paths.practiceCategories : paths.exerciseCategories}/${encodeURIComponent(categoryCode)}`

/**
 * These three views are each loaded on first use, and are named here because two routes share each
 * of them.
 */
const ExerciseIndexView = () => import('./browse/ExerciseIndexView.vue')
const ExerciseView = () => import('./exercisePage/ExerciseView.vue')
const ExerciseCategoryView = () => import('./browse/ExerciseCategoryView.vue')

export const libraryRoutes: readonly RouteRecordRaw[] = [
  {
    path: paths.exercises,
    name: 'exercises',
    component: ExerciseIndexView,
    props: { domain: SessionDomain.Movement },
    meta: { exerciseDomain: SessionDomain.Movement, tab: 'movement', parent: paths.movement },
    // An exercises address that asks for mindfulness is sent to the practices. `domain` is taken
    // out of the query, as the path now says it, and the remaining parameters go along.
    beforeEnter: ({ query: { domain, ...query } }) =>
      domain === SessionDomain.Mindfulness ? { path: paths.practices, query } : true,
  },
  {
    path: paths.practices,
    name: 'mindfulness-practices',
    component: ExerciseIndexView,
    props: { domain: SessionDomain.Mindfulness },
    meta: { exerciseDomain: SessionDomain.Mindfulness, tab: 'more', parent: paths.mindfulness },
  },
  {
    path: `${paths.exercises}/:exerciseCode`,
    name: 'exercise',
    component: ExerciseView,
    props: true,
    meta: { tab: 'movement', parent: paths.exercises },
  },
  {
    path: `${paths.practices}/:exerciseCode`,
    name: 'mindfulness-practice',
    component: ExerciseView,
    props: true,
    meta: { tab: 'more', parent: paths.practices },
  },
  {
    path: `${paths.routines}/:routineId?`,
    name: 'routines',
    component: () => import('./routines/RoutinesView.vue'),
    props: true,
    meta: {
      tab: 'movement',
      // The id is optional, so one route serves the list and a single routine. From a routine the
      // way up is the list, with the query kept; from the list it is the exercises.
      parent: ({ params, query }) => (params.routineId ? { path: paths.routines, query } : paths.exercises),
    },
  },
  {
    path: paths.mindfulness,
    name: 'mindfulness',
    component: () => import('./mindfulness/MindfulnessView.vue'),
    meta: { tab: 'mindfulness', parent: paths.more },
  },
  {
    path: `${paths.exerciseCategories}/:categoryCode`,
    name: 'exercise-category',
    component: ExerciseCategoryView,
    props: true,
    meta: { tab: 'more', parent: paths.exercises },
  },
  {
    path: `${paths.practiceCategories}/:categoryCode`,
    name: 'mindfulness-category',
    component: ExerciseCategoryView,
    props: true,
    meta: { tab: 'more', parent: paths.practices },
  },
]
