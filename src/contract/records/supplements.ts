/*
 * Resolves free-form supplement names to a fixed set of codes and gives the publications behind
 * each code. The catalogue is the root: the code type and the alias map are both derived from it,
 * and the reference map must have a key for each of its codes. A name typed by a person goes
 * through findSupplement, which normalises it and looks it up in the alias map. The resulting code
 * then goes to supplementReferences, which compares it exactly.
 */
import type { ReferencePublication } from './nutrients'

/**
 * The literal types kept by "as const" are what SupplementCode is built from. Aliases may be
 * written loosely, since they are normalised when the alias map is built: 'beta-alanine' ends up
 * as the same key as its own code. An alias must not normalise to a key of another entry, because
 * the later entry would silently win in the map.
 */
export const supplementCatalogue = [
  { code: 'multivitamin', groupCode: 'combinations', aliases: ['daily_multivitamin'] },
  { code: 'prenatal_multivitamin', groupCode: 'combinations', aliases: ['prenatal'] },
  { code: 'vitamin_d', groupCode: 'vitamins_minerals', aliases: ['vitamin_d3', 'cholecalciferol'] },
  { code: 'vitamin_b12', groupCode: 'vitamins_minerals', aliases: ['b12', 'cobalamin'] },
  { code: 'folate', groupCode: 'vitamins_minerals', aliases: ['folic_acid'] },
  { code: 'iron', groupCode: 'vitamins_minerals', aliases: ['iron_bisglycinate'] },
  { code: 'magnesium', groupCode: 'vitamins_minerals', aliases: ['magnesium_citrate', 'magnesium_glycinate'] },
  { code: 'calcium', groupCode: 'vitamins_minerals', aliases: ['calcium_citrate'] },
  { code: 'zinc', groupCode: 'vitamins_minerals', aliases: [] },
  { code: 'iodine', groupCode: 'vitamins_minerals', aliases: [] },
  { code: 'choline', groupCode: 'vitamins_minerals', aliases: [] },
  { code: 'omega_3', groupCode: 'fats_oils', aliases: ['fish_oil', 'algae_dha', 'dha', 'epa'] },
  { code: 'protein_powder', groupCode: 'protein_recovery', aliases: ['whey', 'casein', 'plant_protein'] },
  { code: 'essential_amino_acids', groupCode: 'protein_recovery', aliases: ['eaa', 'eaas'] },
  { code: 'collagen', groupCode: 'protein_recovery', aliases: ['gelatin', 'collagen_peptides'] },
  { code: 'creatine', groupCode: 'performance', aliases: ['creatine_monohydrate'] },
  { code: 'beta_alanine', groupCode: 'performance', aliases: ['beta-alanine'] },
  { code: 'caffeine', groupCode: 'performance', aliases: ['caffeine_tablet', 'caffeine_gum'] },
  { code: 'nitrate', groupCode: 'performance', aliases: ['beetroot', 'beetroot_juice', 'dietary_nitrate'] },
  { code: 'sodium_bicarbonate', groupCode: 'performance', aliases: ['bicarbonate', 'baking_soda'] },
  {
    code: 'carbohydrate_supplement',
    groupCode: 'training_fuel_hydration',
    aliases: ['carbohydrate_gel', 'energy_gel', 'sports_drink', 'carbohydrate_powder'],
  },
  { code: 'electrolytes', groupCode: 'training_fuel_hydration', aliases: ['electrolyte', 'electrolyte_mix'] },
  { code: 'fibre', groupCode: 'digestion', aliases: ['fiber', 'psyllium', 'psyllium_husk'] },
  { code: 'probiotics', groupCode: 'digestion', aliases: ['probiotic'] },
] as const
/**
 * A code added to the catalogue widens this union, and supplementReferenceMap then fails to
 * compile until it has an entry for it.
 */
export type SupplementCode = (typeof supplementCatalogue)[number]['code']

const officeOfDietarySupplements = 'National Institutes of Health, Office of Dietary Supplements'
const sportsNutritionSociety = 'International Society of Sports Nutrition'

/**
 * "satisfies" checks the shape of each publication but keeps the exact keys, so a misspelt
 * supplementPublications key below is a compile error.
 */
