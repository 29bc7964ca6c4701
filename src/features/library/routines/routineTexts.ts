import { ContentLanguage, contentLanguageOf } from '@/contract/exercises/contentLanguage'
import type { BuiltinRoutineRead, SavedRoutine } from '@/contract/workouts/routine'
import { textForCode, type TextFunction } from '@/foundation/formatting/textFunction'

const longestSummary = 180

export type ExerciseLabel = (code: string, fallback: string) => string

/** Names a routine among saved and built-in ones alike, in pickers and among the favourites. */
export const routineKey = (routine: Pick<SavedRoutine, 'routineId'> | Pick<BuiltinRoutineRead, 'code'>): string =>
  'code' in routine ? `builtin:${routine.code}` : `saved:${routine.routineId}`

export function builtInTexts(routine: BuiltinRoutineRead, locale: string): { title: string; notes: string } {
  const { title, notes } = contentLanguageOf(locale) === ContentLanguage.De ? routine.metadata.translations.de : routine
  return { title, notes }
}

/** What a card says about a routine: its description, or the beginning of its notes. */
export function routineSummaryText(code: string | undefined, notes: string | undefined, text: TextFunction): string {
  const description = code && textForCode(text, `movementDiscovery.routineDescriptions.${code}`)
  if (description) return description
  const [paragraph = ''] = (notes ?? '').trim().split(/\n\s*\n/)
  if (paragraph.length <= longestSummary) return paragraph
  const sentence = /^.*?[.!?](?=\s|$)/.exec(paragraph)?.[0].trim()
  if (sentence && sentence.length <= longestSummary) return sentence
  return `${paragraph.slice(0, longestSummary - 3).replace(/\s+\S*$/, '')}…`
}
