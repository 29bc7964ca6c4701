/*
 * Parses whole commands with CycleCommandSchema, so the paths in the issues begin with `data`.
 * Both tests change a base that is valid for their kind of command.
 */
import { expect, test } from 'vitest'
import { CycleCommandSchema } from './cycle'
import { parseIssues } from './parseIssues'

const requestId = '7f1f0a52-8f0c-4c8e-9a52-0f2f6f0c7e11'
const period = { requestId, recordId: null, startedOn: '2026-03-10', flow: 'light', notes: '', exactDates: true }
const details = {
  date: '2026-03-10',
  flow: null,
  symptoms: [],
  mood: null,
  ovulationTest: null,
  basalTemperatureC: 36.6,
  cervicalMucus: null,
  sexualActivity: null,
}

// Equal dates pass, so a period of one day ends on the day it starts.
test('a period may still run or last one day, but not end before it starts', () => {
  const issues = (endedOn: string | null) =>
    parseIssues(CycleCommandSchema, { kind: 'period', data: { ...period, endedOn } })
  expect(issues(null)).toEqual([])
  expect(issues('2026-03-10')).toEqual([])
  expect(issues('2026-03-09')).toEqual(['data.endedOn: The end date must follow the start date.'])
})

test('a day says of every observation whether it was recorded', () => {
  const issues = (change: object) =>
    parseIssues(CycleCommandSchema, {
      kind: 'day',
      data: { requestId, recordId: null, details: { ...details, ...change }, notes: '' },
    })
  expect(issues({})).toEqual([])
  // The undefined value overrides the null of the base. Null says that nothing was recorded; a
  // missing answer is refused.
  expect(issues({ mood: undefined })).toHaveLength(1)
  expect(issues({ basalTemperatureC: 29.9 })).toHaveLength(1)
})