export const supplementPublications = {
  athleteConsensus: {
    authority: 'International Olympic Committee',
    title: 'IOC consensus statement: dietary supplements and the high-performance athlete',
    url: 'https://doi.org/10.1136/bjsports-2018-099027',
  },
  vitaminsMinerals: {
    authority: officeOfDietarySupplements,
    title: 'Vitamin and mineral supplement fact sheets',
    url: 'https://ods.od.nih.gov/factsheets/list-VitaminsMinerals/',
  },
  omega3: {
    authority: officeOfDietarySupplements,
    title: 'Omega-3 fatty acids fact sheet',
    url: 'https://ods.od.nih.gov/factsheets/Omega3FattyAcids-HealthProfessional/',
  },
  probiotics: {
    authority: officeOfDietarySupplements,
    title: 'Probiotics fact sheet',
    url: 'https://ods.od.nih.gov/factsheets/Probiotics-HealthProfessional/',
  },
  fibre: {
    authority: 'National Academies of Sciences, Engineering, and Medicine',
    title: 'Dietary Reference Intakes: total water and macronutrients',
    url: 'https://www.ncbi.nlm.nih.gov/books/NBK56068/table/summarytables.t4/',
  },
  protein: {
    authority: sportsNutritionSociety,
    title: 'Position stand: protein and exercise',
    url: 'https://doi.org/10.1186/s12970-017-0177-8',
  },
  creatine: {
    authority: sportsNutritionSociety,
    title: 'Position stand: creatine supplementation in exercise, sport, and medicine',
    url: 'https://doi.org/10.1186/s12970-017-0173-z',
  },
  betaAlanine: {
    authority: sportsNutritionSociety,
    title: 'Position stand: beta-alanine',
    url: 'https://doi.org/10.1186/s12970-015-0090-y',
  },
  caffeine: {
    authority: sportsNutritionSociety,
    title: 'Position stand: caffeine and exercise performance',
    url: 'https://doi.org/10.1186/s12970-020-00383-4',
  },
  sodiumBicarbonate: {
    authority: sportsNutritionSociety,
    title: 'Position stand: sodium bicarbonate and exercise performance',
    url: 'https://doi.org/10.1186/s12970-021-00458-w',
  },
} as const satisfies Record<string, ReferencePublication>

/**
 * Where a supplement has a publication of its own as well as the general consensus, its own comes
 * first; the test for creatine pins that order.
 */
export const supplementReferenceMap: Readonly<Record<SupplementCode, readonly ReferencePublication[]>> = {
  multivitamin: [supplementPublications.vitaminsMinerals],
  prenatal_multivitamin: [supplementPublications.vitaminsMinerals],
  vitamin_d: [supplementPublications.vitaminsMinerals],
  vitamin_b12: [supplementPublications.vitaminsMinerals],
  folate: [supplementPublications.vitaminsMinerals],
  iron: [supplementPublications.vitaminsMinerals],
  magnesium: [supplementPublications.vitaminsMinerals],
  calcium: [supplementPublications.vitaminsMinerals],
  zinc: [supplementPublications.vitaminsMinerals],
  iodine: [supplementPublications.vitaminsMinerals],
  choline: [supplementPublications.vitaminsMinerals],
  omega_3: [supplementPublications.omega3],
  protein_powder: [supplementPublications.protein],
  essential_amino_acids: [supplementPublications.protein],
  collagen: [supplementPublications.athleteConsensus],
  creatine: [supplementPublications.creatine, supplementPublications.athleteConsensus],
  beta_alanine: [supplementPublications.betaAlanine, supplementPublications.athleteConsensus],
  caffeine: [supplementPublications.caffeine, supplementPublications.athleteConsensus],
  nitrate: [supplementPublications.athleteConsensus],
  sodium_bicarbonate: [supplementPublications.sodiumBicarbonate, supplementPublications.athleteConsensus],
  carbohydrate_supplement: [supplementPublications.athleteConsensus],
  electrolytes: [supplementPublications.athleteConsensus],
  fibre: [supplementPublications.fibre],
  probiotics: [supplementPublications.probiotics],
}

/** "Beta-Alanine", "béta alanine" and "beta_alanine" are one key. */
export function normaliseSupplementKey(text: string): string {
  // The order of the steps matters. NFD splits é into e and an accent, so dropping the accent
  // leaves the e; otherwise 'Créatine' would become 'cr_atine'. Lower-casing comes before the
  // filter, which would turn capitals into underscores. The filter folds a whole run into one
  // underscore, so cutting a single one at each end is enough. A text without any Latin letter or
  // digit gives an empty key.
  return text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_|_$/g, '')
}

/**
 * Holds the code itself beside its aliases, so a lookup needs no separate check for codes. Keys go
 * through the same normalisation as the lookups; changing one side alone would make matches fail.
 * The declared return type makes each pair a tuple, which the Map constructor needs.
 */
export const supplementAliases: ReadonlyMap<string, SupplementCode> = new Map(
  supplementCatalogue.flatMap(({ code, aliases }) =>
    [code, ...aliases].map((alias): [string, SupplementCode] => [normaliseSupplementKey(alias), code]),
  ),
)

/**
 * The code is tried first and wins even if the name points elsewhere: ('iron', 'Zinc') gives iron.
 * The name only counts when the code is unknown, so ('x', 'Magnesium glycinate') gives magnesium.
 * Null means that neither matched.
 */
export function findSupplement(code: string, name = ''): SupplementCode | null {
  return (
    supplementAliases.get(normaliseSupplementKey(code)) ?? supplementAliases.get(normaliseSupplementKey(name)) ?? null
  )
}

/**
 * Takes a catalogue code exactly as written and resolves no aliases: 'omega_3' gives its fact
 * sheet, but 'fish_oil' falls back to the general consensus. The map is read with the code of the
 * entry found, not with the raw argument, so a string such as 'constructor' cannot reach an
 * inherited property.
 */
export function supplementReferences(code: string): readonly ReferencePublication[] {
  const entry = supplementCatalogue.find((supplement) => supplement.code === code)
  return entry ? supplementReferenceMap[entry.code] : [supplementPublications.athleteConsensus]
}
