/*
 * Looks up measurements of a recorded entry by code and turns the entry into the field values that
 * the climbing helpers work on. Both lookups give the first match, or undefined.
 */
import type { FieldValue } from '@/contract/exercises/exerciseFields'

/** One value of a recorded exercise's entry, as the movement reads give it. */
export interface RecordedMeasurement {
  readonly code: string
  readonly value?: number | string | null
  readonly option?: string | null
}

interface MeasuredEntry<Value extends RecordedMeasurement> {
  readonly values: readonly Value[]
}

const gradeFields: ReadonlySet<string> = new Set(['route_grade', 'boulder_grade'])

export const measurementByCode = <Value extends RecordedMeasurement>(
  { values }: MeasuredEntry<Value>,
  code: string,
): Value | undefined => values.find((value) => value.code === code)

export const climbingGradeMeasurement = <Value extends RecordedMeasurement>({
  values,
}: MeasuredEntry<Value>): Value | undefined => values.find(({ code }) => gradeFields.has(code))

export const climbingValuesFromMeasurements = ({
  values,
}: MeasuredEntry<RecordedMeasurement>): { values: FieldValue[] } => ({
  values: values.flatMap(({ code, option, value }) => {
    // A chosen option comes before the number. Since only null and undefined are dropped, {
    // option: null, value: 0 } still yields a recorded 0.
    const recorded = option ?? value
    return recorded === null || recorded === undefined ? [] : [{ fieldCode: code, value: recorded }]
  }),
})
