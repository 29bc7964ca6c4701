import type { NutrientCode } from '@/contract/records/nutrients'
import type { Target } from '../targets'
import { kind } from '../workspace'

/** Targets that the person set in place of the general recommendation. */
export const personalTargetsKind = kind<Partial<Record<NutrientCode, Target>>>('nutrition_targets')

/** Nutrients that the person follows beside the ones that everybody does. */
export const trackedNutrientsKind = kind<NutrientCode[]>('tracked_nutrients')
