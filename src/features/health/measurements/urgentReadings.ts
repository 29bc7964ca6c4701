import { type LabAlert, urgentAlerts } from '@/contract/reads/labReference'
import type { SnapshotWorkspace } from '@/contract/sync/workspace'
import { formatZonedDate, windowStart } from '@/foundation/dates/dayKeys'
import type { Formatter } from '@/foundation/formatting/formatter'
import { groupBy } from '@/foundation/numbers/groupBy'
import { healthLabValueText, healthMetricLabel } from './healthValues'

/** Whoever has known of a value for longer has seen a doctor, or won’t because of the app. */
const daysOfNews = 14

/** Whether the home screen says above all cards what to do about a reading. */
export function isUrgentNews(
  { alert, observedAt }: { readonly alert?: LabAlert | undefined; readonly observedAt: string },
  asOf: string,
  timezone: string,
): boolean {
  const today = formatZonedDate(asOf, timezone)
  const day = formatZonedDate(observedAt, timezone)
  return urgentAlerts.some((urgent) => urgent === alert) && day >= windowStart(today, daysOfNews) && day <= today
}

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
  const news = labs.filter(({ alert, latest: { observedAt } }) => isUrgentNews({ alert, observedAt }, asOf, timezone))
  const byAlert = groupBy(news, ({ alert }) => alert)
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
