/*
 * Decides whether an exercise fits a typed query and a set of filters, and whether the exercise
 * itself or one of its variants should open. Texts and queries pass through the same
 * normalisation, then each query word is looked up as a substring. Prepared texts are kept in weak
 * maps keyed by the object they came from, so exercises and list entries must be replaced, not
 * edited, when their texts change. The words of the latest query are shared between calls in the
 * same way.
 */
import { matchesEquipmentFilter } from './equipment'
import { BodyAreaRole, matchesBodyAreaFilter, mergeGuidanceVariant } from './guidance'
import type { ExerciseGuidance, VariantGuidance } from './guidance'
import { exerciseSearchTerms } from './searchTerms'

export interface SearchableVariant {
  readonly code: string
  readonly label: string
  readonly description?: string | undefined
  readonly custom?: boolean | undefined
  readonly guidance?: VariantGuidance | undefined
}

export interface SearchableExercise {
  readonly code: string
  readonly label: string
  readonly description?: string | undefined
  readonly custom?: boolean | undefined
  readonly guidance?: ExerciseGuidance | null | undefined
  readonly variants?: readonly SearchableVariant[] | undefined
}

export interface ExerciseSearchMatch {
  variantCode: string | null
  variantLabel: string | null
}

/**
 * Decomposition has to come first, as it splits `ü` into `u` and a mark that the next step can
 * drop. `ß` has no such decomposition and is spelt out after lower-casing, which also turns a
 * capital `ẞ` into `ß`. Underscores count as separators, so the code `front_lever` becomes `front
 * lever`.
 */
export function normaliseSearchText(text: string): string {
  return text
    .normalize('NFKD')
    .replace(/\p{M}+/gu, '')
    .toLowerCase()
    .replaceAll('ß', 'ss')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()
}

/**
 * Applied to query words only: the texts keep their plurals, and `row` is still found inside
 * `rows`.
 */
export function singularSearchWord(word: string): string {
  const isPlural = word.endsWith('s') && !word.endsWith('ss') && (word.length > 3 || word === 'ups')
  return isPlural ? word.slice(0, -1) : word
}

/** Normalised text, as written and without its spaces, so that "pushup" finds "push-up". */
interface SearchText {
  readonly spaced: string
  readonly joined: string
}

const searchText = (spaced: string): SearchText => ({ spaced, joined: spaced.replaceAll(' ', '') })
/**
 * The joined form is derived from the spaced one, so `Push-up` gives `push up` and `pushup`.
 */
const prepare = (texts: readonly string[]): SearchText => searchText(normaliseSearchText(texts.join(' ')))
const combine = (first: SearchText, second: SearchText): SearchText => searchText(`${first.spaced} ${second.spaced}`)

const queryWords = (query: string): string[] =>
  normaliseSearchText(query).split(' ').filter(Boolean).map(singularSearchWord)

/**
 * An empty word list passes, which is why an empty query matches everything.
 */
const holdsWords = (text: SearchText, words: readonly string[]): boolean =>
  words.every((word) => text.spaced.includes(word) || text.joined.includes(word))

export function matchesSearch(query: string, texts: readonly string[]): boolean {
  return holdsWords(prepare(texts), queryWords(query))
}

/**
 * `textsOf` is read only the first time an entry is seen. Callers that share entry objects
 * therefore have to derive the same texts from them.
 */
const preparedEntries = new WeakMap<object, SearchText>()

/** As `matchesSearch`, for the entries of a long list: their texts are normalised once and not for each letter. */
export function entriesMatching<Entry extends object>(
  entries: readonly Entry[],
  query: string,
  textsOf: (entry: Entry) => readonly string[],
): readonly Entry[] {
  const words = queryWords(query)
  // Hands back the very same array, without preparing any text.
  if (words.length === 0) return entries
  return entries.filter((entry) => {
    const text = preparedEntries.get(entry) ?? prepare(textsOf(entry))
    preparedEntries.set(entry, text)
    return holdsWords(text, words)
  })
}

type Named = Pick<SearchableExercise, 'code' | 'label' | 'custom'>

/**
 * A custom exercise may carry a code that is also in the table, so its code must not be looked up
 * there.
 */
export function exerciseSearchNames(exercise: Named): string[] {
  const terms = exercise.custom ? undefined : exerciseSearchTerms[exercise.code]
  return [exercise.code, exercise.label, ...(terms ?? [])]
}

/**
 * Terms of a variant are filed under both codes, as in `front_lever.with_band`, and need both the
 * exercise and the variant to be non-custom.
 */
