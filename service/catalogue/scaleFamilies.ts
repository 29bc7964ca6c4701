/*
 * Places climbing grades of several scales on common number lines, one for routes and one for
 * boulders. A base scale numbers its grades from 1, and `along` gives each grade of another scale
 * the value of a base grade, plus a fraction where it falls between two. Within a family, equal
 * values therefore mean equal difficulty. scaleFamily turns a family into its localized form.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { ScaleFamily } from '@/contract/exercises/exerciseDefinition'

type Grades = readonly (readonly [label: string, value: number])[]

/** The French and the Fontainebleau grades count the steps; the other scales lie along them, also between two steps. */
const steps = (labels: string): Grades => labels.split(' ').map((label, index) => [label, index + 1])

/**
 * Numbered by position, so 4a is 4, 6a is 10 and 9c is 32. Inserting a grade would shift the value
 * of each one after it, in the scales built on this one too.
 */
const frenchRoute = steps(
  '1 2 3 4a 4b 4c 5a 5b 5c 6a 6a+ 6b 6b+ 6c 6c+ 7a 7a+ 7b 7b+ 7c 7c+ 8a 8a+ 8b 8b+ 8c 8c+ 9a 9a+ 9b 9b+ 9c',
)
/**
 * Has its own count from 1: 6A is 6 here, while the route grade 6a is 10, so values of the two
 * families can't be compared.
 */
const fontBoulder = steps('3 4 4+ 5 5+ 6A 6A+ 6B 6B+ 6C 6C+ 7A 7A+ 7B 7B+ 7C 7C+ 8A 8A+ 8B 8B+ 8C 8C+ 9A')

/**
 * The places have to be listed from easy to hard, as the order is taken over unsorted.
 */
function along(base: Grades, places: readonly (readonly [label: string, grade: string, between?: number])[]): Grades {
  const values = new Map(base)
  return places.map(([label, grade, between = 0]) => {
    const value = values.get(grade)
    // The scales are built when the module loads, so a mistyped base grade fails at once instead
    // of giving NaN.
    if (value === undefined) throw new Error(`There is no grade ${grade}`)
    // For example, IV− lies at 3 + 0.5 = 3.5, between III at 3 and IV at 4.
    return [label, value + between]
  })
}

/**
 * Not every French step has a counterpart: VIII+ is 17 and IX− is 19, with nothing at 7b, which is
 * 18. The minus in these labels is the typographic sign, which a hyphen doesn't match.
 */
const uiaaRoute = along(frenchRoute, [
  ['I', '1'],
  ['II', '2'],
  ['III', '3'],
  ['IV−', '3', 0.5],
  ['IV', '4a'],
  ['IV+', '4a', 0.5],
  ['V−', '4b'],
  ['V', '4c'],
  ['V+', '5a'],
  ['VI−', '5b'],
  ['VI', '5c'],
  ['VI+', '6a'],
  ['VII−', '6a+'],
  ['VII', '6b'],
  ['VII+', '6b+'],
  ['VIII−', '6c+'],
  ['VIII', '7a'],
  ['VIII+', '7a+'],
  ['IX−', '7b+'],
  ['IX', '7c'],
  ['IX+', '7c+'],
  ['X−', '8a+'],
  ['X', '8b'],
  ['X+', '8b+'],
  ['XI−', '8c+'],
  ['XI', '9a'],
  ['XI+', '9a+'],
  ['XII−', '9b+'],
  ['XII', '9c'],
])

/**
 * 5.11b has no French step of its own and lies at 14.5, between 6c and 6c+.
 */
const yosemiteRoute = along(frenchRoute, [
  ['5.0', '1'],
  ['5.1', '2'],
  ['5.2', '2', 0.5],
  ['5.3', '3'],
  ['5.4', '4a'],
  ['5.5', '4b'],
  ['5.6', '4c'],
  ['5.7', '5a'],
  ['5.8', '5b'],
  ['5.9', '5c'],
  ['5.10a', '6a'],
  ['5.10b', '6a+'],
  ['5.10c', '6b'],
  ['5.10d', '6b+'],
  ['5.11a', '6c'],
  ['5.11b', '6c', 0.5],
  ['5.11c', '6c+'],
  ['5.11d', '7a'],
  ['5.12a', '7a+'],
  ['5.12b', '7b'],
  ['5.12c', '7b+'],
  ['5.12d', '7c'],
  ['5.13a', '7c+'],
  ['5.13b', '8a'],
  ['5.13c', '8a+'],
  ['5.13d', '8b'],
  ['5.14a', '8b+'],
  ['5.14b', '8c'],
  ['5.14c', '8c+'],
  ['5.14d', '9a'],
  ['5.15a', '9a+'],
  ['5.15b', '9b'],
  ['5.15c', '9b+'],
  ['5.15d', '9c'],
])

