/*
 * Builds health metrics for tests from plain numbers, passing each through the contract's schema,
 * so a value that the schema rejects throws here. Importing it loads the English texts.
 */
import { type WorkspaceValue, WorkspaceValueSchema } from '@/contract/records/workspaceValue'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import type { HealthMetric } from '@/features/health/measurements/healthValues'
import { Formatter } from '@/foundation/formatting/formatter'

await loadLocaleMessages('en')

/**
 * Berlin is one or two hours ahead of UTC, so an instant late in the UTC evening shows as the next
 * day.
 */
export const inBerlin = new Formatter(
  () => 'en',
  text,
  (_code, label) => label,
  undefined,
  undefined,
  () => 'Europe/Berlin',
)

export const measured = (
  value: number,
  unit: string,
  lower: number | null = null,
  upper: number | null = null,
): WorkspaceValue => WorkspaceValueSchema.parse({ value, lower, upper, unit })

/** Readings by their instant; the last one is the latest. */
export function healthMetric(
  code: string,
  unit: string,
  readings: Record<string, number>,
  more: Partial<HealthMetric> = {},
): HealthMetric {
  // Nothing sorts the readings: ISO instants keep the order in which they are written, so list the
  // oldest first.
  const history = Object.entries(readings).map(([observedAt, value]) => ({
    observedAt,
    value: measured(value, unit),
    source: null,
  }))
  const latest = history.at(-1)
  if (!latest) throw new Error('A metric has at least one reading.')
  // Replacing `history` through `more` leaves `latest` as it was.
  return { code, label: code, latest, referenceLow: null, referenceHigh: null, referenceText: null, history, ...more }
}
