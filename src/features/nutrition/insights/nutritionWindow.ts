/*
 * Works out the first day of a nutrition window, and which windows a person can pick. The phase
 * drawn from the program decides whether the list has a third option beside the seven and the
 * thirty days, and a phase window needs a start date before its first day can be read.
 */
import { NutritionWindowCode } from '@/contract/reads/nutrition'
import { windowStart } from '@/foundation/dates/dayKeys'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { TextFunction } from '@/foundation/formatting/textFunction'

export class NutritionWindow {
  constructor(
    readonly window: NutritionWindowCode,
    readonly endDateKey: string,
    readonly phaseStartedAt: string | null = null,
  ) {}

  get startDateKey(): string {
    if (this.window !== NutritionWindowCode.Phase) {
      // A code that is neither the phase nor the seven days gets 30 days.
      return windowStart(this.endDateKey, this.window === NutritionWindowCode.SevenDays ? 7 : 30)
    }
    if (!this.phaseStartedAt) throw new Error('The current-phase nutrition window requires an active phase start date.')
    // Cuts the day out as it is written, with no shift to a time zone: '2026-03-05T08:00:00Z'
    // gives '2026-03-05'.
    return this.phaseStartedAt.slice(0, 10)
  }
}

export interface NutritionPhase {
  readonly startDate: string
  readonly label: string
  readonly dateRange: string
}

type Program = Partial<Readonly<Record<'phaseStart' | 'phaseEnd' | 'phaseLabel', string | null>>>

/** A phase that has not begun has no days to show, and counts as none. */
export function nutritionPhase(
  program: Program | null | undefined,
  today: string,
  formatting: Formatter,
): NutritionPhase | null {
  const { phaseStart, phaseEnd, phaseLabel } = program ?? {}
  // Day keys in year-month-day form sort as text, so a phase that starts today already counts. An
  // empty start or label counts as none.
  if (!phaseStart || !phaseLabel || phaseStart.slice(0, 10) > today) return null
  // Without an end date the range runs from the start to the start.
  const dateRange = formatting.range(formatting.date(phaseStart), formatting.date(phaseEnd ?? phaseStart))
  return { startDate: phaseStart, label: phaseLabel, dateRange }
}

export interface WindowOption {
  readonly value: NutritionWindowCode
  readonly label: string
  readonly shortLabel?: string
}

export const nutritionWindowOptions = (phase: NutritionPhase | null, text: TextFunction): WindowOption[] => [
  {
    value: NutritionWindowCode.SevenDays,
    label: text('nutrition.sevenDays'),
    shortLabel: text('nutrition.sevenDaysShort'),
  },
  {
    value: NutritionWindowCode.ThirtyDays,
    label: text('nutrition.thirtyDays'),
    shortLabel: text('nutrition.thirtyDaysShort'),
  },
  ...(phase ? [{ value: NutritionWindowCode.Phase, label: text('nutrition.currentPhase') }] : []),
]
