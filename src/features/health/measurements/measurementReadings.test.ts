/*
 * Covers the conversion of measurements into chart points, the judging of a lab value against its
 * reference, and the search among source documents. The three parts share no state; `amount`
 * supplies the values for the first two. The expected chart numbers are in kilograms, so the entry
 * in pounds shows that each reading is converted from its own unit.
 */
import { expect, it } from 'vitest'
import { labReferenceStatus } from './labs/bodyLabs'
import { measurementHistoryPoints, measurementReading } from './measurementReadings'
import { filterSources, sourceTypeLabels } from '../documents/sourceDocuments'

const amount = (value: number | null, lower: number | null = null, upper: number | null = null) => ({
  value,
  lower,
  upper,
  unit: 'kg',
})

// The entry in pounds has no value of its own, only bounds. Its midpoint is 150 lb, or 68.04 kg,
// and its lower bound of 100 lb is 45.36 kg.
it('draws a history in the person’s units, oldest first, and a gap where nothing is known', () => {
  const pounds = { ...amount(null, 100, 200), unit: 'lb' }
  const metric = {
    code: 'body_weight',
    latest: { value: amount(80) },
    history: [
      { observedAt: '2026-03-02T08:00:00Z', value: amount(80) },
      // Later in the day by its text, earlier by its instant.
      { observedAt: '2026-03-02T09:30:00+02:00', value: pounds },
    ],
  }
  // 09:30 at +02:00 is 07:30 UTC, so the entry in pounds comes first although it is listed second.
  const [first, second] = measurementHistoryPoints(metric)
  expect(first?.value).toBeCloseTo(68.04)
  expect(first?.lower).toBeCloseTo(45.36)
  expect(second).toMatchObject({ date: '2026-03-02T08:00:00Z', value: 80, lower: null, upper: null, excluded: false })
  // Without an estimate the point keeps its date and its excluded flag, and its value is null,
  // which makes the gap.
  expect(measurementReading('2026-03-02', null, true)).toEqual({ date: '2026-03-02', value: null, excluded: true })
})

// The span from 5 to 7 is judged by its middle, 6, which is above 5. A lower bound alone gives no
// number, so that result stays unknown despite having a reference.
it.each([
  ['within its range', amount(4), 3.5, 5, 'in_range'],
  ['below the upper bound alone', amount(4), null, 5, 'in_range'],
  ['between its own bounds', amount(null, 5, 7), 3.5, 5, 'out_of_range'],
  ['without a reference', amount(4), null, null, 'unknown'],
  ['without a number', amount(null, 2), 3.5, 5, 'unknown'],
])('judges a lab value %s', (_name, value, referenceLow, referenceHigh, expected) => {
  expect(labReferenceStatus({ latest: { value }, referenceLow, referenceHigh })).toBe(expected)
})

it('finds source documents by their type and by what they tell', () => {
  const document = (title: string, typeLabel: string | null, tag = 'x') => ({
    title,
    typeLabel,
    summary: 'Summary',
    author: null,
    tags: [{ slug: tag, label: tag }],
  })
  const documents = [document('Blood test', 'Report', 'Iron'), document('Letter', null), document('Scan', 'Report')]
  const find = (query: string, typeLabel = '') =>
    filterSources(documents, { query, typeLabel }).map(({ title }) => title)
  // Case and surrounding blanks don't matter, and a blank query leaves the choice to the type.
  // Searching for "null" finds nothing, which proves that a missing type label isn't turned into
  // text.
  expect([find(' IRON '), find('  ', 'Report'), find('null')]).toEqual([['Blood test'], ['Blood test', 'Scan'], []])
  expect(sourceTypeLabels(documents)).toEqual(['Report'])
})
