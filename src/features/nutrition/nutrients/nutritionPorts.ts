/*
 * Declares the typed injection keys through which components save nutrition targets and tracking.
 */
import type { InjectionKey, Ref } from 'vue'
import type { NutrientTracking, NutritionTargetUpsert } from '@/contract/records/nutritionLog'

export const nutritionTargets: InjectionKey<{ save(request: NutritionTargetUpsert): Promise<unknown> }> =
  Symbol('nutrition targets')

/**
 * The codes are a ref, so that components see later changes.
 */
export const nutrientTracking: InjectionKey<{
  readonly codes: Readonly<Ref<readonly string[]>>
  save(request: NutrientTracking): Promise<unknown>
}> = Symbol('nutrient tracking')
