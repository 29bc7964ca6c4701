/**
 * Holds the nutrients the program knows, each with a group and a unit, and the rules that hang on
 * their codes. The literal codes become a type, against which the core, named-where-present and
 * food composition lists are checked at compile time. Two small rules combine a meal's energy with
 * a code to tell whether a missing amount makes a total incomplete. The source lookup goes from
 * the narrowest rule to the widest: the food composition list, the single code, the group, then a
 * general reference. It takes plain strings, so a code outside the catalogue still gets an answer.
 */
export const nutrientCatalogue = [
  { code: 'energy', groupCode: 'essentials', unitCode: 'kcal' },
  { code: 'protein', groupCode: 'essentials', unitCode: 'g' },
  { code: 'carbohydrate', groupCode: 'essentials', unitCode: 'g' },
  { code: 'fiber', groupCode: 'essentials', unitCode: 'g' },
  { code: 'sugars', groupCode: 'essentials', unitCode: 'g' },
  { code: 'added_sugars', groupCode: 'essentials', unitCode: 'g' },
  { code: 'fat', groupCode: 'essentials', unitCode: 'g' },
  { code: 'saturated_fat', groupCode: 'essentials', unitCode: 'g' },
  { code: 'monounsaturated_fat', groupCode: 'essentials', unitCode: 'g' },
  { code: 'polyunsaturated_fat', groupCode: 'essentials', unitCode: 'g' },
  { code: 'net_carbohydrate', groupCode: 'carbohydrates', unitCode: 'g' },
  { code: 'soluble_fiber', groupCode: 'carbohydrates', unitCode: 'g' },
  { code: 'insoluble_fiber', groupCode: 'carbohydrates', unitCode: 'g' },
  { code: 'trans_fat', groupCode: 'fats', unitCode: 'g' },
  { code: 'omega_3', groupCode: 'fats', unitCode: 'g' },
  { code: 'omega_6', groupCode: 'fats', unitCode: 'g' },
  { code: 'ala', groupCode: 'fats', unitCode: 'g' },
  { code: 'epa', groupCode: 'fats', unitCode: 'mg' },
  { code: 'dha', groupCode: 'fats', unitCode: 'mg' },
  { code: 'linoleic_acid', groupCode: 'fats', unitCode: 'g' },
  { code: 'cholesterol', groupCode: 'fats', unitCode: 'mg' },
  { code: 'phytosterols', groupCode: 'fats', unitCode: 'mg' },
  { code: 'vitamin_a_rae', groupCode: 'vitamins', unitCode: 'ug_rae' },
  { code: 'thiamin', groupCode: 'vitamins', unitCode: 'mg' },
  { code: 'riboflavin', groupCode: 'vitamins', unitCode: 'mg' },
  { code: 'niacin', groupCode: 'vitamins', unitCode: 'mg_ne' },
  { code: 'pantothenic_acid', groupCode: 'vitamins', unitCode: 'mg' },
  { code: 'vitamin_b6', groupCode: 'vitamins', unitCode: 'mg' },
  { code: 'biotin', groupCode: 'vitamins', unitCode: 'ug' },
  { code: 'folate', groupCode: 'vitamins', unitCode: 'ug_dfe' },
  { code: 'vitamin_b12', groupCode: 'vitamins', unitCode: 'ug' },
  { code: 'vitamin_c', groupCode: 'vitamins', unitCode: 'mg' },
  { code: 'vitamin_d', groupCode: 'vitamins', unitCode: 'ug' },
  { code: 'vitamin_d2', groupCode: 'vitamins', unitCode: 'ug' },
  { code: 'vitamin_d3', groupCode: 'vitamins', unitCode: 'ug' },
  { code: 'vitamin_e', groupCode: 'vitamins', unitCode: 'mg_ate' },
  { code: 'beta_tocopherol', groupCode: 'vitamins', unitCode: 'mg' },
  { code: 'gamma_tocopherol', groupCode: 'vitamins', unitCode: 'mg' },
  { code: 'delta_tocopherol', groupCode: 'vitamins', unitCode: 'mg' },
  { code: 'vitamin_k', groupCode: 'vitamins', unitCode: 'ug' },
  { code: 'phylloquinone', groupCode: 'vitamins', unitCode: 'ug' },
  { code: 'dihydrophylloquinone', groupCode: 'vitamins', unitCode: 'ug' },
  { code: 'menaquinone_4', groupCode: 'vitamins', unitCode: 'ug' },
  { code: 'calcium', groupCode: 'minerals', unitCode: 'mg' },
  { code: 'chloride', groupCode: 'minerals', unitCode: 'mg' },
  { code: 'chromium', groupCode: 'minerals', unitCode: 'ug' },
  { code: 'copper', groupCode: 'minerals', unitCode: 'mg' },
  { code: 'fluoride', groupCode: 'minerals', unitCode: 'mg' },
  { code: 'iodine', groupCode: 'minerals', unitCode: 'ug' },
  { code: 'iron', groupCode: 'minerals', unitCode: 'mg' },
  { code: 'magnesium', groupCode: 'minerals', unitCode: 'mg' },
  { code: 'manganese', groupCode: 'minerals', unitCode: 'mg' },
  { code: 'molybdenum', groupCode: 'minerals', unitCode: 'ug' },
  { code: 'phosphorus', groupCode: 'minerals', unitCode: 'mg' },
  { code: 'potassium', groupCode: 'minerals', unitCode: 'mg' },
  { code: 'selenium', groupCode: 'minerals', unitCode: 'ug' },
  { code: 'sodium', groupCode: 'minerals', unitCode: 'mg' },
  { code: 'zinc', groupCode: 'minerals', unitCode: 'mg' },
  { code: 'alcohol', groupCode: 'other', unitCode: 'g' },
  { code: 'choline', groupCode: 'other', unitCode: 'mg' },
  { code: 'hydration', groupCode: 'other', unitCode: 'ml' },
  { code: 'betaine', groupCode: 'other', unitCode: 'mg' },
  { code: 'ergothioneine', groupCode: 'other', unitCode: 'mg' },
  { code: 'glutathione', groupCode: 'other', unitCode: 'mg' },
  { code: 'caffeine', groupCode: 'other', unitCode: 'mg' },
] as const
/**
 * The union of the literal codes, so a new catalogue row widens it by itself. It depends on the
 * catalogue being declared as const; otherwise it would be plain string and a misspelt code in the
 * lists below would compile.
 */
