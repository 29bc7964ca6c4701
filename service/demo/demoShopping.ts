/*
 * Turns the meals of a shopping list into its items, with amounts summed per food and written in
 * the person's language.
 */
import type { ShoppingItem } from '@/contract/sync/shoppingList'
import { type DemoFood, demoFoods, type DemoFoodKey, type DemoIngredient, type DemoMeal, type Words } from './demoMeals'

type Locale = keyof Words

/**
 * `words` can be used above its own line because function declarations are hoisted; a `const`
 * arrow would throw here.
 */
const units = { g: words('g', 'g'), ml: words('ml', 'ml'), tbsp: words('tbsp', 'EL'), tsp: words('tsp', 'TL') }
function words(en: string, de: string): Words {
  return { en, de }
}

export function ingredientQuantity([, amount, unit]: DemoIngredient, locale: Locale): string {
  if (unit === undefined) return String(amount)
  // 1500 g becomes 1.5 kg, or 1,5 kg in German; spoons stay spoons however many there are.
  const isLarge = amount >= 1000 && (unit === 'g' || unit === 'ml')
  const number = new Intl.NumberFormat(locale, { maximumFractionDigits: 1 }).format(isLarge ? amount / 1000 : amount)
  return `${number} ${isLarge ? { g: 'kg', ml: 'l' }[unit] : units[unit][locale]}`
}

/**
 * The order in which items are listed; a category missing here would come first, as `indexOf`
 * gives -1.
 */
const categories: readonly DemoFood['category'][] = [
  'produce',
  'bakery',
  'dairy_eggs',
  'refrigerated',
  'pantry',
  'frozen',
]
const atHome = words('if you’re out of it', 'falls aufgebraucht')

/** Everything that the meals need, added up. */
export function shoppingItems(meals: readonly DemoMeal[], locale: Locale): ShoppingItem[] {
  const needed = new Map<DemoFoodKey, { ingredient: DemoIngredient; usedBy: Set<string> }>()
  for (const { title, ingredients } of meals) {
    for (const ingredient of ingredients) {
      const [food, amount, unit] = ingredient
      const entry = needed.get(food) ?? { ingredient: [food, 0, unit], usedBy: new Set<string>() }
      // Amounts are added with no conversion, so a food needs the same unit in each recipe. A new
      // tuple is made, which leaves the recipe's own unchanged.
      entry.ingredient = [food, entry.ingredient[1] + amount, unit]
      entry.usedBy.add(title[locale])
      needed.set(food, entry)
    }
  }
  return [...needed]
    .map(([key, { ingredient, usedBy }]) => {
      const { name, category, staple }: DemoFood = demoFoods[key]
      return {
        id: key,
        name: name[locale],
        quantity: staple ? atHome[locale] : ingredientQuantity(ingredient, locale),
        category,
        optional: staple === true,
        usedBy: [...usedBy],
      }
    })
    .sort((a, b) => categories.indexOf(a.category) - categories.indexOf(b.category))
}
