import type { z } from 'zod'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { vitalSeriesCodes } from '@/contract/reads/vitals'
import type { Observation as ObservationView } from '@/contract/reads/workspaceReads'
import { TargetMetric } from '@/contract/records/target'
import type { WorkspaceValue } from '@/contract/records/workspaceValue'
import type { WorkspaceBodySchema } from '@/contract/sync/workspace'
import { metricNameKeys } from '@/messages/codes/metricKeys'
import { dayOf } from '../days'
import { exactly, workspaceValue } from '../estimates'
import { textOf } from '../texts'
import { unitSymbol } from '../unitSymbols'
import type { Workspace } from '../workspace'
import { heartHistory } from './heartHistory'
import type { Observation } from './observations'
import { referenceRanges } from './referenceRanges'

type Body = z.input<typeof WorkspaceBodySchema>

const mostLabs = 120
const mostInHistory = 60
const mostWeights = 365
const bodyWeight = TargetMetric.BodyWeight

/** Measured while moving or eating: other pages show these. */
const elsewhere: ReadonlySet<string> = new Set([bodyWeight, 'long_run', ...Object.values(TargetMetric)])

function observedValue({ body: { data } }: Observation): WorkspaceValue {
  const { value, lower = value, upper = value, unit } = data
  return workspaceValue({ value, lower, upper }, unitSymbol(unit))
}

const readingOf = (observation: Observation) => ({
  observedAt: observation.at,
  value: observedValue(observation),
  source: observation.body.source,
})

const metricName = (locale: ContentLanguage, code: string) => textOf(locale, metricNameKeys[code] ?? code)

/** `metrics` holds every reading by its metric, oldest first. */
export function bodyRead(
  workspace: Workspace,
  metrics: ReadonlyMap<string, readonly Observation[]>,
  baselineWeight: number | null,
): Pick<Body, 'labs' | 'weight' | 'baselineWeight'> {
  const { timezone, locale } = workspace.person()
  const today = dayOf(workspace.now, timezone)
  const vitals: readonly string[] = vitalSeriesCodes
  return {
    labs: [...metrics]
      .filter(([code]) => !elsewhere.has(code))
      .flatMap(([code, readings]) => {
        const latest = readings.at(-1)
        if (!latest) return []
        const reference = referenceRanges[code]
        const applies = reference?.unit === latest.body.data.unit
        const history = vitals.includes(code) ? heartHistory(readings, today, timezone) : undefined
        return [
          {
            code,
            label: metricName(locale, code),
            latest: readingOf(latest),
            referenceLow: applies ? reference.low : null,
            referenceHigh: applies ? reference.high : null,
            referenceText: null,
            ...(history && { heartHistory: history }),
            history: readings.slice(-mostInHistory).map(readingOf).reverse(),
          },
        ]
      })
      .slice(0, mostLabs),
    weight: (metrics.get(bodyWeight) ?? []).slice(-mostWeights).map(readingOf).reverse(),
    baselineWeight: baselineWeight === null ? null : workspaceValue(exactly(baselineWeight), 'kg'),
  }
}

/** The latest reading of each metric, newest first. */
export function latestObservations(
  workspace: Workspace,
  metrics: ReadonlyMap<string, readonly Observation[]>,
): ObservationView[] {
  const { locale } = workspace.person()
  return [...metrics]
    .flatMap(([code, readings]) => {
      const latest = readings.at(-1)
      return latest ? [{ code, latest }] : []
    })
    .sort((first, second) => Date.parse(second.latest.at) - Date.parse(first.latest.at))
    .map(({ code, latest }) => ({
      id: String(latest.id),
      label: metricName(locale, code),
      value: observedValue(latest),
      observedAt: latest.at,
      source: latest.body.source,
    }))
}