export type NutrientCode = (typeof nutrientCatalogue)[number]['code']

/** A pot of tea or black coffee holds no more, in kilocalories. */
const mostInDrinks = 10
/** Hardly any food has them, and what has some names it. */
const namedWherePresent: ReadonlySet<string> = new Set<NutrientCode>(['alcohol', 'caffeine'])

/**
 * Takes any string, and a code outside the set simply gives false. leavesGap builds on this: a 300
 * kcal meal without an amount leaves a gap for iron but none for caffeine, while a drink of 10
 * kcal or less leaves none for either.
 */
export const isNamedWherePresent = (code: string): boolean => namedWherePresent.has(code)

/** Water, tea and black coffee are recorded like a meal. What has an unknown energy may be one. */
export const isFoodEnergy = (kcal: number | null | undefined): boolean =>
  !(typeof kcal === 'number' && kcal <= mostInDrinks)

/** Whether a total is only the least that was eaten when a meal of this energy has no amount of the nutrient. */
export const leavesGap = (code: string, kcal: number | null | undefined): boolean =>
  isFoodEnergy(kcal) && !isNamedWherePresent(code)

/** Tracked whatever the person chose to track. */
export const coreNutrientCodes = ['energy', 'carbohydrate', 'protein', 'fat', 'fiber'] as const satisfies NutrientCode[]

