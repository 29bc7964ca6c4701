const amountAndUnit = /^(\P{L}*\d(?:\s\p{L}+\s\P{L}*\d)?)\s([^\d\s]+)$/u
const timeUnit = /^(h|min|s)\.?$/i

/** Takes the unit off a written amount or range. A duration stays whole, since it may have two. */
export function splitUnit(text: string): { value: string; unit?: string } {
  const [, value, unit] = amountAndUnit.exec(text) ?? []
  return value && unit && !timeUnit.test(unit) ? { value, unit } : { value: text }
}
