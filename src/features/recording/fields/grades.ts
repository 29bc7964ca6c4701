/*
 * Picks the scale a grade is shown in and the colour it gets. A value is first parsed to a
 * position in its family, then turned into the nearest French or Fontainebleau label, whose
 * leading number decides the tone. The preferred scale therefore has no influence on the colour.
 */
import type { InjectionKey } from 'vue'
import type { ScaleFamily } from '@/contract/exercises/exerciseDefinition'
import { type MeasurementPreferences, preferredGradeScale } from '@/contract/exercises/measurementPreferences'
import { nearestScaleLabel, parseScaleValue, type Scale } from '@/foundation/formatting/orderedScale'

export type GradeTone = 'unknown' | 'yellow' | 'orange' | 'blue' | 'red' | 'black' | 'white'

/** The grade last chosen in one climbing log, by scale family. */
export const recentClimbingGrades: InjectionKey<Map<string, number>> = Symbol('recentClimbingGrades')

const scaleOf = ({ scales }: ScaleFamily, code: string | null) => scales.find(({ scaleCode }) => scaleCode === code)

export const shownScale = (family: ScaleFamily, preferences: Readonly<MeasurementPreferences>): Scale | undefined =>
  scaleOf(family, preferredGradeScale(family.familyCode, preferences)) ?? family.scales[0]

/** The colour of a French or Fontainebleau grade, as gyms mark their circuits. */
export function gradeToneForLabel(label: string | null | undefined): GradeTone {
  // Reads only the leading digits: 7b gives 7, while V3 or an empty label gives NaN.
  const degree = Number.parseInt(label ?? '', 10)
  if (Number.isNaN(degree)) return 'unknown'
  if (degree < 5) return 'yellow'
  if (degree < 6) return 'orange'
  if (degree < 7) return 'blue'
  if (degree < 8) return 'red'
  // The number alone cannot split degree 8, so the letter is tested: 8a+ is black, 8C is white.
  return degree >= 9 || /^8c/i.test(label ?? '') ? 'white' : 'black'
}

export function gradeTone(family: ScaleFamily, value: number | string | null | undefined): GradeTone {
  // The thresholds need labels that begin with a degree, so V grades are coloured through the
  // Fontainebleau label at their position.
  const scale = scaleOf(family, 'french_route') ?? scaleOf(family, 'font_boulder')
  return gradeToneForLabel(nearestScaleLabel(scale, parseScaleValue(family, value)))
}