/**
 * The core codes come first and the set keeps the first place of a duplicate, so choosing iron and
 * fat gives energy, carbohydrate, protein, fat, fiber, iron. Without a choice the five core codes
 * remain. Chosen codes are passed on without a check against the catalogue, which is why the
 * result is typed as either kind, and each call builds a new array.
 */
export const trackedNutrientCodes = <Code extends string>(chosen: readonly Code[] = []): (Code | NutrientCode)[] => [
  ...new Set([...coreNutrientCodes, ...chosen]),
]

/**
 * The shape both reference tables are checked against. The version is optional, so whoever shows a
 * publication has to cope without one, as with the food composition entry.
 */
export interface ReferencePublication {
  readonly authority: string
  readonly title: string
  readonly url: string
  readonly version?: string
}

const nationalAcademies = 'National Academies of Sciences, Engineering, and Medicine'
const worldHealthOrganization = 'World Health Organization'

/**
 * Using satisfies checks each entry against the publication shape yet keeps the literal keys. A
 * plain Record annotation would widen the keys to string, and a misspelt key in the lookup below
 * would no longer be caught by the compiler.
 */
export const energyReferences = {
  energy: {
    authority: nationalAcademies,
    title: 'Dietary Reference Intakes for Energy',
    version: 'NASEM 2023',
    url: 'https://nap.nationalacademies.org/catalog/26818/dietary-reference-intakes-for-energy',
  },
  macronutrients: {
    authority: nationalAcademies,
    title: 'Dietary Reference Intakes: Total water and macronutrients',
    version: 'NASEM DRI summary table',
    url: 'https://www.ncbi.nlm.nih.gov/books/NBK56068/table/summarytables.t4/',
  },
  vitamins: {
    authority: nationalAcademies,
    title: 'Dietary Reference Intakes: Vitamins',
    version: 'NASEM DRI summary tables, updated for calcium and vitamin D in 2011',
    url: 'https://www.ncbi.nlm.nih.gov/books/NBK56068/table/summarytables.t2/',
  },
  elements: {
    authority: nationalAcademies,
    title: 'Dietary Reference Intakes: Elements',
    version: 'NASEM DRI summary tables, updated for sodium and potassium in 2019',
    url: 'https://www.ncbi.nlm.nih.gov/books/NBK545442/table/appJ_tab3/',
  },
  upperLevels: {
    authority: 'European Food Safety Authority',
    title: 'Tolerable upper intake levels for vitamins and minerals',
    url: 'https://www.efsa.europa.eu/en/topics/topic/dietary-reference-values',
  },
  healthyDiet: {
    authority: worldHealthOrganization,
    title: 'Healthy diet',
    version: 'WHO fact sheet, 2026',
    url: 'https://www.who.int/news-room/fact-sheets/detail/healthy-diet',
  },
  caffeine: {
    authority: 'European Food Safety Authority',
    title: 'Safety of caffeine',
    version: 'EFSA Journal 2015;13(5):4102',
    url: 'https://doi.org/10.2903/j.efsa.2015.4102',
  },
  addedSugars: {
    authority: 'U.S. Departments of Agriculture and Health and Human Services',
    title: 'Dietary Guidelines for Americans, 2020–2025',
    version: 'Dietary Guidelines for Americans 2020–2025',
    url: 'https://www.dietaryguidelines.gov/',
  },
  alcohol: {
    authority: worldHealthOrganization,
    title: 'Alcohol',
    version: 'WHO fact sheet, 2024',
    url: 'https://www.who.int/news-room/fact-sheets/detail/alcohol',
  },
} as const satisfies Record<string, ReferencePublication>

/**
 * Spreads the table above, so each of its publications can also be reached here under the same
 * key. The spread stands first: an entry added below with a key already used above would silently
 * replace it in this table, but not in the other.
 */
