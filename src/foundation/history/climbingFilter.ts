/*
 * Narrows the history of a climbing exercise by setting, type and outcome, in two ways. One filter
 * takes a single choice per criterion, where 'all' lets everything through and 'sent' covers
 * several outcomes; the other takes a list of codes per criterion. Both test the setting and type
 * of an occurrence first, then its entries one by one, and drop an occurrence that loses its last
 * entry. The history passed in is left unchanged.
 */
import { ClimbingSetting, ClimbingType } from '@/contract/records/vocabulary'
import type { ExerciseHistory, ExerciseOccurrence } from './exerciseHistory'
import { optionOf, outcomeFieldOf, sendCodesOf } from '../training/fieldValues'

export const climbingSettings = ['all', ...Object.values(ClimbingSetting)] as const
export const climbingTypes = ['all', ...Object.values(ClimbingType)] as const
export const climbingOutcomes = ['sent', 'attempted', 'all', 'onsight', 'flash', 'redpoint'] as const

export interface ClimbingHistoryFilter {
  setting: (typeof climbingSettings)[number]
  type: (typeof climbingTypes)[number]
  /** Which ascents count; `sent` means every outcome that completes one. */
  outcome: (typeof climbingOutcomes)[number]
}

/**
 * Shared and frozen, so a variation has to be spread into a new object.
 */
export const defaultClimbingFilter: Readonly<ClimbingHistoryFilter> = Object.freeze({
  setting: 'all',
  type: 'all',
  outcome: 'sent',
})

type Option = string | null | undefined

/**
 * A missing option is compared as 'unspecified': null passes 'all' and 'unspecified', but not
 * 'indoor'.
 */
const matches = (choice: string, option: Option) => choice === 'all' || choice === (option ?? 'unspecified')

export const matchesClimbingContext = (
  filter: Pick<ClimbingHistoryFilter, 'setting' | 'type'>,
  setting: Option,
  type: Option,
): boolean => matches(filter.setting, setting) && matches(filter.type, type)

/**
 * Unlike a setting or type, a missing outcome is not read as 'unspecified' here, so it passes
 * 'all' alone. The sent codes matter only for the choice 'sent'.
 */
export function matchesAscentOutcome(
  outcome: ClimbingHistoryFilter['outcome'],
  option: Option,
  sentCodes: ReadonlySet<string>,
): boolean {
  if (outcome === 'all') return true
  return outcome === 'sent' ? typeof option === 'string' && sentCodes.has(option) : option === outcome
}

/** Narrows a history to one setting, type and outcome. Without an outcome field nothing is filtered. */
export function climbingHistoryFilter(history: ExerciseHistory, filter: ClimbingHistoryFilter): ExerciseHistory {
  const outcomeField = outcomeFieldOf(history.fields)
  if (!outcomeField) return history
  const sentCodes = new Set(sendCodesOf(outcomeField))
  const occurrences = history.occurrences.flatMap((occurrence) => {
    const { values } = occurrence
    if (!matchesClimbingContext(filter, optionOf(values, 'climbing_setting'), optionOf(values, 'climbing_type')))
      return []
    const entries = occurrence.entries.filter((entry) =>
      matchesAscentOutcome(filter.outcome, optionOf(entry.values, outcomeField.code), sentCodes),
    )
    // An occurrence that had no entries to begin with stays whatever the outcome; one whose
    // entries were all filtered out goes.
    return entries.length > 0 || occurrence.entries.length === 0 ? [{ ...occurrence, entries }] : []
  })
  return { ...history, occurrences }
}

/** Option codes, with `unspecified` for a missing option. A group without a list keeps everything. */
export type ClimbingSelection = Partial<Record<'settings' | 'types' | 'outcomes', readonly string[] | null>>

export function selectClimbingHistory(
  history: ExerciseHistory,
  { settings, types, outcomes }: ClimbingSelection,
): ExerciseHistory {
  const outcomeCode = outcomeFieldOf(history.fields)?.code
  // No list allows everything, but an empty list allows nothing, because no code is in it.
  const allows = (list: typeof settings, option: Option) => !list || list.includes(option ?? 'unspecified')
  const occurrences = history.occurrences.flatMap((occurrence): ExerciseOccurrence[] => {
    const { values } = occurrence
    if (!allows(settings, optionOf(values, 'climbing_setting')) || !allows(types, optionOf(values, 'climbing_type')))
      return []
    // An occurrence without entries is judged as if it had a single one with no outcome: it stays
    // for ['unspecified'] and goes for ['onsight']. climbingHistoryFilter, by contrast, keeps it
    // for any outcome.
    if (occurrence.entries.length === 0) return allows(outcomes, null) ? [occurrence] : []
    const entries = occurrence.entries.filter((entry) => allows(outcomes, optionOf(entry.values, outcomeCode)))
    return entries.length > 0 ? [{ ...occurrence, entries }] : []
  })
  return { ...history, occurrences }
}
