/*
 * Checks which facts can apply to a person and what an update of facts accepts. The first part
 * passes recorded facts directly, the second goes through the update schema.
 */
import { expect, test } from 'vitest'
import { parseIssues } from './parseIssues'
import { isProfileFactApplicable, ProfileFactsUpdateSchema } from './profileFacts'

test('pregnancy facts apply only to a recorded female sex at birth', () => {
  const sex = { factCode: 'sex_at_birth', value: 'female' }
  expect(isProfileFactApplicable('due_date', [sex])).toBe(true)
  // A state of known counts like no state at all; only missing makes the recorded value void.
  expect(isProfileFactApplicable('due_date', [{ ...sex, valueState: 'known' }])).toBe(true)
  expect(isProfileFactApplicable('due_date', [{ ...sex, valueState: 'missing' }])).toBe(false)
  expect(isProfileFactApplicable('due_date', [{ ...sex, value: 'male' }])).toBe(false)
  expect(isProfileFactApplicable('due_date', [])).toBe(false)
  expect(isProfileFactApplicable('height', [])).toBe(true)
})

const update = (...facts: object[]) => ({ requestId: '7f1f0a52-8f0c-4c8e-9a52-0f2f6f0c7e11', facts })

// Zero and null must stay apart, since null removes a fact while zero is a value. A check for
// truthiness would mix them up.
test('an update keeps zero, removes with null and trims texts', () => {
  const facts = [
    { factCode: 'baseline_weight', value: 0 },
    { factCode: 'height', value: null },
    { factCode: 'allergies', value: [' nuts '] },
  ]
  expect(ProfileFactsUpdateSchema.parse(update(...facts)).facts.map(({ value }) => value)).toEqual([0, null, ['nuts']])
})

test('an update changes a fact once and never the cycle factors', () => {
  const height = { factCode: 'height', value: 170 }
  // The message carries the path of the list, not of one entry, because the rule compares all
  // entries.
  expect(parseIssues(ProfileFactsUpdateSchema, update(height, height))).toEqual([
    'facts: Each fact can be changed once per request.',
  ])
  expect(parseIssues(ProfileFactsUpdateSchema, update({ factCode: 'cycle_factors', value: null }))).toHaveLength(1)
  expect(parseIssues(ProfileFactsUpdateSchema, update())).toHaveLength(1)
})
