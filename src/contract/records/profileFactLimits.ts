import type { ProfileFactCode, ProfileFactValue } from './profileFacts'

/** What a person can measure, in the unit of the fact: wide enough for anybody, narrow enough to catch another unit. */
export const profileFactRanges: Partial<Record<ProfileFactCode, { readonly min: number; readonly max: number }>> = {
  height: { min: 50, max: 280 },
  baseline_weight: { min: 20, max: 500 },
  resting_energy_expenditure: { min: 300, max: 6000 },
}

export const earliestBirthDate = '1900-01-01'

/** Energy needs are reckoned from these facts, so a slip in one would spoil every target. */
export function isPlausibleProfileFact(code: ProfileFactCode, value: ProfileFactValue, today: string): boolean {
  const isBirthDate = (day: string) => day.length === today.length && day >= earliestBirthDate && day <= today
  if (code === 'birth_date') return isBirthDate(String(value))
  if (code === 'birth_year') return isBirthDate(`${String(value)}-01-01`)
  const range = profileFactRanges[code]
  return !range || (typeof value === 'number' && value >= range.min && value <= range.max)
}
