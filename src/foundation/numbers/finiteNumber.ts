/** The number of a recorded value, which may be a numeric text; null where it holds none. */
export function finiteNumber(value: unknown): number | null {
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value
  return typeof number === 'number' && Number.isFinite(number) ? number : null
}

export const numericValue = (record: { readonly value?: unknown } | null | undefined): number | null =>
  finiteNumber(record?.value)
