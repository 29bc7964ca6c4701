/*
 * Turns the query of the hangboarding page's address into a tab and into the ids of a planned or
 * recorded exercise, and builds the queries that lead to a tab. Reading accepts several spellings
 * for one thing, such as `planned` beside `plannedExerciseInstanceId`. The builders drop keys that
 * would otherwise outlive the tab or routine they belong to.
 */
import type { LocationQuery, LocationQueryRaw } from 'vue-router'

export const hangboardViews = ['train', 'library', 'programmes', 'boards', 'sessions'] as const
export type HangboardView = (typeof hangboardViews)[number]

const without = (query: LocationQuery, keys: readonly string[]) =>
  Object.fromEntries(Object.entries(query).filter(([key]) => !keys.includes(key)))

export function hangboardView({ view, library, recorded }: LocationQuery): HangboardView {
  if (view === 'history') return 'sessions'
  if (view === 'library' && library === 'programmes') return 'programmes'
  // `recorded` decides only when `view` names no tab: `view=boards&recorded=4` gives `boards`,
  // `recorded=4` alone gives `sessions`.
  return hangboardViews.find((known) => known === view) ?? (recorded === undefined ? 'train' : 'sessions')
}

export const viewQuery = (query: LocationQuery, view: HangboardView): LocationQueryRaw => ({
  ...without(query, ['library', 'session', 'routineId']),
  view,
})

const ofEarlierRoutine = [
  'plannedExerciseInstanceId',
  'planned',
  'recorded',
  'planItemId',
  'stateVersion',
  'routineId',
  'exerciseCode',
  'start',
  'guided',
]

/**
 * `named` is spread after the removal, so it can set `routineId` anew, while `view` comes last and
 * cannot be overridden.
 */
export const trainQuery = (query: LocationQuery, named: LocationQueryRaw): LocationQueryRaw => ({
  ...without(query, ofEarlierRoutine),
  ...named,
  view: 'train',
})

export const plannedInAddress = ({ plannedExerciseInstanceId, planned }: LocationQuery): string | undefined =>
  (plannedExerciseInstanceId ?? planned)?.toString()

/** The exercise of a session that the history is to open. */
export const recordedInAddress = ({ recorded }: LocationQuery): string | undefined =>
  typeof recorded === 'string' && /^[1-9]\d{0,14}$/.test(recorded) ? recorded : undefined
