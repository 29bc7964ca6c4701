import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { type NutrientCode, nutrientCatalogue } from '@/contract/records/nutrients'
import { ProfileFactCode } from '@/contract/records/profileFacts'
import { nutrientFoodKeys } from '@/messages/codes/nutrientKeys'
import { currentLifeStage } from '../health/careRead'
import { conditionsNamed } from '../health/medicalNames'
import { factsInForce } from '../profile/profileFacts'
import type { Workspace } from '../storage/workspace'
import { textOf } from '../wording/texts'
import { folded, singular, wordsOf } from './foods/foodWords'
import { namesLiver } from './harmfulFoods'
import { isPregnancy } from './referenceIntakes'

const named = (words: string) => {
  const pattern = new RegExp(folded(words))
  return (text: string) => pattern.test(folded(text))
}

/** An allergy to what one of the first words names forbids whatever one of the second words names. */
const allergens = [
  ['nut|nuss|nüss|almond|mandel', 'nut(?!meg)|nuss|nüss|almond|mandel|cashew|pista[cz]|pe[ck]an|pinienkern'],
  [
    'milk|milch|dairy|lactose|laktose|[ck]asein|whey|molke',
    'milk|milch|yogurt|joghurt|cheese|käse|butter|cream|sahne|quark',
  ],
  ['\\beggs?\\b|\\bei(?:er)?\\b|hühnerei', '\\beggs?\\b|\\beier\\b|eigelb'],
  [
    '(?<!shell)fish|fisch|salmon|lachs|tuna',
    'fish|fisch|salmon|lachs|herring|hering|mackerel|makrele|sardine|sardelle|anchov|tuna|\\bcod\\b|kabeljau|coley|trout|forelle|lebertran',
  ],
  [
    'shellfish|seafood|crusta|mollus|prawn|shrimp|crab|lobster|mussel|oyster|schalentier|krustentier|weichtier|meeresfr|garnele|krabbe|muschel|auster',
    'prawn|garnele|mussel|muschel|oysters\\b|austern\\b',
  ],
  ['soy|soja', 'soy|soja|tofu|edamame|natto'],
  [
    'gluten|wheat|weizen|coeliac|celiac|zöliakie',
    'wheat|weizen|whole(?:grain|meal)|vollkorn|bread|brot|pasta|nudeln|barley|gerste|\\boats?\\b|hafer|cereal|getreide|frühstücksflocken|pastries|gebäck|cake|kuchen|pizza',
  ],
].map(([told = '', foods = '']) => ({ isTold: named(told), forbids: named(foods) }))

/** In "sesame seeds" these name no food. */
const parts = /^(?:seeds?|fruits?|oils?|juices?|raw|samen|kerne?|obst|roh|allerg)/

function isForbiddenBy(allergy: string, language: ContentLanguage): (food: string) => boolean {
  const groups = allergens.filter(({ isTold }) => isTold(allergy))
  const words = wordsOf(allergy).filter((word) => word.length > 3 && !parts.test(word))
  const stems = words.map((word) => singular(word, language))
  return (food) =>
    groups.some(({ forbids }) => forbids(food)) ||
    wordsOf(food).some((word) => stems.includes(singular(word, language)))
}

/** They are mostly eaten raw. */
const namesOysters = named('oysters\\b|austern\\b')

/** The foods that the person must not be advised to eat. */
function forbiddenFoods(workspace: Workspace, dueDate: string | null): ((food: string) => boolean)[] {
  const { locale } = workspace.person()
  const told = factsInForce(workspace).get(ProfileFactCode.Allergies)
  const allergies = [...(Array.isArray(told) ? told : []), ...conditionsNamed(workspace, 'intolerance')]
  return [
    ...(isPregnancy(currentLifeStage(workspace, dueDate)) ? [namesLiver, namesOysters] : []),
    ...allergies.map((allergy) => isForbiddenBy(allergy, locale)),
  ]
}

/** Between "Eggs, liver and fish", but neither in "Mais- und Rapsöl" nor before "and, depending on the soil". */
const betweenFoods = /((?<!-)(?:, (?:and )?| (?:and|und|sowie) ))/

const capitalised = (words: string) => `${words.slice(0, 1).toUpperCase()}${words.slice(1)}`

/** The list without some of its foods, in its own words. */
function without(list: string, isForbidden: (food: string) => boolean): string {
  const [, words = '', end = ''] = /^(.*?)([.;]?)$/.exec(list) ?? []
  const foods = `, ${words}`.split(betweenFoods).slice(1)
  const entries = foods.flatMap((joint, index) => (index % 2 === 0 ? [{ joint, food: foods[index + 1] ?? '' }] : []))
  const left = entries.filter(({ food }) => !isForbidden(food))
  if (left.length === entries.length) return list
  const [last, lastLeft] = [entries.at(-1), left.at(-1)]
  // What is now the last one takes over the "and".
  const jointOf = (entry: (typeof entries)[number]) =>
    entry === lastLeft && entry.joint === ', ' ? (last?.joint ?? '') : entry.joint
  const text = left.map((entry, index) => (index === 0 ? entry.food : jointOf(entry) + entry.food)).join('')
  return text && `${/^\p{Lu}/u.test(list) ? capitalised(text) : text}${end}`
}

/** Nobody is advised to eat what is rich in these. */
const notAdvised: ReadonlySet<NutrientCode> = new Set([
  'energy',
  'sugars',
  'added_sugars',
  'saturated_fat',
  'trans_fat',
  'cholesterol',
  'sodium',
  'chloride',
  'alcohol',
  'caffeine',
  'dihydrophylloquinone',
])

/** Where the foods that a nutrient's page names include some that the person must avoid: the others. */
export function safeFoods(workspace: Workspace, dueDate: string | null): { code: NutrientCode; foods: string }[] {
  const forbidden = forbiddenFoods(workspace, dueDate)
  if (forbidden.length === 0) return []
  const { locale } = workspace.person()
  const isForbidden = (food: string) => forbidden.some((forbids) => forbids(food))
  return nutrientCatalogue.flatMap(({ code }) => {
    const usual = textOf(locale, nutrientFoodKeys[code] ?? '')
    const left = usual.split(/(?<=[.;]) /).map((list) => without(list, isForbidden))
    const foods = capitalised(left.filter(Boolean).join(' ').replace(/;$/, '.'))
    return foods === usual || notAdvised.has(code) ? [] : { code, foods }
  })
}
