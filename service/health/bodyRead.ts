/*
 * Turns stored observations into the shapes that the client reads: `bodyRead` builds the cards of
 * the latest values with their histories and the weight curve, `observationViews` a plain list.
 * Both take readings that the caller has selected, and share the helpers that format a value, name
 * a metric and add the alert fields. Histories and weights are instead read here from the
 * workspace, through `countedReadings`, so that several devices don't show the same measurement
 * twice.
 */
import type { z } from 'zod'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { vitalSeriesCodes } from '@/contract/reads/vitals'
import type { Observation as ObservationView } from '@/contract/reads/workspaceReads'
import { TargetMetric } from '@/contract/records/target'
import type { WorkspaceValue } from '@/contract/records/workspaceValue'
import type { WorkspaceBodySchema } from '@/contract/sync/workspace'
import { metricNameKeys } from '@/messages/codes/metricKeys'
import type { PersonBasics } from '../profile/personBasics'
import { exactly, workspaceValue } from '../snapshot/workspaceValue'
import { textOf } from '../wording/texts'
import { unitSymbol } from '@/foundation/units/unitSymbols'
import type { Workspace } from '../storage/workspace'
import { countedReadings } from './countedReadings'
import { heartHistory } from './heartHistory'
import { alertFields, type LabBasics, labPerson, urgentAmong } from './labPerson'
import type { Observation } from './observations'
import { referenceRange } from './referenceRanges'

type Body = z.input<typeof WorkspaceBodySchema>

const mostLabs = 120
/**
 * A number of readings, not of days: a metric with several counted readings a day fills it sooner.
 */
const mostInHistory = 60
const mostObservations = 300
const mostWeights = 365
const weeksInHeartCard = 52
const bodyWeight = TargetMetric.BodyWeight

/** Measured while moving or eating: other pages show these. */
const elsewhere: ReadonlySet<string> = new Set([bodyWeight, 'long_run', ...Object.values(TargetMetric)])

/**
 * An observation without bounds gets its value as both of them, so a plain 72 becomes the range
 * from 72 to 72. The defaults apply to each bound by itself.
 */
function observedValue({ body: { data } }: Observation): WorkspaceValue {
  const { value, lower = value, upper = value, unit } = data
  return workspaceValue({ value, lower, upper }, unitSymbol(unit))
}

const readingOf = (observation: Observation) => ({
  observedAt: observation.at,
  value: observedValue(observation),
  source: observation.body.source,
})

/**
 * A metric without a name key hands its own code to `textOf`.
 */
const metricName = (locale: ContentLanguage, code: string) => textOf(locale, metricNameKeys[code] ?? code)

/** `latest` holds the latest reading of each metric. */
export function bodyRead(
  workspace: Workspace,
  latest: readonly Observation[],
  basics: Pick<PersonBasics, 'age' | 'baselineWeight' | 'dueDate' | 'sex'>,
): Pick<Body, 'labs' | 'weight' | 'baselineWeight'> {
  const { locale } = workspace.person()
  const { baselineWeight } = basics
  // Yields the person as of a given time, because a reference range has to fit the day of the
  // reading and not today.
  const personAt = labPerson(workspace, basics)
  // Judged over `latest` as it came in, before the filter and the limit below take readings away.
  const urgent = urgentAmong(workspace, latest, basics)
  const vitals: readonly string[] = vitalSeriesCodes
  // The order matters for the limit: with the newest first, it is the oldest readings that are cut
  // off.
  const lastOf = (code: string, limit: number) =>
    countedReadings(workspace, code, { newestFirst: true, limit }).map(readingOf)
  // The filter runs before the limit, so that metrics shown on other pages don't use up any of the
  // 120 places.
  return {
    labs: latest
      .filter(({ body }) => !elsewhere.has(body.data.metricCode))
      .slice(0, mostLabs)
      .map((reading) => {
        const { metricCode: code, unit } = reading.body.data
        const { range, basis } = referenceRange(code, unit, personAt(reading.at))
        const [referenceLow, referenceHigh] = range
        // Only the vital series get the weekly history; for other metrics it stays undefined, and
        // the spread below then leaves the field out altogether.
        const history = vitals.includes(code) ? heartHistory(workspace, code, weeksInHeartCard) : undefined
        return {
          code,
          label: metricName(locale, code),
          latest: readingOf(reading),
          referenceLow,
          referenceHigh,
          referenceText: null,
          ...(basis && { referenceBasis: basis }),
          ...alertFields(urgent, reading),
          ...(history && { heartHistory: history }),
          history: lastOf(code, mostInHistory),
        }
      }),
    weight: lastOf(bodyWeight, mostWeights),
    baselineWeight: baselineWeight === null ? null : workspaceValue(exactly(baselineWeight), 'kg'),
  }
}

/** Newest first. */
export function observationViews(
  workspace: Workspace,
  readings: readonly Observation[],
  basics: LabBasics,
): ObservationView[] {
  const { locale } = workspace.person()
  // Takes in the readings beyond the limit too, since it runs on the whole list.
  const urgent = urgentAmong(workspace, readings, basics)
  // Sorts a copy by instant, as the given list is read-only, and does so before the limit: of 400
  // readings the newest 300 remain, in whatever order they came.
  return readings
    .toSorted((first, second) => Date.parse(second.at) - Date.parse(first.at))
    .slice(0, mostObservations)
    .map((reading) => ({
      id: String(reading.id),
      label: metricName(locale, reading.body.data.metricCode),
      value: observedValue(reading),
      observedAt: reading.at,
      source: reading.body.source,
      ...alertFields(urgent, reading),
    }))
}
