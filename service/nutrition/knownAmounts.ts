import { isNamedWherePresent, nutrientCatalogue, type NutrientCode } from '@/contract/records/nutrients'
import { FoodSource } from '@/contract/records/vocabulary'
import { sum } from '@/foundation/numbers/statistics'
import { products } from '../outside/products'
import { rounded } from '../snapshot/workspaceValue'
import { amountsIn } from './composedMeal'
import { plainFoods } from './foods/plainFoods'
import { hidesAlcohol, namesAlcohol, namesCaffeine } from './harmfulFoods'
import type { MealData, NutrientAmounts } from './meals'

interface KnownFood {
  /** Per 100 g. */
  readonly nutrients: NutrientAmounts
  readonly density?: number | null
}

/** What hardly any food holds has a cell only where it does. */
const none = Object.fromEntries(
  nutrientCatalogue.flatMap(({ code }) => (isNamedWherePresent(code) ? [[code, 0]] : [])),
) satisfies NutrientAmounts

const plain = new Map(
  plainFoods.map(({ id, nutrients, density }): [string, KnownFood] => [
    id,
    { nutrients: { ...none, ...nutrients }, density },
  ]),
)
const packaged = new Map(products.map(({ barcode, nutrients }): [string, KnownFood] => [barcode, { nutrients }]))

type Component = MealData['details']['components'][number]

function foodOf({ provider, providerFoodId }: Component): KnownFood | undefined {
  if (providerFoodId === null) return undefined
  if (provider === FoodSource.SwissFoodComposition) return plain.get(providerFoodId)
  return provider === FoodSource.OpenFoodFacts ? packaged.get(providerFoodId) : undefined
}

/** What the food tables know of a component; whoever recorded it may have named less. */
function tableAmounts(component: Component, weighed: number | undefined): NutrientAmounts {
  const food = foodOf(component)
  const { quantity, unit } = component
  const grams = weighed ?? (unit === 'g' || unit === 'ml' ? quantity : null)
  return food && grams !== null ? amountsIn(food.nutrients, grams * (unit === 'ml' ? (food.density ?? 1) : 1)) : {}
}

type Amounts = Pick<MealData['details'], 'nutrients' | 'partial'>

/** What holds some says so, if not how much. */
const namesSome: readonly [NutrientCode, (names: string) => boolean][] = [
  ['alcohol', namesAlcohol],
  ['caffeine', namesCaffeine],
]

/**
 * A drink by its barcode: what a person or an assistant estimates never adds up exactly, and solid food may hold more
 * fibre than its label tells.
 */
const isLabelledDrink = ({ provider, providerFoodId, unit }: Component): boolean =>
  provider === FoodSource.OpenFoodFacts && providerFoodId !== null && unit === 'ml'

/** A stored meal stays the same object until it is changed. */
const known = new WeakMap<MealData, Amounts>()

function completed({ title, description, details }: MealData): Amounts {
  const { components, shares } = details
  const parts = components.map((component, index) => ({
    ...tableAmounts(component, shares?.[index]?.grams),
    ...shares?.[index]?.nutrients,
  }))
  const nutrients = { ...details.nutrients }
  const partial = new Set<NutrientCode>(details.partial)
  for (const { code } of nutrientCatalogue) {
    // The energy lies with the meal itself, and always comes with a food.
    if (code === 'energy' || (nutrients[code] !== undefined && !partial.has(code))) continue
    const amounts = parts.flatMap((part) => part[code] ?? [])
    const isWhole = amounts.length === parts.length
    // Without shares the meal was estimated as a whole, which part of it can't replace.
    if (amounts.length === 0 || !(isWhole || shares)) continue
    nutrients[code] = rounded(sum(amounts))
    if (isWhole) partial.delete(code)
    else partial.add(code)
  }
  const names = [title, description, ...components.map(({ name }) => name)].join('\n')
  const hasHiddenAlcohol = components.some((part, index) => isLabelledDrink(part) && hidesAlcohol(parts[index] ?? {}))
  for (const [code, isNamedIn] of namesSome) {
    const isOpen = isNamedIn(names) || (code === 'alcohol' && hasHiddenAlcohol)
    if ((nutrients[code] !== undefined && !partial.has(code)) || isOpen) continue
    nutrients[code] ??= 0
    partial.delete(code)
  }
  return { nutrients, partial: [...partial] }
}

/** What a meal gave, with all that is known of the foods that it names, be it recorded with them or not. */
export function knownAmounts(meal: MealData): Amounts {
  const found = known.get(meal) ?? completed(meal)
  known.set(meal, found)
  return found
}
