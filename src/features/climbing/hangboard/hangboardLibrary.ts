/*
 * Shapes presets and saved routines into entries of one kind, then filters, groups and words them
 * for the library. Saved routines borrow from a preset what they do not state themselves, so the
 * grouping and the cards need no special case for them. Whether an entry is worded from the
 * message catalogue or from its own fields depends on its id alone, by way of `presetText`.
 * Nothing here keeps state; lists are returned as new ones.
 */
import type { HangboardingState } from '@/contract/hangboard/hangboardingState'
import {
  findHangboardPreset,
  type HangboardExperience,
  hangboardFamilies,
  type HangboardFamilyId,
  hangboardFamilyOf,
  type HangboardPreset,
  hangboardPresets,
} from '@/contract/hangboard/presets'
import { plannedSeconds } from '@/contract/hangboard/protocol'
import { type TextFunction, textForCode } from '@/foundation/formatting/textFunction'
import type { ClimbingSessionCard } from '../sessions/catalogue/ClimbingSessionShelf.vue'

/** Its id tells its origin: a preset's own, `saved:`, `planned:` or `record:` with a number, or `custom`. */
export interface HangboardLibraryEntry extends HangboardPreset {
  /**
   * The preset that the routine was built from, kept apart because the `id` of such an entry tells
   * its origin instead.
   */
  readonly templateId?: string
}

export interface HangboardFilters {
  search: string
  experience: HangboardExperience | ''
  shortOnly: boolean
}

export const customEntryId = 'custom'
export const savedPrefix = 'saved:'
export const recordPrefix = 'record:'
/**
 * Ten minutes; a routine of exactly this length no longer counts as short.
 */
const shortSeconds = 600

const focusOfFamily: Readonly<Record<HangboardFamilyId, ClimbingSessionCard['focus']>> = {
  return: 'technique',
  strength: 'power',
  repeaters: 'endurance',
  capacity: 'endurance',
  grips: 'technique',
  maintenance: 'power',
  assessment: 'power',
  warmup: 'technique',
}

/** The first preset stands in for an unknown one. */
export function presetOrFirst(id?: string): HangboardPreset {
  const preset = findHangboardPreset(id) ?? hangboardPresets[0]
  if (!preset) throw new Error('There are no hangboard presets.')
  return preset
}

/** A text of a preset, such as `title` or `guidance.load`; nothing for any other id. */
export const presetText = (id: string, name: string, text: TextFunction): string | undefined =>
  findHangboardPreset(id) && textForCode(text, `hangboarding.routines.${id.replaceAll('-', '_')}.${name}`)

export const hangboardRoutineTitle = ({ id, title }: HangboardLibraryEntry, text: TextFunction): string =>
  presetText(id, 'title', text) ?? title

export const hangboardRoutinePurpose = ({ id, purpose }: HangboardLibraryEntry, text: TextFunction): string =>
  presetText(id, 'purpose', text) ?? purpose

/**
 * Before the first read the state is null and the list empty.
 */
export const savedHangboardRoutines = (state: Pick<HangboardingState, 'routines'> | null): HangboardLibraryEntry[] =>
  (state?.routines ?? []).flatMap(({ routineId, title, notes, exercises }) => {
    // Only the first exercise is looked at. A routine without a hangboarding prescription there is
    // left out, since `flatMap` drops the empty list.
    const routine = exercises[0]?.prescription.hangboarding
    if (!routine) return []
    const { templateId, settings, context, warmup } = routine
    // The preset comes first to supply the family and the experience; the fields after it override
    // its own. With an unknown `templateId` the routine lands in the family of the first preset.
    return {
      ...presetOrFirst(templateId),
      id: `${savedPrefix}${routineId}`,
      templateId,
      title,
      settings,
      context,
      warmup,
      purpose: notes ?? '',
    }
  })

export function hangboardRoutineGroups(
  entries: readonly HangboardLibraryEntry[],
  { search, experience, shortOnly }: HangboardFilters,
  text: TextFunction,
  locale: string,
) {
  // An empty search keeps every entry, because every text includes the empty string.
  const wanted = search.trim().toLocaleLowerCase(locale)
  const matches = entries.filter(
    (entry) =>
      `${hangboardRoutineTitle(entry, text)} ${hangboardRoutinePurpose(entry, text)}`
        .toLocaleLowerCase(locale)
        .includes(wanted) &&
      (!experience || entry.experience === experience) &&
      (!shortOnly || plannedSeconds(entry.settings) < shortSeconds),
  )
  // The comparison is by identity, so it relies on `hangboardFamilyOf` giving back the very object
  // from `hangboardFamilies`. Groups keep the order of that list, and families without a match are
  // left out.
  return hangboardFamilies
    .map((family) => ({ ...family, items: matches.filter((entry) => hangboardFamilyOf(entry) === family) }))
    .filter(({ items }) => items.length > 0)
}

/**
 * Two sets of four 7 s hangs are worded with all three numbers. If either factor is 1, the product
 * says enough: one set of five becomes a count of 5.
 */
export const hangboardDose = (
  { sets, repetitions, hang: seconds }: HangboardPreset['settings'],
  text: TextFunction,
): string =>
  sets > 1 && repetitions > 1
    ? text('hangboarding.sessionDose', { sets, repetitions, seconds })
    : text('hangboarding.sessionHangs', { count: sets * repetitions, seconds })

/**
 * The summary uses `||` and not `??`, because a saved routine without notes has an empty purpose,
 * not a missing one. Minutes are rounded up, so 61 s show as 2. The shape holds one number for
 * each set: two sets of four give `[4, 4]`.
 */
export function hangboardRoutineCard(entry: HangboardLibraryEntry, text: TextFunction): ClimbingSessionCard {
  const { id: code, family, settings } = entry
  const { sets, repetitions } = settings
  const focus = focusOfFamily[family]
  return {
    code,
    title: hangboardRoutineTitle(entry, text),
    summary: hangboardRoutinePurpose(entry, text) || text(`hangboarding.trainingGoals.${family}`),
    focus,
    focusLabel: text(`climbingSessions.focus.${focus}`),
    duration: text('climbingSessions.minutes', { count: Math.ceil(plannedSeconds(settings) / 60) }),
    shape: Array.from({ length: sets }, () => repetitions),
    prescription: hangboardDose(settings, text),
  }
}

/**
 * An item that is new to the list goes to its end; the list passed in is not changed.
 */
export const toggleListItem = <Item>(list: readonly Item[], item: Item): Item[] =>
  list.includes(item) ? list.filter((other) => other !== item) : [...list, item]

/** Swaps the item with its neighbour; nothing where it has none. */
export function moveListItem<Item>(list: readonly Item[], item: Item, offset: 1 | -1): Item[] | undefined {
  const position = list.indexOf(item)
  const neighbour = list[position + offset]
  // `with` copies the list. Moving `c` by -1 in `a, b, c` finds `b` at position 1: the first copy
  // is `a, b, b`, the second `a, c, b`.
  return neighbour === undefined ? undefined : list.with(position, neighbour).with(position + offset, item)
}