export const nutrientReferences = {
  ...energyReferences,
  dietaryReferenceIntakes: {
    authority: nationalAcademies,
    title: 'Dietary Reference Intakes',
    url: 'https://nap.nationalacademies.org/collection/57/dietary-reference-intakes',
  },
  vitaminsAndMinerals: {
    authority: 'National Institutes of Health, Office of Dietary Supplements',
    title: 'Vitamin and mineral fact sheets',
    url: 'https://ods.od.nih.gov/factsheets/list-VitaminsMinerals/',
  },
  foodComposition: {
    authority: 'U.S. Department of Agriculture',
    title: 'FoodData Central',
    url: 'https://fdc.nal.usda.gov/',
  },
} as const satisfies Record<string, ReferencePublication>

/** Nutrients without an intake reference, backed by the food composition database. */
export const foodCompositionNutrients: readonly string[] = [
  'beta_tocopherol',
  'betaine',
  'delta_tocopherol',
  'dihydrophylloquinone',
  'ergothioneine',
  'gamma_tocopherol',
  'glutathione',
  'menaquinone_4',
  'phylloquinone',
  'phytosterols',
  'vitamin_d2',
  'vitamin_d3',
] satisfies NutrientCode[]

/** The publications that back a nutrient's target. */
export function nutrientReferenceSources(nutrientCode: string, groupCode: string): readonly ReferencePublication[] {
  // Has to come before the group rules. vitamin_d3 belongs to the vitamins group and would
  // otherwise be given the vitamin intake tables, and phytosterols would end at the general
  // reference.
  if (foodCompositionNutrients.includes(nutrientCode)) return [nutrientReferences.foodComposition]
  // Single codes are settled before groups because some differ from their group: sodium and
  // potassium are minerals, but rest on the healthy diet publication and never reach the minerals
  // rule. A code not listed here goes on to the group checks.
  switch (nutrientCode) {
    case 'energy':
      return [nutrientReferences.energy]
    case 'caffeine':
      return [nutrientReferences.caffeine]
    case 'alcohol':
      return [nutrientReferences.alcohol]
    case 'added_sugars':
      return [nutrientReferences.addedSugars]
    case 'saturated_fat':
    case 'trans_fat':
    case 'sodium':
    case 'potassium':
      return [nutrientReferences.healthyDiet]
    case 'carbohydrate':
    case 'protein':
    case 'fat':
    case 'fiber':
    case 'ala':
    case 'linoleic_acid':
      return [nutrientReferences.macronutrients]
  }
  // Choline is in the group called other, so it has to be named to get the vitamin sources. The
  // order of the two publications is part of the result, as the tests compare whole arrays.
  if (groupCode === 'vitamins' || nutrientCode === 'choline') {
    return [nutrientReferences.vitamins, nutrientReferences.vitaminsAndMinerals]
  }
  // Iron, for example, gets the elements table first and the fact sheets second.
  if (groupCode === 'minerals') return [nutrientReferences.elements, nutrientReferences.vitaminsAndMinerals]
  // Whatever is left ends here, such as omega_3, sugars, hydration or an unknown code with an
  // unknown group. The result therefore holds at least one publication whatever is passed in.
  return [nutrientReferences.dietaryReferenceIntakes]
}

/**
 * The object gives the values at run time, and the type of the same name below gives the union of
 * those values, so the two cannot drift apart.
 */
export const EnergyEstimateAvailability = {
  Available: 'available',
  NeedsProfile: 'needs_profile',
  NotApplicable: 'not_applicable',
} as const
export type EnergyEstimateAvailability = (typeof EnergyEstimateAvailability)[keyof typeof EnergyEstimateAvailability]
/**
 * Frozen because the one array is shared by whoever imports it, and a push or sort in one place
 * would otherwise change it everywhere.
 */
export const energyEstimateAvailabilities = Object.freeze(Object.values(EnergyEstimateAvailability))

/**
 * A key added here also has to be mapped to a profile fact in energyRequirementFacts, which does
 * not compile until each key has one.
 */
export const energyRequirementKeys = ['age', 'sex', 'height', 'weight'] as const
export type EnergyRequirementKey = (typeof energyRequirementKeys)[number]
