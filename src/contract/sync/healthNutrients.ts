/*
 * Two frozen lists name the nutrient amounts that a food record may carry. The first maps each
 * source field to a metric code and a unit, and the two names can differ, as dietaryFiber is kept
 * as fiber and sugar as sugars. The second holds names without such a mapping. The nutrition
 * schema joins both lists into the permitted keys of its amounts, so a name in neither list makes
 * a record fail.
 */
import { deepFreeze } from '@/contract/programmes/deepFreeze'

/** The nutrient amounts of a food record, each with the metric that keeps it and the unit of that metric. */
export const healthConnectNutrientFields = deepFreeze({
  biotin: { metricCode: 'biotin', unit: 'ug' },
  caffeine: { metricCode: 'caffeine', unit: 'mg' },
  calcium: { metricCode: 'calcium', unit: 'mg' },
  chloride: { metricCode: 'chloride', unit: 'mg' },
  cholesterol: { metricCode: 'cholesterol', unit: 'mg' },
  chromium: { metricCode: 'chromium', unit: 'ug' },
  copper: { metricCode: 'copper', unit: 'mg' },
  dietaryFiber: { metricCode: 'fiber', unit: 'g' },
  folicAcid: { metricCode: 'folic_acid', unit: 'ug' },
  iodine: { metricCode: 'iodine', unit: 'ug' },
  iron: { metricCode: 'iron', unit: 'mg' },
  magnesium: { metricCode: 'magnesium', unit: 'mg' },
  manganese: { metricCode: 'manganese', unit: 'mg' },
  molybdenum: { metricCode: 'molybdenum', unit: 'ug' },
  monounsaturatedFat: { metricCode: 'monounsaturated_fat', unit: 'g' },
  pantothenicAcid: { metricCode: 'pantothenic_acid', unit: 'mg' },
  phosphorus: { metricCode: 'phosphorus', unit: 'mg' },
  polyunsaturatedFat: { metricCode: 'polyunsaturated_fat', unit: 'g' },
  potassium: { metricCode: 'potassium', unit: 'mg' },
  protein: { metricCode: 'protein', unit: 'g' },
  riboflavin: { metricCode: 'riboflavin', unit: 'mg' },
  saturatedFat: { metricCode: 'saturated_fat', unit: 'g' },
  selenium: { metricCode: 'selenium', unit: 'ug' },
  sodium: { metricCode: 'sodium', unit: 'mg' },
  sugar: { metricCode: 'sugars', unit: 'g' },
  thiamin: { metricCode: 'thiamin', unit: 'mg' },
  totalCarbohydrate: { metricCode: 'carbohydrate', unit: 'g' },
  totalFat: { metricCode: 'fat', unit: 'g' },
  transFat: { metricCode: 'trans_fat', unit: 'g' },
  vitaminB12: { metricCode: 'vitamin_b12', unit: 'ug' },
  vitaminB6: { metricCode: 'vitamin_b6', unit: 'mg' },
  vitaminC: { metricCode: 'vitamin_c', unit: 'mg' },
  vitaminD: { metricCode: 'vitamin_d', unit: 'ug' },
  vitaminK: { metricCode: 'vitamin_k', unit: 'ug' },
  zinc: { metricCode: 'zinc', unit: 'mg' },
} as const)
/**
 * The names come from the table's own keys, so a new entry there widens this type and the
 * nutrition schema together. Names from the extra list, such as vitaminA, are not part of it and
 * cannot index the table without a check.
 */
export type HealthConnectNutrientField = keyof typeof healthConnectNutrientFields

/** Amounts that a food record may carry although no metric keeps them. */
export const extraNutrientFields = Object.freeze([
  'vitaminA',
  'vitaminE',
  'folate',
  'niacin',
  'unsaturatedFat',
] as const)
