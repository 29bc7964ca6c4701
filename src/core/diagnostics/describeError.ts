import { failureDetailsOf } from './failureDetails'

const withoutErrorText = 'Non-Error rejection (value omitted)'

const shortCode = /^[\w-]{1,80}$/

function codedProperty(error: Error, property: 'code' | 'kind'): string | undefined {
  const value: unknown = Reflect.get(error, property)
  return typeof value === 'string' && shortCode.test(value) ? value : undefined
}

interface Issue {
  path?: unknown
  code?: unknown
}

const issueKey = (element: unknown) =>
  typeof element === 'number' ? element : String(element).replace(/\W/g, '').slice(0, 60)

/** Where a value was wrong and how, never the value itself. */
function validationIssues(error: Error) {
  const issues: unknown = Reflect.get(error, 'issues')
  if (!Array.isArray(issues)) return undefined
  return issues.slice(0, 12).map(({ path, code }: Issue) => ({
    path: Array.isArray(path) ? path.map(issueKey) : [],
    code,
  }))
}

/** Without the queries and fragments of the addresses, which can name records. */
const stackLines = (stack: string): string[] =>
  stack
    .split('\n')
    .filter((line) => /^\s*at /.test(line))
    .slice(0, 10)
    .map((line) => line.replace(/[?#][^\s)]*/g, '').trim())

/** What a report may tell about a failure. No text that a person or the server wrote is part of it. */
export function describeError(error: unknown): string {
  if (!(error instanceof Error)) return withoutErrorText
  const attached = failureDetailsOf(error)
  const details = {
    exception: error.name,
    ...attached,
    code: codedProperty(error, 'code') ?? attached?.code,
    kind: codedProperty(error, 'kind'),
    validation: validationIssues(error),
    stack: error.stack === undefined ? undefined : stackLines(error.stack),
  }
  return JSON.stringify(details, null, 2)
}
