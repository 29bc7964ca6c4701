export const climbingSettings = ['all', 'indoor', 'outdoor', 'unspecified'] as const
export const climbingTypes = ['all', 'lead', 'top_rope', 'unspecified'] as const
export const climbingOutcomes = ['sent', 'attempted', 'all', 'onsight', 'flash', 'redpoint'] as const

export interface ClimbingHistoryFilter {
  setting: (typeof climbingSettings)[number]
  type: (typeof climbingTypes)[number]
  /** Which ascents count; `sent` means every outcome that completes one. */
  outcome: (typeof climbingOutcomes)[number]
}

export const defaultClimbingFilter: Readonly<ClimbingHistoryFilter> = Object.freeze({
  setting: 'all',
  type: 'all',
  outcome: 'sent',
})

type Option = string | null | undefined

const matches = (choice: string, option: Option) => choice === 'all' || choice === (option ?? 'unspecified')

export const matchesClimbingContext = (
  filter: Pick<ClimbingHistoryFilter, 'setting' | 'type'>,
  setting: Option,
  type: Option,
): boolean => matches(filter.setting, setting) && matches(filter.type, type)

export function matchesAscentOutcome(
  outcome: ClimbingHistoryFilter['outcome'],
  option: Option,
  sentCodes: ReadonlySet<string>,
): boolean {
  if (outcome === 'all') return true
  return outcome === 'sent' ? typeof option === 'string' && sentCodes.has(option) : option === outcome
}
