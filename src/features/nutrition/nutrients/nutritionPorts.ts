import type { InjectionKey, Ref } from 'vue'
import { coreNutrientCodes } from '@/contract/records/nutrients'
import type { NutrientTracking, NutritionTargetUpsert } from '@/contract/records/nutritionLog'

export const nutritionTargets: InjectionKey<{ save(request: NutritionTargetUpsert): Promise<unknown> }> =
  Symbol('nutrition targets')

export const nutrientTracking: InjectionKey<{
  readonly codes: Readonly<Ref<readonly string[]>>
  save(request: NutrientTracking): Promise<unknown>
}> = Symbol('nutrient tracking')

/** The core nutrients are tracked for everybody. */
export const trackedNutrientCodes = (overviewCodes: readonly string[] = []): string[] => [
  ...new Set([...coreNutrientCodes, ...overviewCodes]),
]