export function variantSearchNames(exercise: Named, variant: Named): string[] {
  const terms = exercise.custom || variant.custom ? undefined : exerciseSearchTerms[`${exercise.code}.${variant.code}`]
  return [variant.code, variant.label, ...(terms ?? [])]
}

/**
 * `names` holds codes, labels and search terms; `texts` adds the descriptions. The two are kept
 * apart because only names may single out a variant.
 */
interface PreparedExercise {
  readonly names: SearchText
  readonly texts: SearchText
  readonly variants: readonly { variant: SearchableVariant; names: SearchText; texts: SearchText }[]
}

// The catalogue is replaced as a whole, never edited in place, so its texts are normalised once and not for each letter.
const preparedExercises = new WeakMap<SearchableExercise, PreparedExercise>()

function preparedExercise(exercise: SearchableExercise): PreparedExercise {
  const known = preparedExercises.get(exercise)
  if (known) return known
  const names = prepare(exerciseSearchNames(exercise))
  const texts = combine(names, prepare([exercise.description ?? '']))
  // Each variant also carries the words of its exercise, so that `lever mit band` can take `lever`
  // from the one and the rest from the other.
  const variants = (exercise.variants ?? []).map((variant) => {
    const variantNames = prepare(variantSearchNames(exercise, variant))
    return {
      variant,
      names: combine(names, variantNames),
      texts: combine(combine(texts, variantNames), prepare([variant.description ?? ''])),
    }
  })
  const prepared = { names, texts, variants }
  preparedExercises.set(exercise, prepared)
  return prepared
}

// A search asks every exercise of the catalogue with the same query.
let latestQuery: { query: string; words: readonly string[] } = { query: '', words: [] }

/**
 * Remembers one query only. The initial state is already right for an empty query, which has no
 * words.
 */
function wordsOf(query: string): readonly string[] {
  if (latestQuery.query !== query) latestQuery = { query, words: queryWords(query) }
  return latestQuery.words
}

/**
 * Returns null for no match, and null codes when the exercise itself matches. Different filters
 * must all pass, while one selected muscle or difficulty is enough within its own filter.
 */
export function matchExerciseSearch(
  exercise: SearchableExercise,
  query = '',
  bodyAreas: readonly string[] = [],
  equipment: readonly string[] = [],
  extraTexts: readonly string[] = [],
  muscles: readonly string[] = [],
  includeSupportingMuscles = false,
  difficulties: readonly string[] = [],
): ExerciseSearchMatch | null {
  const words = wordsOf(query)
  const isFiltered = [bodyAreas, equipment, muscles, difficulties].some((selected) => selected.length > 0)
  // Without guidance the muscle test yields undefined, which counts as not passing.
  const passes = (guidance: ExerciseGuidance | null) =>
    matchesBodyAreaFilter(guidance, bodyAreas) &&
    matchesEquipmentFilter(guidance, equipment) &&
    (difficulties.length === 0 || difficulties.includes(guidance?.difficulty ?? '')) &&
    (muscles.length === 0 ||
      guidance?.muscles.some(
        ({ code, role }) => muscles.includes(code) && (includeSupportingMuscles || role === BodyAreaRole.Primary),
      ))

  const itselfPasses = !isFiltered || passes(exercise.guidance ?? null)
  // Preparing the texts is the slow part, and most exercises are decided without them.
  if (itselfPasses && words.length === 0) return { variantCode: null, variantLabel: null }
  // A failed filter ends the search only if there are no variants, since a variant may bring
  // guidance of its own that passes.
  if (!itselfPasses && !exercise.variants?.length) return null

  const prepared = preparedExercise(exercise)
  // Extra texts belong to this call and are combined afresh, so they never enter the stored
  // preparation.
  const extra = extraTexts.length > 0 ? prepare(extraTexts) : undefined
  const matches = (text: SearchText) => holdsWords(extra ? combine(text, extra) : text, words)
  const candidates = prepared.variants.filter(
    ({ variant, texts }) =>
      matches(texts) && (!isFiltered || passes(mergeGuidanceVariant(exercise.guidance, variant.guidance))),
  )
  // A variant takes precedence over its exercise only if its names are needed to cover the query.
  // For `tuck` they are; for `front lever` the exercise's names suffice, so no variant counts as
  // named.
  const named = candidates.find(({ names }) => holdsWords(names, words) && !holdsWords(prepared.names, words))
  if (!named && itselfPasses && matches(prepared.texts)) {
    return { variantCode: null, variantLabel: null }
  }
  // With no named variant and the exercise ruled out, the first candidate in list order wins.
  // `level tuck` gets here: `level` comes from the description and `tuck` from the variant.
  const variant = (named ?? candidates[0])?.variant
  return variant ? { variantCode: variant.code, variantLabel: variant.label } : null
}
