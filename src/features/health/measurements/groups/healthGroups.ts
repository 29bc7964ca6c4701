/*
 * Sorts metrics into the cards of a page and carries saved card layouts over to the present cards.
 * Two tables assign metric codes to groups, and grouped walks a table to collect the items, so the
 * tables decide the order of cards and items. groupHealthMetrics adds a group for codes that its
 * table lacks, while groupBodyMeasurements drops them. The migration works on card codes alone and
 * replaces an old code by its successors.
 */
import { bodyMeasurements } from '@/contract/records/bodyMeasurements'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'
import type { OverviewLayoutMigration } from '@/foundation/kit/overview/overviewLayoutStore'

type GroupTable<Code extends string> = readonly { readonly code: Code; readonly metricCodes: readonly string[] }[]

/**
 * as const keeps the codes as literals, from which HealthGroupCode is made, and satisfies still
 * checks the shape of each entry.
 */
export const healthMetricGroups = [
  { code: 'sleep', metricCodes: ['sleep_duration', 'ultrahuman_sleep_score'] },
  { code: 'activity', metricCodes: ['step_count', 'vo2_max'] },
  { code: 'heart', metricCodes: ['resting_heart_rate', 'heart_rate_variability', 'heart_rate'] },
  { code: 'blood_pressure', metricCodes: ['systolic_blood_pressure', 'diastolic_blood_pressure'] },
  { code: 'stress', metricCodes: ['high_stress_duration'] },
  { code: 'breathing', metricCodes: ['respiratory_rate', 'oxygen_saturation'] },
  { code: 'temperature', metricCodes: ['body_temperature', 'skin_temperature', 'skin_temperature_deviation'] },
  {
    code: 'glucose',
    metricCodes: [
      'interstitial_glucose',
      'blood_glucose',
      'average_glucose',
      'glucose_time_in_target',
      'glucose_variability',
      'estimated_hba1c',
      'ultrahuman_metabolic_score',
    ],
  },
] as const satisfies GroupTable<string>
export type HealthGroupCode = (typeof healthMetricGroups)[number]['code'] | 'other'

export const bodyMeasurementGroups = (['composition', 'measurements'] as const).map((code) => ({
  code,
  metricCodes: Object.entries(bodyMeasurements).flatMap(([metric, { group }]) => (group === code ? [metric] : [])),
}))

export interface MetricGroup<Code, Item> {
  readonly code: Code
  readonly items: readonly Item[]
}

interface Coded {
  readonly code: string
}

const holds = (table: GroupTable<string>, code: string) => table.some(({ metricCodes }) => metricCodes.includes(code))

/**
 * Groups without items stay in the result, and items with the same code keep their order. A code
 * listed in two groups would show its items twice.
 */
const grouped = <Code extends string, Item extends Coded>(table: GroupTable<Code>, items: readonly Item[]) =>
  table.map(({ code, metricCodes }) => ({
    code,
    items: metricCodes.flatMap((metricCode) => items.filter((item) => item.code === metricCode)),
  }))

export function groupHealthMetrics<Item extends Coded>(
  items: readonly Item[],
  alwaysShown: readonly HealthGroupCode[] = [],
): MetricGroup<HealthGroupCode, Item>[] {
  const other = { code: 'other' as const, items: items.filter(({ code }) => !holds(healthMetricGroups, code)) }
  // The group of unknown codes comes last and goes through the same filter, so it too vanishes
  // when empty unless asked for.
  return [...grouped(healthMetricGroups, items), other].filter(
    (group) => group.items.length > 0 || alwaysShown.includes(group.code),
  )
}

export const groupBodyMeasurements = <Item extends Coded>(metrics: readonly Item[]) =>
  grouped(bodyMeasurementGroups, metrics).filter(({ items }) => items.length > 0)

const groupIcons: ReadonlyMap<string, NavigationIconName> = new Map([
  ['sleep', 'sleep'],
  ['activity', 'activity'],
  ['heart', 'health'],
  ['blood_pressure', 'speed'],
  ['stress', 'mindfulness'],
  ['breathing', 'breathwork'],
  ['temperature', 'temperature'],
  ['glucose', 'glucose'],
  ['composition', 'weight'],
  ['measurements', 'distance'],
])

export const healthGroupIcon = (code: string): NavigationIconName => groupIcons.get(code) ?? 'layers'

/**
 * The cards that now hold the readings of an old card; a code not listed here stands for itself.
 */
const successors: ReadonlyMap<string, readonly string[]> = new Map([
  ['recovery', ['heart', 'stress']],
  ['heart', ['heart', 'blood_pressure']],
])
const successorsOf = (code: string) => successors.get(code) ?? [code]
/**
 * Hidden codes in this set are dropped and worked out anew in apply, so it must hold the old codes
 * above and their successors.
 */
const regrouped = new Set(['recovery', 'heart', 'stress', 'blood_pressure'])

/** Layouts of the page that had a recovery card: each reading stays as visible as it was, and near its old place. */
export const healthCardLayoutMigration: OverviewLayoutMigration = {
  version: 1,
  apply({ order, hidden, added }) {
    const [heartHidden, recoveryHidden] = [hidden.includes('heart'), hidden.includes('recovery')]
    // The new heart card takes over from both old ones, so it is hidden only if both were.
    const bothHidden = heartHidden && recoveryHidden
    // A hidden card doesn't decide where heart goes while the other one is visible. With recovery
    // alone hidden, it leaves stress in its place, and heart stays at its own.
    const placesOf = (code: string) =>
      successorsOf(code).filter((next) => next !== 'heart' || bothHidden || !hidden.includes(code))
    // The set keeps the first place of a code that comes twice: recovery and heart, both visible,
    // give heart, stress, heart, blood_pressure, and the second heart falls away.
    return {
      order: [...new Set(order.flatMap(placesOf))],
      hidden: [
        ...hidden.filter((code) => !regrouped.has(code)),
        ...(bothHidden ? ['heart'] : []),
        ...(recoveryHidden ? ['stress'] : []),
        ...(heartHidden ? ['blood_pressure'] : []),
      ],
      ...(added && { added: [...new Set(added.flatMap(successorsOf))] }),
    }
  },
}
