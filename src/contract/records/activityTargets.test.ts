/*
 * Checks the rules that span several fields of activity evidence, movement target rules, target
 * saves and daily target updates. Each table row gives an input and the exact messages expected
 * from parseIssues, with an empty list for accepted input. As toEqual compares whole lists, a row
 * also proves that no further rule was triggered and that the messages keep the order of the
 * checks.
 */
import { describe, expect, test } from 'vitest'
import {
  ActivityEvidenceSchema,
  ActivityTargetRuleSchema,
  ActivityTargetUpdateSchema,
  MovementTargetSaveSchema,
} from './activityTargets'
import { parseIssues } from './parseIssues'

describe('activity evidence', () => {
  // The comparison names no operator and relies on the threshold default, which is minimum.
  const load = (scope: string) => ({ fieldCode: 'added_load', scope, comparison: { value: 10 } })
  const needsField =
    'sum, best, grade_pyramid and active_days with minimumDailyQuantity require a fieldCode; other counts do not.'
  // Shared by two rows, since an entry qualifier and completedOnly break the same rule.
  const wholeInstance =
    'An instance measure cannot allocate a whole-instance value to qualifying entries. Use instance qualifiers or an entry measure.'

  // The row with bestDirection and a daily minimum on sessions expects two messages and not the
  // one about fieldCode: a daily minimum calls for a field whatever the measure is, and the row
  // supplies one. The row with two added_load qualifiers passes because their scopes differ. The
  // numeric and option pair after it fails because both are of entry scope, which the option
  // qualifier takes by default.
  test.each([
    [{ measure: 'sessions' }, []],
    [{ measure: 'sessions', fieldCode: 'distance' }, [needsField]],
    [{ measure: 'sum' }, [needsField]],
    [{ measure: 'active_days', minimumDailyQuantity: 10 }, [needsField]],
    [{ measure: 'active_days', minimumDailyQuantity: 10, fieldCode: 'duration' }, []],
    [
      { measure: 'sessions', minimumDailyQuantity: 10, fieldCode: 'duration', bestDirection: 'lower' },
      [
        'bestDirection is only meaningful for a best measure.',
        'minimumDailyQuantity is only meaningful for active_days.',
      ],
    ],
    [
      { measure: 'grade_pyramid', fieldCode: 'grade', fieldScope: 'instance' },
      ['Grade pyramids use entry-level grades.'],
    ],
    [{ measure: 'entries', numericQualifiers: [load('entry'), load('instance')] }, []],
    [
      {
        measure: 'entries',
        numericQualifiers: [load('entry')],
        optionQualifiers: [{ fieldCode: 'added_load', optionCodes: ['heavy'] }],
      },
      ['Use one qualifier per field and scope; categorical choices within it are OR.'],
    ],
    [{ measure: 'sum', fieldCode: 'distance', fieldScope: 'instance', numericQualifiers: [load('instance')] }, []],
    [
      { measure: 'sum', fieldCode: 'distance', fieldScope: 'instance', numericQualifiers: [load('entry')] },
      [wholeInstance],
    ],
    [{ measure: 'best', fieldCode: 'distance', fieldScope: 'instance', completedOnly: true }, [wholeInstance]],
  ])('%j', (evidence, issues) => {
    expect(parseIssues(ActivityEvidenceSchema, evidence)).toEqual(issues)
  })
})

