import type { NutritionTargetInsight } from '@/contract/reads/nutrition'
import { type NutritionTargetUpsert, NutritionTargetUpsertSchema } from '@/contract/records/nutritionLog'
import { TargetOrigin, TargetPeriod, ThresholdOperator } from '@/contract/records/target'

type OwnTarget = NutritionTargetUpsert['target']

export interface TargetForm {
  mode: 'automatic' | 'custom'
  operator: NonNullable<OwnTarget>['operator']
  /** The one number of a minimum or a maximum too. */
  lower: number | null
  upper: number | null
}

export type EditedTarget = Pick<
  NutritionTargetInsight,
  'operator' | 'value' | 'lowerValue' | 'upperValue' | 'period' | 'origin'
>

/** An own target is a daily one, so the numbers of a weekly target are no start for it. */
export function targetFormOf(target: EditedTarget | null): TargetForm {
  const daily = target?.period === TargetPeriod.Day ? target : null
  return {
    mode: target?.origin === TargetOrigin.PersonalOverride ? 'custom' : 'automatic',
    operator: !daily || daily.operator === ThresholdOperator.Exact ? ThresholdOperator.Minimum : daily.operator,
    lower: daily?.value ?? daily?.lowerValue ?? null,
    upper: daily?.upperValue ?? null,
  }
}

/** Null for the automatic target; undefined while the form holds no valid one. */
export function targetOfForm({ mode, operator, lower, upper }: TargetForm): OwnTarget | undefined {
  if (mode === 'automatic') return null
  const target =
    operator === ThresholdOperator.Range
      ? { operator, lowerValue: lower, upperValue: upper }
      : { operator, value: lower }
  return NutritionTargetUpsertSchema.shape.target.safeParse(target).data
}
