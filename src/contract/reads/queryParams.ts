type QueryValue = string | number | boolean | null | undefined

/** The fields that hold something, as the texts that an address carries. */
export function toQueryParams(query: Readonly<Record<string, QueryValue>>): Record<string, string> {
  const params: Record<string, string> = {}
  for (const [key, value] of Object.entries(query)) {
    if (value !== undefined && value !== null && value !== '') params[key] = String(value)
  }
  return params
}
