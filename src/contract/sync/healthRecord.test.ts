/*
 * These tests fix which imported health records are accepted and which issues the others raise.
 * Each case starts from a valid form, lays a small change over it and parses the result, so the
 * change alone explains the outcome. Batch size and the outcome of sensor acquisition are tested
 * apart at the end.
 */
import { describe, expect, it } from 'vitest'
import { parseIssues } from '@/contract/records/parseIssues'
import { SensorAcquisitionSchema } from './healthImportSchemas'
import { HealthImportBatchSchema, HealthRecordSchema } from './healthRecord'

const start = '2026-03-02T08:00:00Z'
/**
 * Two seconds after the start, written with a numeric offset instead of Z so that both notations
 * are exercised. The exercise form therefore lasts 2000 ms, which the sample cases rely on.
 */
const end = '2026-03-02T08:00:02+00:00'
const base = { externalRecordId: 'r', dataOriginPackageName: 'com.example', observedAt: start, lastModifiedAt: start }
const period = { startedAt: start, endedAt: end }

/**
 * Each entry holds what its type needs beyond the shared base. The steps entry also replaces the
 * package name, which works because the form is spread after the base.
 */
const forms = {
  weight: { kilograms: 70 },
  body_fat: { percentage: 100 },
  heart_rate: { ...period, value: 55, sampleCount: 3, minimum: 50, maximum: 60 },
  nutrition: { ...period, nutrientsGrams: {} },
  hydration: { ...period, milliliters: 250 },
  exercise: { ...period, exerciseType: 'running' },
  steps_daily: {
    dataOriginPackageName: 'health_connect_aggregate',
    date: '2026-03-02',
    timezone: 'Europe/Zurich',
    count: 9000,
    contributingOrigins: [],
  },
}

/**
 * The change is spread last and so wins over both the base and the form.
 */
const issuesOf = (recordType: keyof typeof forms, change: object) =>
  parseIssues(HealthRecordSchema, { ...base, recordType, ...forms[recordType], ...change })

const heartRateIssue = 'Heart rate summary must match its interval and sampled range.'
const sampleIssue = 'Workout sensor samples must be unique, ordered and inside the session.'

describe('an imported health record', () => {
  it.each(Object.keys(forms))('of type %s is accepted', (recordType) => {
    const form = Object.entries(forms).find(([type]) => type === recordType)?.[1]
    expect(HealthRecordSchema.safeParse({ ...base, recordType, ...form }).error).toBeUndefined()
  })

  // The sample times 0, 1000, 1000 and 2001 fail at index 2, which repeats its predecessor, and at
  // index 3, which lies 1 ms past the session. A start of 09:00+01:00 is the same instant as
  // 08:00Z, so that heart rate record still begins before its end.
  it.each([
    ['heart_rate', { value: 61 }, [heartRateIssue]],
    ['heart_rate', { value: 0, sampleCount: 0 }, [heartRateIssue]],
    ['heart_rate', { value: 0, sampleCount: 0, minimum: null, maximum: null }, []],
    ['heart_rate', { startedAt: '2026-03-02T08:00:03Z' }, [heartRateIssue]],
    ['heart_rate', { startedAt: '2026-03-02T09:00:00+01:00' }, []],
    ['nutrition', { endedAt: start }, ['endedAt: Nutrition must end after it starts.']],
    ['nutrition', { nutrientsGrams: { protein: 12, folate: 1 } }, []],
    ['hydration', { endedAt: start }, ['endedAt: Hydration must end after it starts.']],
    [
      'exercise',
      { sensorSamples: [0, 1000, 1000, 2001].map((at) => ({ elapsedMilliseconds: at, power: 200 })) },
      [`sensorSamples.2: ${sampleIssue}`, `sensorSamples.3: ${sampleIssue}`],
    ],
    [
      'exercise',
      { sensorSamples: [{ elapsedMilliseconds: 0 }] },
      ['sensorSamples.0: A sensor sample must contain an observation.'],
    ],
    [
      'exercise',
      {
        sensorSamples: [{ elapsedMilliseconds: 0, heartRate: 90 }],
        sensorAcquisition: { status: 'limit_exceeded', channels: [], reason: 'sample_count' },
      },
      ['An omitted series cannot contain partial sensor evidence.'],
    ],
  ] as const)('of type %s with %j has the issues %j', (recordType, change, issues) => {
    expect(issuesOf(recordType, change)).toEqual(issues)
  })

  it.each([
    ['weight', { kilograms: 0 }],
    ['weight', { note: 'extra' }],
    ['steps_daily', { dataOriginPackageName: 'com.example' }],
    ['nutrition', { nutrientsGrams: { gold: 1 } }],
  ] as const)('of type %s with %j is refused', (recordType, change) => {
    // One issue per change shows that nothing else in the form was wrong, so the refusal comes
    // from the changed field.
    expect(issuesOf(recordType, change)).toHaveLength(1)
  })
})

it('takes 1 to 250 records in a batch', () => {
  const record = { ...base, recordType: 'weight', ...forms.weight }
  const accepts = (count: number) =>
    HealthImportBatchSchema.safeParse({
      contractVersion: 1,
      batchId: '3f0d7c1e-6a52-4c0e-9d0b-0d3b6a1f2c11',
      deviceId: 'phone',
      createdAt: start,
      records: Array.from({ length: count }, () => record),
    }).success
  // Both limits are tested from inside and outside: 1 and 250 pass, 0 and 251 do not.
  expect([0, 1, 250, 251].map(accepts)).toEqual([false, true, true, false])
})

it('names the limit exactly when a sensor series was left out', () => {
  const accepts = (acquisition: object) =>
    SensorAcquisitionSchema.safeParse({ channels: ['power'], ...acquisition }).success
  // The first four cases cover each pairing of the two statuses with a present or absent reason;
  // the last one repeats a channel under an otherwise valid status.
  expect(accepts({ status: 'complete' })).toBe(true)
  expect(accepts({ status: 'complete', reason: 'payload_size' })).toBe(false)
  expect(accepts({ status: 'limit_exceeded' })).toBe(false)
  expect(accepts({ status: 'limit_exceeded', reason: 'payload_size' })).toBe(true)
  expect(accepts({ status: 'complete', channels: ['power', 'power'] })).toBe(false)
})
