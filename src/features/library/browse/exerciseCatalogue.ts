/*
 * Turns a snapshot's exercise categories into labelled lists for browsing, then searches and
 * filters them and shapes single rows for display. Entries pass unchanged through the search,
 * which wraps each hit together with its match, and the row builder needs that pair to name the
 * variant that was found. Merging the running forms is a separate step on a flat list of entries,
 * done before sorting. Everything here works on its arguments and returns new arrays, so no state
 * is shared between calls.
 */
import { isRunningExercise, runningSessionCode } from '@/contract/endurance/sports'
import { type ExerciseSearchMatch, matchesSearch, matchExerciseSearch } from '@/contract/exercises/exerciseSearch'
import { hasVisualization } from '@/contract/exercises/guidance'
import type { SessionDomain } from '@/contract/records/timelineEntity'
import { type CatalogueCategory, catalogueCategories } from '@/contract/sync/exerciseCatalogue'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { compareInstants } from '@/foundation/dates/instants'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { sum } from '@/foundation/numbers/statistics'
import { ExerciseLabels } from '../exercises/exerciseLabels'

type CatalogueExercise = CatalogueCategory['exercises'][number]

/**
 * The session count goes by another name here, so the type drops the old one. The spread that
 * builds an entry still copies the old property at run time.
 */
export interface ExerciseCatalogueEntry extends Omit<CatalogueExercise, 'sessions'> {
  readonly exerciseCode: string
  /** How many sessions hold it. */
  readonly instanceCount: number
}

export interface ExerciseCatalogueCategory extends Pick<CatalogueCategory, 'label' | 'description' | 'custom'> {
  readonly categoryCode: string
  readonly domainCode: SessionDomain
  readonly exercises: readonly ExerciseCatalogueEntry[]
}

/** The catalogue of a snapshot in the person's language. */
export const libraryCatalogue = (snapshot: CompanionSnapshot | null, text: TextFunction): ExerciseCatalogueCategory[] =>
  new ExerciseLabels(text).catalogue(catalogueCategories(snapshot)).map(({ code, domain, exercises, ...category }) => ({
    ...category,
    categoryCode: code,
    domainCode: domain,
    exercises: exercises.map((exercise) => ({
      ...exercise,
      exerciseCode: exercise.code,
      instanceCount: exercise.sessions,
    })),
  }))

type Dated = Pick<ExerciseCatalogueEntry, 'lastOccurredAt'>

/** What was never recorded comes last. */
export const latestFirst = ({ lastOccurredAt: a }: Dated, { lastOccurredAt: b }: Dated): number =>
  a && b ? compareInstants(b, a) : Number(!a) - Number(!b)

/** Running has a page of its own, so all its forms are one entry. */
export function mergeRunningEntries(
  entries: readonly ExerciseCatalogueEntry[],
  label: string,
): ExerciseCatalogueEntry[] {
  const running = entries.filter(({ exerciseCode }) => isRunningExercise(exerciseCode))
  // The entry with the plain running code wins, else the first running form in the list. Without
  // any running entry this is undefined, which equals no entry, so the whole list passes through
  // as it was.
  const base = running.find(({ exerciseCode }) => exerciseCode === runningSessionCode) ?? running[0]
  return entries.flatMap((entry) => {
    // The merged entry takes the place of the base, and the other running forms vanish. With forms
    // at positions 1 and 3 and the base at 3, position 1 is dropped and the rest keep their order.
    if (entry !== base) return running.includes(entry) ? [] : entry
    // Fields not set below come from the base alone. Counts of 3 and 2 give 5. The date is the
    // latest of all forms, and null only if none has one, because undated forms sort last.
    return {
      ...entry,
      code: runningSessionCode,
      exerciseCode: runningSessionCode,
      label,
      instanceCount: sum(running.map(({ instanceCount }) => instanceCount)),
      lastOccurredAt: running.toSorted(latestFirst)[0]?.lastOccurredAt ?? null,
    }
  })
}

/**
 * Built once and reused for each comparison. Without a locale argument it follows the default
 * locale of the runtime.
 */
const alphabet = new Intl.Collator()
export const byLabel = (a: { readonly label: string }, b: { readonly label: string }): number =>
  alphabet.compare(a.label, b.label)

/**
 * Merging comes first because it changes a label, and the sort must see the new one. It also
 * returns a fresh array, so sorting in place leaves the caller's list alone.
 */
export const listedEntries = (
  entries: readonly ExerciseCatalogueEntry[],
  text: TextFunction,
): ExerciseCatalogueEntry[] => mergeRunningEntries(entries, text('running.title')).sort(byLabel)

export interface DiscoveryFilter {
  readonly search: string
  readonly areas?: readonly string[]
  readonly equipment?: readonly string[]
  readonly difficulty?: readonly string[]
  readonly muscles?: readonly string[]
  readonly supporting?: boolean
}

/** Neither the search text nor counting supporting muscles is a filter in this sense. */
export const isFiltered = ({ areas, equipment, difficulty, muscles }: DiscoveryFilter): boolean =>
  [areas, equipment, difficulty, muscles].some((chosen) => chosen?.length)

/**
 * The match may be null so that a row can also be built for an entry that was not searched for;
 * matchEntries itself leaves out entries without a match.
 */
export interface MatchedEntry {
  readonly entry: ExerciseCatalogueEntry
  readonly match: ExerciseSearchMatch | null
}

export const matchEntries = (
  entries: readonly ExerciseCatalogueEntry[],
  { search, areas, equipment, muscles, supporting, difficulty }: DiscoveryFilter,
): MatchedEntry[] =>
  entries.flatMap((entry) => {
    // The lists go in by position and share one type, so the compiler would not notice two of them
    // swapped.
    const match = matchExerciseSearch(entry, search, areas, equipment, [], muscles, supporting, difficulty)
    return match ? { entry, match } : []
  })

/** A category without a matching exercise stays when the search finds the category itself. */
export function matchCategories(
  categories: readonly ExerciseCatalogueCategory[],
  filter: DiscoveryFilter,
): (ExerciseCatalogueCategory & { readonly matched: readonly MatchedEntry[] })[] {
  // A category's name counts only for a search without filters. With equipment chosen, a category
  // that merely has the right name would otherwise stay with no exercise in it.
  const searchesNames = !isFiltered(filter) && filter.search.trim() !== ''
  return categories
    .map((category) => ({ ...category, matched: matchEntries(category.exercises, filter) }))
    .filter(
      ({ matched, label, description }) =>
        matched.length > 0 || (searchesNames && matchesSearch(filter.search, [label, description])),
    )
}

/** What a row says of an exercise. */
export function exerciseItem({ entry, match }: MatchedEntry, text: TextFunction) {
  // A variant that was found is added to the label, as in "Push-up · Wide". The marker keys are
  // missing altogether for an exercise that is not custom, since spreading a false value adds
  // nothing.
  return {
    code: entry.exerciseCode,
    variant: match?.variantCode ?? undefined,
    label: match?.variantLabel ? `${entry.label} · ${match.variantLabel}` : entry.label,
    badge: hasVisualization(entry) ? text('exerciseGuide.visualizationBadge') : undefined,
    ...(entry.custom && { marker: '*', markerLabel: text('exercise.custom') }),
  }
}