describe('movement target rule', () => {
  // The smallest valid rule. Each row below spreads its change over it, so a message can be traced
  // to that change.
  const rule = { evidence: { measure: 'sessions' }, threshold: { value: 3 } }
  // Minimum is the default operator, so only the row about allowed shortfall needs to name
  // another.
  const override = (startsOn: string, endsOn: string, operator = 'minimum') => ({
    startsOn,
    endsOn,
    threshold: { operator, value: 2 },
  })
  const overlap = 'Expectation overrides must have ordered, nonoverlapping dates.'
  const onlyPyramid = 'Only a grade_pyramid has required grade buckets.'

  test('is weekly and without dates unless it says otherwise', () => {
    expect(ActivityTargetRuleSchema.parse(rule)).toMatchObject({
      period: 'week',
      startsOn: null,
      endsOn: null,
      threshold: { operator: 'minimum' },
    })
  })

  // The pyramid rule is tested from both sides: a pyramid without buckets, and buckets without a
  // pyramid. Overrides listed in reverse order pass, since they are sorted before the check. An
  // override of a single day passes too, but two that share 2026-01-11 overlap, because both ends
  // are inclusive.
  test.each([
    [{ period: 'since_start', startsOn: '2026-01-05' }, []],
    [
      { period: 'since_start', startsOn: '2026-01-05', endsOn: '2026-02-05' },
      ['since_start requires startsOn and no endsOn. Use goal for a fixed interval.'],
    ],
    [{ period: 'goal', startsOn: '2026-01-05' }, ['A fixed goal period requires startsOn and endsOn.']],
    [{ startsOn: '2026-01-06', endsOn: '2026-01-05' }, ['endsOn must not precede startsOn.']],
    [
      { allowedShortfall: 1, expectationOverrides: [override('2026-01-05', '2026-01-11', 'maximum')] },
      ['An allowed shortfall requires minimum thresholds, including dated expectations.'],
    ],
    [{ evidence: { measure: 'grade_pyramid', fieldCode: 'grade' } }, [onlyPyramid]],
    [{ buckets: [{ grade: { scaleCode: 'font', label: '6A' }, requiredCount: 4 }] }, [onlyPyramid]],
    [{ expectationOverrides: [override('2026-01-12', '2026-01-18'), override('2026-01-05', '2026-01-11')] }, []],
    [{ expectationOverrides: [override('2026-01-05', '2026-01-05')] }, []],
    [{ expectationOverrides: [override('2026-01-11', '2026-01-18'), override('2026-01-05', '2026-01-11')] }, [overlap]],
    [{ expectationOverrides: [override('2026-01-11', '2026-01-05')] }, [overlap]],
  ])('with %j', (change, issues) => {
    expect(parseIssues(ActivityTargetRuleSchema, { ...rule, ...change })).toEqual(issues)
  })

  // Covers a new target with neither id, a revision with both, and a save that breaks both rules
  // at once and so gets both messages.
  test('is revised only against the revision that the writer saw, and in a phase only of a programme', () => {
    const save = { label: 'Climb', rule, rationale: 'Asked for it' }
    expect(parseIssues(MovementTargetSaveSchema, save)).toEqual([])
    expect(parseIssues(MovementTargetSaveSchema, { ...save, targetId: 4, expectedRevisionId: 9 })).toEqual([])
    expect(parseIssues(MovementTargetSaveSchema, { ...save, targetId: 4, userProgramPhaseId: 2 })).toEqual([
      'A revision requires both targetId and expectedRevisionId; a new target has neither.',
      'A program phase requires its program enrollment.',
    ])
  })
})

const minimum = { operator: 'minimum', value: 300 }
const onlyCustom = 'Only custom targets accept a value.'

// Without a mode, a value and null are both accepted. The last two rows fail inside target, so
// their messages carry that path in front, while the rule across mode and target reports on the
// whole update and has no prefix.
test.each([
  [{ mode: 'custom', target: minimum }, []],
  [{ mode: 'none', target: null }, []],
  [{ target: minimum }, []],
  [{ target: null }, []],
  [{ mode: 'custom', target: null }, [onlyCustom]],
  [{ mode: 'automatic', target: minimum }, [onlyCustom]],
  [
    { target: { operator: 'range', lowerValue: 500, upperValue: 400 } },
    ['target: The upper bound must not be below the minimum.'],
  ],
  [{ target: { ...minimum, lowerValue: 1 } }, ['target: Unrecognized key: "lowerValue"']],
])('daily target update %j', (change, issues) => {
  // Mode and target come from the row, and mode stays absent where the row leaves it out.
  const update = { requestId: '7f1f0a52-8f0c-4c8e-9a52-0f2f6f0c7e11', metricCode: 'active_energy', ...change }
  expect(parseIssues(ActivityTargetUpdateSchema, update)).toEqual(issues)
})
