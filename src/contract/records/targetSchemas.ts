/*
 * Validates grades and thresholds, and ties the threshold's operator to the numbers that may come
 * with it.
 */
import { z } from 'zod'
import { ThresholdOperator } from './target'
import { trimmed } from './textFormats'

export const GradeSchema = z.object({ scaleCode: trimmed(1, 80), label: trimmed(1, 80) })

/**
 * The defaults apply before the refinement, so omitted fields arrive there as null. { operator:
 * 'range', value: 5 } fails because value is set and both bounds are null.
 */
export const ThresholdSchema = z
  .object({
    operator: z.enum(ThresholdOperator).default(ThresholdOperator.Minimum),
    value: z.number().nullable().default(null),
    lowerValue: z.number().nullable().default(null),
    upperValue: z.number().nullable().default(null),
  })
  .refine(
    ({ operator, value, lowerValue, upperValue }) =>
      operator === ThresholdOperator.Range
        ? value === null && lowerValue !== null && upperValue !== null && lowerValue <= upperValue
        : value !== null && lowerValue === null && upperValue === null,
    { message: 'Use value for minimum/maximum/exact; use ordered lowerValue and upperValue only for range.' },
  )
