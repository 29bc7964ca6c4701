import { entriesMatching, exerciseSearchNames, variantSearchNames } from '@/contract/exercises/exerciseSearch'
import type { TextFunction } from '@/foundation/formatting/textFunction'

export interface ExercisePickerOption {
  readonly exerciseCode: string
  /** Absent or empty for the exercise itself. */
  readonly variantCode?: string | null
  readonly label: string
  readonly detail?: string
  /** Consecutive options with the same heading form a group. */
  readonly groupLabel?: string
}

export interface FavoriteGroups {
  readonly favorites: string
  readonly others: string
}

export const favoriteGroupsIn = (text: TextFunction): FavoriteGroups => ({
  favorites: text('favorites.title'),
  others: text('routines.otherExercises'),
})

export interface PickerEntry<Option> {
  readonly option: Option
  /** Set on the first entry of a group. */
  readonly heading: string | undefined
}

export const optionIdentity = ({ exerciseCode, variantCode }: ExercisePickerOption): string =>
  `${exerciseCode}:${variantCode ?? ''}`

/** What the library finds an exercise by, but for its description. */
function searchNames({ exerciseCode, variantCode, label, detail = '' }: ExercisePickerOption): string[] {
  const exercise = { code: exerciseCode, label }
  const variant = variantCode ? variantSearchNames(exercise, { code: variantCode, label }) : []
  return [...exerciseSearchNames(exercise), ...variant, detail]
}

/** The options that match. Favourites stand on top, and again in their usual place. */
export function pickerEntries<Option extends ExercisePickerOption>(
  options: readonly Option[],
  search: string,
  favorites?: FavoriteGroups & { readonly codes: ReadonlySet<string> },
): PickerEntry<Option>[] {
  const matching = entriesMatching(options, search, searchNames)
  const lifted = matching.filter(({ exerciseCode, variantCode }) => !variantCode && favorites?.codes.has(exerciseCode))
  const others = lifted.length > 0 ? favorites?.others : undefined
  const grouped = [
    ...lifted.map((option) => ({ option, group: favorites?.favorites })),
    ...matching.map((option) => ({ option, group: option.groupLabel ?? others })),
  ]
  return grouped.map(({ option, group }, index) => ({
    option,
    heading: group === grouped[index - 1]?.group ? undefined : group,
  }))
}

const margin = 8

/** Where the list drops from its field, and how high it may be. */
export function listPlacement(field: { top: number; bottom: number }, view: { offsetTop: number; height: number }) {
  const below = view.height + view.offsetTop - field.bottom - margin
  const above = field.top - view.offsetTop - margin
  const upwards = below < 240 && above > below
  return { upwards, maxHeight: Math.max(44, Math.min(288, upwards ? above : below)) }
}
