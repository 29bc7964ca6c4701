/*
 * Collects the names of current illnesses and of the highest recent fever and puts them into one
 * sentence, or returns null if there are none. Conditions are judged by day in the person's time
 * zone, temperatures by the exact time before the given moment.
 */
import { ConditionStatus } from '@/contract/records/profileFacts'
import type { SnapshotWorkspace } from '@/contract/sync/workspace'
import { formatZonedDate, windowStart } from '@/foundation/dates/dayKeys'
import { compareInstants, minutesAfter } from '@/foundation/dates/instants'
import type { Formatter } from '@/foundation/formatting/formatter'
import { inCelsius, isFever, minutesOfFever } from '@/foundation/health/fever'
import { healthLabValueText } from '../measurements/healthValues'

/** What has lasted longer is rather a condition to train with. */
const daysOfIllness = 14

/** But with these, training harms until they are over, however long that takes. */
const restsUntilResolved =
  /^(?!.*(?:chron|\bhiv\b)).*(?:(?:myo|peri|endo)[ck]ardit|herz(?:muskel|beutel)entz|concussion|gehirnersch|brain injury|schädel-?hirn|mononu[ck]le|glandular fever|pfeiffer|pneumonia|lungenentz|bronchitis|influenza|\bflu\b|grippe|covid|corona|infection|infekt|sepsis|mening|en[cz]ephalit|tuber[ck]ul|rhabdomyol)/i

/**
 * Conditions with any other status are left out, whatever their label or start.
 */
const current: readonly ConditionStatus[] = [
  ConditionStatus.Active,
  ConditionStatus.Recurrence,
  ConditionStatus.Relapse,
]

/** Names what the score knows nothing of, an illness or a fever, and says what to do with it. */
export function illnessNote(
  {
    body,
    profile,
  }: { body: Pick<SnapshotWorkspace['body'], 'labs'>; profile: Pick<SnapshotWorkspace['profile'], 'conditions'> },
  asOf: string,
  timezone: string,
  { text, locale }: Formatter,
): string | null {
  const today = formatZonedDate(asOf, timezone)
  const earliest = windowStart(today, daysOfIllness)
  const illnesses = profile.conditions.flatMap(({ label, status, since }) => {
    // Day keys compare correctly as text. An unknown or future start is no news, but the label can
    // still qualify the condition by the pattern above.
    const isNews = since !== null && since >= earliest && since <= today
    return current.includes(status) && (isNews || restsUntilResolved.test(label)) ? label : []
  })
  // The highest fever counts, not the latest, so 38.6 °C is named even after a reading of 37.
  // Degrees are converted only to compare: 101.5 °F is still shown in Fahrenheit.
  const [highest] = body.labs
    .filter(({ code }) => code === 'body_temperature')
    .flatMap(({ history }) => history)
    .filter(({ observedAt }) => compareInstants(observedAt, minutesAfter(asOf, -minutesOfFever)) >= 0)
    .map(({ value }) => ({ value, degrees: inCelsius(value.value, value.unit) }))
    .filter(({ degrees }) => isFever(degrees))
    .sort((a, b) => b.degrees - a.degrees)
  // The fever comes last, as in "Influenza, 39.4 °C".
  const names = [...illnesses, ...(highest ? [healthLabValueText('body_temperature', highest.value, locale())] : [])]
  return names.length > 0 ? text('dailyReadiness.illness', { names: names.join(', ') }) : null
}
