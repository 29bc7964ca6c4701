import { LabAlert } from '@/contract/reads/labReference'
import { ConditionStatus } from '@/contract/records/profileFacts'
import type { Workspace } from '@/contract/sync/workspace'
import { formatZonedDate, windowStart } from '@/foundation/dates/dayKeys'
import { compareInstants, minutesAfter } from '@/foundation/dates/instants'
import type { Formatter } from '@/foundation/formatting/formatter'
import { inCelsius, isFever, minutesOfFever } from '@/foundation/health/fever'
import { healthLabValueText, healthMetricLabel } from '../measurements/healthValues'

/** What has lasted longer is rather a condition to train with. */
const daysOfIllness = 14

const current: readonly ConditionStatus[] = [
  ConditionStatus.Active,
  ConditionStatus.Recurrence,
  ConditionStatus.Relapse,
]

/** Names what the score knows nothing of, an illness, a fever or a value for a doctor, and says what to do with it. */
export function illnessNote(
  { body, profile }: { body: Pick<Workspace['body'], 'labs'>; profile: Pick<Workspace['profile'], 'conditions'> },
  asOf: string,
  timezone: string,
  { text, locale }: Formatter,
): string | null {
  const today = formatZonedDate(asOf, timezone)
  const earliest = windowStart(today, daysOfIllness)
  const illnesses = profile.conditions.flatMap(({ label, status, since }) =>
    current.includes(status) && since !== null && since >= earliest && since <= today ? label : [],
  )
  const [highest] = body.labs
    .filter(({ code }) => code === 'body_temperature')
    .flatMap(({ history }) => history)
    .filter(({ observedAt }) => compareInstants(observedAt, minutesAfter(asOf, -minutesOfFever)) >= 0)
    .map(({ value }) => ({ value, degrees: inCelsius(value.value, value.unit) }))
    .filter(({ degrees }) => isFever(degrees))
    .sort((a, b) => b.degrees - a.degrees)
  const names = [...illnesses, ...(highest ? [healthLabValueText('body_temperature', highest.value, locale())] : [])]
  const urgent = body.labs
    .filter(({ alert, latest }) => {
      const day = formatZonedDate(latest.observedAt, timezone)
      return alert === LabAlert.SeeDoctorToday && day >= earliest && day <= today
    })
    .map(
      ({ code, label, latest }) =>
        `${healthMetricLabel(code, label, text)} ${healthLabValueText(code, latest.value, locale())}`,
    )
  const sentences = [
    urgent.length > 0 && `${urgent.join(', ')}: ${text('bodyLabs.alertStep.see_doctor_today')}`,
    names.length > 0 && text('dailyReadiness.illness', { names: names.join(', ') }),
  ].filter(Boolean)
  return sentences.join(' ') || null
}
