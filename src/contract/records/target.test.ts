/*
 * Pins which combinations of threshold fields pass, and that a refused combination gives exactly
 * one message.
 */
import { expect, test } from 'vitest'
import { parseIssues } from './parseIssues'
import { ThresholdSchema } from './targetSchemas'

const wrongThreshold = 'Use value for minimum/maximum/exact; use ordered lowerValue and upperValue only for range.'

// The first row leaves out the operator and passes as a minimum. Equal range bounds pass too,
// since only a lower bound above the upper one is out of order.
test.each([
  [{ value: 3 }, []],
  [{ operator: 'range', lowerValue: 3, upperValue: 3 }, []],
  [{ operator: 'range', lowerValue: 4, upperValue: 3 }, [wrongThreshold]],
  [{ operator: 'range', value: 5 }, [wrongThreshold]],
  [{ operator: 'minimum' }, [wrongThreshold]],
  [{ operator: 'exact', value: 5, lowerValue: 1 }, [wrongThreshold]],
])('threshold %j', (threshold, issues) => {
  expect(parseIssues(ThresholdSchema, threshold)).toEqual(issues)
})
