import { z } from 'zod'
import { parseQuickly } from '@/contract/sync/parseQuickly'

type Issue = z.core.$ZodIssue
type Container = Record<PropertyKey, unknown>

/** Leaving something out can make what refers to it unreadable in turn. */
const mostRounds = 12
const leftOut = Symbol('left out')

function issuesOf(schema: z.ZodType, value: unknown): readonly Issue[] {
  try {
    parseQuickly(schema, value)
    return []
  } catch (error) {
    if (error instanceof z.ZodError) return error.issues
    throw error
  }
}

const valueAt = (root: unknown, path: readonly PropertyKey[]): unknown =>
  path.reduce((value, key) => Object(value)[key], root)

/** Cuts a list that is too long; else marks the innermost list entry around the issue, or empties the field. */
function leaveOut(root: unknown, issue: Issue): void {
  const { path } = issue
  const value = valueAt(root, path)
  if (issue.code === 'too_big' && Array.isArray(value)) {
    value.length = Number(issue.maximum)
    return
  }
  const entry = path.findLastIndex((key) => typeof key === 'number')
  const [key, ...above] = path.slice(0, entry >= 0 ? entry + 1 : value === null ? -1 : undefined).reverse()
  const container: Container = Object(valueAt(root, above.reverse()))
  if (key !== undefined) container[key] = entry >= 0 ? leftOut : null
}

const withoutMarked = (_key: string, value: unknown) =>
  Array.isArray(value) ? value.filter((entry) => entry !== leftOut) : value

/**
 * The last resort for a read that the app would refuse as a whole: it goes out without the parts that break its
 * schema, and the log names them. What is stored stays as it is.
 */
export function withoutUnreadable<Answer>(schema: z.ZodType, answer: Answer): Answer {
  let mended = answer
  for (let round = 0; round < mostRounds; round++) {
    const issues = issuesOf(schema, mended)
    if (issues.length === 0) return mended
    console.error(
      `Left out of a read: ${issues
        .slice(0, 5)
        .map(({ path, code }) => `${path.join('.')} (${code})`)
        .join(', ')}`,
    )
    const copy: unknown = JSON.parse(JSON.stringify(mended))
    for (const issue of issues) leaveOut(copy, issue)
    mended = JSON.parse(JSON.stringify(copy, withoutMarked))
  }
  return answer
}
