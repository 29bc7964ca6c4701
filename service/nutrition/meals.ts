import type { WorkspaceMeal } from '@/contract/reads/nutrition'
import type { MealTexts } from '@/contract/records/mealTexts'
import { isFoodEnergy, type NutrientCode } from '@/contract/records/nutrients'
import { RecordType } from '@/contract/records/timelineEntity'
import type { Confidence } from '@/contract/records/vocabulary'
import { historyOf } from '../records/historyPage'
import { recordsOf } from '../records/recordsOf'
import type { StoredRecord } from '../records/records'
import type { Stored } from '../storage/workspace'

/** In the units of the nutrient catalogue; what is missing was not measured. */
export type NutrientAmounts = Partial<Record<NutrientCode, number>>

export type MealData = Omit<MealTexts, 'notes'> & {
  /** The person's notes, or else the names of the foods. */
  description: string
  energyKcal: number | null
  energyKcalLower?: number
  energyKcalUpper?: number
  details: {
    components: WorkspaceMeal['components']
    /** What each of the components weighed and gave, where the person entered or changed them. */
    shares?: { grams: number; nutrients: NutrientAmounts }[]
    nutrients: NutrientAmounts
    /** Nutrients that some of the components have no amount of. */
    partial: NutrientCode[]
    /** How far the amounts may lie off, as a share of themselves; 0 for weighed food. */
    spread: number
    assumptions: string[]
    confidence: Confidence
  }
}

export const isFood = ({ body }: Meal): boolean => isFoodEnergy(body.data.energyKcal)

export const meals = recordsOf<MealData>(RecordType.Meal)
export const mealPage = historyOf(meals)
export type Meal = Stored<StoredRecord<MealData>>
