import type { ExerciseHistory } from '@/foundation/history/exerciseHistory'
import { textForCode, type TextFunction } from '@/foundation/formatting/textFunction'

type Occurrences = Pick<ExerciseHistory, 'occurrences'>

export function withVariantLabels<History extends Occurrences>(
  history: History,
  variants: readonly { readonly code: string; readonly label: string }[],
): History {
  const labels = new Map(variants.map(({ code, label }) => [code, label]))
  const occurrences = history.occurrences.map((occurrence) => ({
    ...occurrence,
    variantLabel: labels.get(occurrence.variantCode ?? '') ?? occurrence.variantLabel,
  }))
  return { ...history, occurrences }
}

/** The occurrences of the chosen variants, the empty code standing for the exercise itself; null chooses all. */
export function filterOccurrencesByVariants<History extends Occurrences>(
  history: History,
  variantCodes: readonly string[] | null,
): History {
  if (variantCodes === null) return history
  const occurrences = history.occurrences.filter(({ variantCode }) => variantCodes.includes(variantCode ?? ''))
  return { ...history, occurrences }
}

/** What the exercise itself is called among its variants. */
export function baseVariantName(text: TextFunction, exerciseCode: string): string {
  return textForCode(text, `exercise.baseVariantNames.${exerciseCode}`) || text('exercise.variantDefault')
}
