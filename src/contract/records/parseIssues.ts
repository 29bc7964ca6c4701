import type { z } from 'zod'

/** What a schema says against an input, for tests: "path: message", or the message alone at the root. */
export function parseIssues(schema: z.ZodType, input: unknown): string[] {
  const issues = schema.safeParse(input).error?.issues ?? []
  return issues.map(({ path, message }) => (path.length > 0 ? `${path.join('.')}: ${message}` : message))
}