/**
 * Three grades share the gap between the French 2 and 3: 7, 8 and 9 become 2.25, 2.5 and 2.75.
 */
const ewbankRoute = along(frenchRoute, [
  ['4', '1'],
  ['5', '1', 0.5],
  ['6', '2'],
  ['7', '2', 0.25],
  ['8', '2', 0.5],
  ['9', '2', 0.75],
  ['10', '3'],
  ['11', '3', 0.5],
  ['12', '4a'],
  ['13', '4b'],
  ['14', '4c'],
  ['15', '5a'],
  ['16', '5b'],
  ['17', '5c'],
  ['18', '6a'],
  ['19', '6a+'],
  ['20', '6b'],
  ['21', '6b+'],
  ['22', '6c'],
  ['23', '6c+'],
  ['24', '7a'],
  ['25', '7a+'],
  ['26', '7b'],
  ['27', '7b+'],
  ['28', '7c'],
  ['29', '8a'],
  ['30', '8a+'],
  ['31', '8b'],
  ['32', '8b+'],
  ['33', '8c'],
  ['34', '8c+'],
  ['35', '9a'],
  ['36', '9a+'],
  ['37', '9b'],
  ['38', '9b+'],
  ['39', '9c'],
])

/**
 * Uses whole steps only and skips some: V3 is 6 and V4 is 8, with nothing at 6A+.
 */
const vBoulder = along(fontBoulder, [
  ['VB', '3'],
  ['V0', '4'],
  ['V1', '5'],
  ['V2', '5+'],
  ['V3', '6A'],
  ['V4', '6B'],
  ['V5', '6C'],
  ['V6', '7A'],
  ['V7', '7A+'],
  ['V8', '7B'],
  ['V9', '7C'],
  ['V10', '7C+'],
  ['V11', '8A'],
  ['V12', '8A+'],
  ['V13', '8B'],
  ['V14', '8B+'],
  ['V15', '8C'],
  ['V16', '8C+'],
  ['V17', '9A'],
])

/**
 * `as const` keeps the keys and scale codes literal; ScaleFamilyCode is derived from the keys.
 */
const families = {
  route_grade: {
    label: { en: 'Route grades', de: 'Routengrade' },
    scales: [
      { code: 'french_route', label: { en: 'French', de: 'Französisch' }, grades: frenchRoute },
      { code: 'uiaa_route', label: { en: 'UIAA', de: 'UIAA' }, grades: uiaaRoute },
      { code: 'yosemite_route', label: { en: 'YDS (USA)', de: 'YDS (USA)' }, grades: yosemiteRoute },
      { code: 'ewbank_route', label: { en: 'Ewbank (Australia)', de: 'Ewbank (Australien)' }, grades: ewbankRoute },
    ],
  },
  boulder_grade: {
    label: { en: 'Boulder grades', de: 'Bouldergrade' },
    scales: [
      { code: 'font_boulder', label: { en: 'Fontainebleau', de: 'Fontainebleau' }, grades: fontBoulder },
      { code: 'v_boulder', label: { en: 'V scale', de: 'V-Skala' }, grades: vBoulder },
    ],
  },
} as const
export type ScaleFamilyCode = keyof typeof families

/**
 * Only the names of the family and its scales depend on the locale; grade labels are the same in
 * each language.
 */
export function scaleFamily(code: ScaleFamilyCode, locale: ContentLanguage): ScaleFamily {
  const { label, scales } = families[code]
  return {
    familyCode: code,
    label: label[locale],
    scales: scales.map((scale) => ({
      scaleCode: scale.code,
      label: scale.label[locale],
      values: scale.grades.map(([grade, value]) => ({ value, label: grade })),
    })),
  }
}
