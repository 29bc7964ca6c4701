/*
 * Runs combinations of point and bounds through the schema and compares the complete list of
 * messages; an empty list means the value is accepted.
 */
import { expect, test } from 'vitest'
import { parseIssues } from './parseIssues'
import { WorkspaceValueSchema } from './workspaceValue'

const incomplete = 'A workspace value needs a point or a complete range.'
const unordered = 'A workspace value range must be ordered.'
const outside = 'Workspace bounds must contain the point estimate.'

// In the last row 7 to 6 is unordered and 5 lies below 7, so both messages appear, in the order of
// the checks.
test.each([
  [null, 1, 2, []],
  [5, 4, null, []],
  [5, null, null, []],
  [null, 1, null, [incomplete]],
  [null, 2, 1, [unordered]],
  [5, 6, null, [outside]],
  [5, null, 4, [outside]],
  [5, 7, 6, [unordered, outside]],
])('value %j within %j and %j', (value, lower, upper, issues) => {
  expect(parseIssues(WorkspaceValueSchema, { value, lower, upper, unit: 'kg' })).toEqual(issues)
})
