/*
 * Builds a formatter from the person's locale settings. Field names are looked up under the
 * exercise field names first, and the given fallback is used when the lookup yields null or
 * undefined.
 */
import { useTimelineFormatting } from '@/core/locale/timelineFormatting'
import { Formatter } from '@/foundation/formatting/formatter'
import { textForCode } from '@/foundation/formatting/textFunction'

/** The person's formatter for screens whose metrics are the fields of exercises. */
export function useExerciseFormatting(): Formatter {
  const { locale, text, measurements, timeZone } = useTimelineFormatting()
  const label = (key: string, fallback: string) => textForCode(text, key) ?? fallback
  const fieldLabel = (code: string, fallback: string) => label(`exercise.fieldNames.${code}`, fallback)
  return new Formatter(locale, text, fieldLabel, label, measurements, timeZone)
}
