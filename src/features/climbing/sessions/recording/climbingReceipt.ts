/*
 * Builds the climbing results shown for a session logged by hand, from the drafts of its
 * exercises. Each draft is turned into a record, and the values of the exercise and of its entries
 * are then formatted in the same way, with the reader's measurement preferences and language.
 */
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { currentMeasurementPreferences } from '@/core/locale/measurementPreferences'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { isClimbingKind } from '@/features/recording/fields/entryRules'
import type { LoggedExercise } from '@/features/recording/logging/recordingCommand'
import { recordFromDraft } from '@/features/recording/logging/recordingDraft'
import {
  type ClimbingExerciseResult,
  displayFieldValues,
} from '@/features/recording/recorded/measurements/displayFieldValues'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { climbingFieldValue } from '../climbingEntry'

/** The routes and problems of a session that was logged by hand. An exercise alone lasted as long as its session. */
export const climbingReceipt = (
  exercises: readonly LoggedExercise[],
  sessionSeconds: number | undefined,
  text: TextFunction,
  locale: ContentLanguage,
): ClimbingExerciseResult[] =>
  exercises.flatMap(({ selection: { label, fields, scales = [] }, draft }) => {
    // An empty array makes flatMap leave the exercise out, so the results can be fewer than the
    // exercises.
    if (!isClimbingKind(draft.entryKind)) return []
    const { values = [], entries = [], location, description } = recordFromDraft(fields, draft)
    const shown = (held: readonly FieldValue[]) =>
      displayFieldValues(held, fields, scales, text, currentMeasurementPreferences(), locale)
    // A session of 3600 seconds with one exercise gives it a duration of 3600 unless it has its
    // own. With two exercises neither gets one, as the split is unknown.
    const lacksDuration = exercises.length === 1 && climbingFieldValue(values, 'duration') === undefined
    const duration = lacksDuration && sessionSeconds ? [{ fieldCode: 'duration', value: sessionSeconds }] : []
    return {
      kind: draft.entryKind,
      label,
      location,
      description,
      values: shown([...values, ...duration]),
      entries: entries.map((entry) => ({
        label: entry.label,
        note: entry.notes,
        externalUrl: entry.externalUrl,
        values: shown(entry.values),
      })),
    }
  })
