import { urgentAlerts } from '@/contract/reads/labReference'
import type { SnapshotWorkspace } from '@/contract/sync/workspace'
import { formatZonedDate, windowStart } from '@/foundation/dates/dayKeys'
import type { Formatter } from '@/foundation/formatting/formatter'
import { groupBy } from '@/foundation/numbers/groupBy'
import { healthLabValueText, healthMetricLabel } from './healthValues'

/** Whoever has known of a value for longer has seen a doctor, or won’t because of the app. */
const daysOfNews = 14

export interface UrgentReadings {
  readonly readings: string
  readonly step: string
}

/** The readings that can't wait, by what is to be done about them, the most urgent first. */
export function urgentReadings(
  { labs }: Pick<SnapshotWorkspace['body'], 'labs'>,
  asOf: string,
  timezone: string,
  { text, locale }: Formatter,
): UrgentReadings[] {
  const today = formatZonedDate(asOf, timezone)
  const earliest = windowStart(today, daysOfNews)
  const isNews = ({ latest }: (typeof labs)[number]) => {
    const day = formatZonedDate(latest.observedAt, timezone)
    return day >= earliest && day <= today
  }
  const byAlert = groupBy(labs.filter(isNews), ({ alert }) => alert)
  return urgentAlerts.flatMap((alert) => {
    const urgent = byAlert.get(alert) ?? []
    if (urgent.length === 0) return []
    const readings = urgent.map(
      ({ code, label, latest }) =>
        `${healthMetricLabel(code, label, text)} ${healthLabValueText(code, latest.value, locale())}`,
    )
    return { readings: readings.join(', '), step: text(`bodyLabs.alertStep.${alert}`) }
  })
}
