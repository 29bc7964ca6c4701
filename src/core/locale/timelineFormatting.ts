/*
 * Builds a formatter out of the current text access, the companion store and the measurement
 * preferences. Language, units and time zone go in as functions, so a later change is there to
 * read without a new formatter. Without a time zone in the bootstrap, it is UTC.
 */
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { Formatter } from '@/foundation/formatting/formatter'
import { useMeasurementPreferences } from '@/foundation/formatting/measurementPreferencesStore'
import { metricNameKeys } from '@/messages/codes/metricKeys'
import { keyedLabel } from './keyedLabel'
import { useText } from './textAccess'

/** The formatter of the signed-in person: their language, units and time zone. */
export function useTimelineFormatting(): Formatter {
  const { locale, text } = useText()
  const { state } = useCompanionStore()
  const measurements = useMeasurementPreferences()
  return new Formatter(
    () => locale.value,
    text,
    (code, fallback) => keyedLabel(text, metricNameKeys, code, fallback),
    undefined,
    () => measurements.preferences,
    () => state.bootstrap?.timezone ?? 'UTC',
  )
}
