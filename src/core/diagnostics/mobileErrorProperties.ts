/*
 * Reduces a report to a fixed set of properties whose values come from the lists below or are a
 * fallback word. Details written as JSON are read through a tolerant schema, while plain text is
 * searched with patterns for the same facts. A structured value is preferred for the status, and a
 * structured issue decides the validation field and code.
 */
import { z } from 'zod'
import type { BetaErrorReport } from './betaErrorReport'

const exceptions = [
  'IOException',
  'SecurityException',
  'IllegalArgumentException',
  'IllegalStateException',
  'HealthSyncFailure',
  'JSONException',
  'RemoteException',
  'HealthConnectException',
  'DeviceSignInError',
  'CompanionRepositoryError',
  'ZodError',
  'TypeError',
  'Error',
] as const
/**
 * These two lists serve as schema enums, so an unknown value is dropped and ends as "none", not as
 * "other".
 */
const transports = ['timeout', 'network', 'invalid_json', 'response_body'] as const
const requestPhases = ['headers', 'body'] as const
/**
 * Kept as text because `listed` compares strings; a numeric status is converted before the lookup.
 */
const httpStatuses = [
  '200',
  '400',
  '401',
  '403',
  '404',
  '408',
  '409',
  '413',
  '422',
  '429',
  '500',
  '502',
  '503',
  '504',
] as const
const validationFields = [
  'title',
  'startedAt',
  'endedAt',
  'activeSeconds',
  'distanceMeters',
  'averageHeartRate',
  'maxHeartRate',
  'activeEnergyKcal',
  'segments',
  'repetitions',
  'durationMinutes',
  'categories',
  'records',
] as const
const validationCodes = [
  'too_big',
  'too_small',
  'invalid_type',
  'invalid_value',
  'custom',
  'invalid_union',
  'unrecognized_keys',
] as const

/** The first rule that holds names the stage. */
const stageRules = [
  ['sync_aggregate', /aggregate/],
  ['sync_upload', /health api/],
  ['sync_read', /health connect/],
  ['sync_start', /health sync|connections\./],
  ['credentials', /credential/],
  ['sign_in', /account\./],
  ['api', /^api\./],
] as const

/** A field that is not as expected counts as absent; the others still tell something. */
const StructuredDetailsSchema = z.object({
  exception: z.string().optional().catch(undefined),
  httpStatus: z.number().optional().catch(undefined),
  transport: z.enum(transports).optional().catch(undefined),
  requestPhase: z.enum(requestPhases).optional().catch(undefined),
  validation: z
    .array(z.object({ path: z.array(z.union([z.string(), z.number()])), code: z.string() }))
    .optional()
    .catch(undefined),
})

/**
 * JSON that is no object, such as a bare number, fails the schema without throwing and also gives
 * an empty result.
 */
function structuredDetails(details: string): z.infer<typeof StructuredDetailsSchema> {
  try {
    return StructuredDetailsSchema.safeParse(JSON.parse(details)).data ?? {}
  } catch {
    // Reports of the phone's side are plain text.
    return {}
  }
}

/**
 * Allows a package prefix but demands a whole name: "Exception: java.io.IOException" matches
 * IOException, while "Exception: MyIOException" does not.
 */
const exceptionInText = (name: string) => new RegExp(`Exception: (?:[\\w$]+\\.)*${name}(?:\\s|$)`)

/**
 * Tells a missing value ("none") from one outside the list ("other"), so an unlisted status such
 * as 418 shows up without being passed on.
 */
function listed<Value extends string>(values: readonly Value[], value: string | undefined): Value | 'other' | 'none' {
  if (value === undefined) return 'none'
  return values.find((known) => known === value) ?? 'other'
}

/** A report reduced to words from closed lists: all of it that leaves the device. */
export function mobileErrorProperties({ operation, details }: Pick<BetaErrorReport, 'operation' | 'details'>) {
  const structured = structuredDetails(details)
  const issue = structured.validation?.[0]
  // The last path element is the field: `['records', 3, 'title']` gives "title", as does the text
  // "records.3.title:". A path that ends in an index gives "other", and an empty one "none".
  const field = issue ? issue.path.at(-1) : /records\.\d+\.(\w+):/.exec(details)?.[1]
  const status = structured.httpStatus ?? /HTTP status: (\d{3})/.exec(details)?.[1]
  // Without a match this is NaN, which fails both range comparisons below and so yields "none".
  const androidCode = Number(/Android error code: (\d+)/.exec(details)?.[1])
  // The stage rules are written in lower case and have no case-insensitive flag.
  const lowerOperation = operation.toLowerCase()
  return {
    stage: stageRules.find(([, rule]) => rule.test(lowerOperation))?.[0] ?? 'runtime',
    exception:
      exceptions.find((name) => name === structured.exception || exceptionInText(name).test(details)) ?? 'unknown',
    transport: structured.transport ?? 'none',
    request_phase: structured.requestPhase ?? 'none',
    http_status: listed(httpStatuses, status === undefined ? undefined : String(status)),
    android_code: androidCode >= 1 && androidCode <= 15 ? String(androidCode) : 'none',
    validation_field: listed(validationFields, field === undefined ? undefined : String(field)),
    validation_code:
      validationCodes.find((code) => (issue ? code === issue.code : details.includes(`: ${code}`))) ?? 'none',
  }
}
