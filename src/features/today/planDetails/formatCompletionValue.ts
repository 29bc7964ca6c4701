/*
 * Writes durations of a minute or more, given in seconds, as minutes and seconds, and leaves other
 * amounts to the measurement display and the person's preferences.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { MeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { CompletionKind, QuantityKind } from '@/contract/records/vocabulary'
import { formatMinutes } from '@/foundation/units/formatMinutes'
import { measurementDisplayFor } from '@/foundation/units/measurementDisplay'

/** What completes a planned exercise, such as 2 min 5 s; nothing for an exercise without an end of its own. */
export function formatCompletionValue(
  kind: CompletionKind,
  value: number | null | undefined,
  unit: string | null | undefined,
  locale: ContentLanguage,
  preferences: Readonly<MeasurementPreferences>,
): string | undefined {
  if (kind === CompletionKind.Open || value === null || value === undefined) return undefined
  const isDuration = kind === CompletionKind.Duration
  // Rounding comes before the comparison with 60, or 59.6 would read as 60 s. 125 gives 2 min and
  // a rest of 5 s; 3600 leaves no rest, so no seconds are written.
  const seconds = Math.round(value)
  if (isDuration && unit === 's' && seconds >= 60) {
    const rest = seconds % 60
    return `${formatMinutes(Math.floor(seconds / 60))}${rest > 0 ? ` ${rest} s` : ''}`
  }
  const quantity = kind === CompletionKind.Distance ? QuantityKind.Distance : undefined
  // The 0 for durations drops the decimals, so 45.4 s reads 45 s.
  return measurementDisplayFor(unit, preferences, null, quantity).value(locale, { value }, isDuration ? 0 : 2)
}
