/*
 * Prepares a sport's training library for display: it looks up the groups, resolves their texts
 * and sorts the entries that pass a filter into them. Built-in routines and the free run are
 * brought into the same entry shape, so one filter serves them all. Entries and groups meet by
 * group id, and an entry whose group the library lacks does not show up.
 */
import {
  type EndurancePrescription,
  EnduranceStepActivity,
  EnduranceStepKind,
} from '@/contract/endurance/endurancePrescription'
import { enduranceTotals } from '@/contract/endurance/enduranceSteps'
import type { EnduranceLibrary, EnduranceRoutine } from '@/contract/endurance/library'
import { enduranceLibraryFor } from '@/contract/endurance/programmes'
import type { EnduranceSport } from '@/contract/endurance/sports'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { keyFromCode } from '@/messages/messageKey'
import type { EnduranceLibraryEntry } from './savedEnduranceRoutines'

/** Whether the whole prescription surely takes no longer. */
export function prescriptionWithin(prescription: Pick<EndurancePrescription, 'steps'>, seconds: number): boolean {
  // The upper total decides: a workout of 20 to 35 minutes is not within 1800 seconds, though it
  // may turn out shorter. A total of null counts as not within.
  const { durationSeconds } = enduranceTotals(prescription)
  return durationSeconds !== null && durationSeconds.upper <= seconds
}

export const librarySections = ['routines', 'programmes', 'saved'] as const
export type LibrarySection = (typeof librarySections)[number]

export const freeRunId = 'unplanned'
/**
 * The longest upper total, half an hour, that still passes the `short` filter.
 */
const shortSeconds = 1800

type LibraryText =
  'title' | 'freeRun' | 'startTitle' | 'start' | 'startFailed' | 'search' | 'noHistory' | 'noProgress' | 'loadFailed'

/** For a sport with structured training. */
export function libraryOf(sport: EnduranceSport): EnduranceLibrary {
  // A sport without a library throws, and so do `libraryText`, `freeRunEntry` and
  // `filteredGroups`, which build on this.
  const library = enduranceLibraryFor(sport)
  if (!library) throw new Error(`There is no library for ${sport}`)
  return library
}

/** What each library says in the words of its own sport. */
export const libraryText = (sport: EnduranceSport, name: LibraryText, text: TextFunction): string =>
  text(keyFromCode(`${libraryOf(sport).copy}.${name}`))

export function builtInEnduranceEntry(
  { id, group, copy, prescription }: EnduranceRoutine,
  text: TextFunction,
): EnduranceLibraryEntry {
  // The routine's `copy` is the prefix under which its three texts are found.
  const say = (name: string) => text(keyFromCode(`${copy}.${name}`))
  return { id, group, prescription, title: say('title'), purpose: say('purpose'), suitability: say('suitability') }
}

/**
 * Its single step has neither a duration nor a distance, so there is no goal that could end it.
 */
export const freeRunEntry = (sport: EnduranceSport, text: TextFunction): EnduranceLibraryEntry => ({
  id: freeRunId,
  title: libraryText(sport, 'freeRun', text),
  purpose: '',
  suitability: '',
  group: 'easy',
  prescription: { steps: [{ id: 'move', kind: EnduranceStepKind.Work, activity: EnduranceStepActivity.Move }] },
})

export const labelledLibraryGroups = (sport: EnduranceSport, text: TextFunction) =>
  libraryOf(sport).groups.map(({ id, copy }) => ({
    id,
    title: text(keyFromCode(`${copy}.title`)),
    description: text(keyFromCode(`${copy}.description`)),
  }))

/**
 * The conditions add up: an entry must meet each one that is set. An empty purpose or search lets
 * everything through.
 */
export interface LibraryFilter {
  readonly search: string
  /** A group's id. */
  readonly purpose: string
  readonly short: boolean
}

/** The groups in which the filter leaves anything. */
export function filteredGroups(
  sport: EnduranceSport,
  entries: readonly EnduranceLibraryEntry[],
  { search, purpose, short }: LibraryFilter,
  { text, localeTag }: Formatter,
) {
  // The search and the searched text are lowered by the same locale, because case rules differ
  // between languages, as for the Turkish i.
  const wanted = search.trim().toLocaleLowerCase(localeTag)
  const passing = entries.filter(
    (entry) =>
      (!purpose || entry.group === purpose) &&
      (!short || prescriptionWithin(entry.prescription, shortSeconds)) &&
      `${entry.title} ${entry.purpose}`.toLocaleLowerCase(localeTag).includes(wanted),
  )
  // Groups stay in the library's order, and entries within a group in the order they came in.
  return labelledLibraryGroups(sport, text)
    .map((group) => ({ ...group, entries: passing.filter((entry) => entry.group === group.id) }))
    .filter((group) => group.entries.length > 0)
}
