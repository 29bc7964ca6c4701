import { ConditionStatus } from '@/contract/records/profileFacts'
import type { Workspace } from '@/contract/sync/workspace'
import { formatZonedDate, windowStart } from '@/foundation/dates/dayKeys'
import { compareInstants, minutesAfter } from '@/foundation/dates/instants'
import type { Formatter } from '@/foundation/formatting/formatter'
import { healthLabValueText } from '../measurements/healthValues'

/** In degrees Celsius. */
const fever = 38
/** A fever that a remedy has brought down is still one. */
const minutesOfFever = 24 * 60
/** What has lasted longer is rather a condition to train with. */
const daysOfIllness = 14

const current: readonly ConditionStatus[] = [
  ConditionStatus.Active,
  ConditionStatus.Recurrence,
  ConditionStatus.Relapse,
]

const celsius = (value: number | null, unit: string) =>
  value !== null && /f/i.test(unit) ? (value - 32) / 1.8 : (value ?? 0)

/** Names an illness or a fever, of which the score knows nothing, and says what to do with it. */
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
    .map(({ value }) => ({ value, degrees: celsius(value.value, value.unit) }))
    .filter(({ degrees }) => degrees >= fever)
    .sort((a, b) => b.degrees - a.degrees)
  const names = [...illnesses, ...(highest ? [healthLabValueText('body_temperature', highest.value, locale())] : [])]
  return names.length > 0 ? text('dailyReadiness.illness', { names: names.join(', ') }) : null
}
