/*
 * Turns recipes and lists of portions into meals with nutrients. An ingredient is converted to
 * grams, matched to the food table by its English name and scaled to one serving; the parts are
 * then composed into a meal with a spread and a confidence. Recipes go through a cache, while
 * snacks and guessed meals are composed on each call. A missing food or an unknown weight throws,
 * so a gap in the tables shows at once and not as a meal with too few nutrients.
 */
import { Confidence, FoodSource } from '@/contract/records/vocabulary'
import { type PlainFood, plainFoods } from '../nutrition/foods/plainFoods'
import { amountsIn, composedMeal, type MealPart } from '../nutrition/composedMeal'
import type { MealData } from '../nutrition/meals'
import type { DemoFoodKey, DemoIngredient, DemoMeal, Words } from './demoMeals'

/** Grams of one piece, tablespoon or teaspoon, where a recipe counts in them. */
interface Weights {
  readonly piece?: number
  readonly tbsp?: number
  readonly tsp?: number
}

/** What the food table calls the ingredients of the recipes. */
const foodsOfRecipes: Readonly<Record<DemoFoodKey, readonly [food: string, weights?: Weights]>> = {
  apple: ['Apple', { piece: 150 }],
  avocado: ['Avocado', { piece: 140 }],
  banana: ['Banana', { piece: 115 }],
  barley: ['Pearl barley, dry'],
  blueberries: ['Blueberries'],
  broccoli: ['Broccoli', { piece: 350 }],
  carrots: ['Carrot', { piece: 70 }],
  chicken: ['Chicken thigh, raw'],
  chickpeas: ['Chickpeas, tinned'],
  choppedTomatoes: ['Tinned tomatoes'],
  coconutMilk: ['Coconut milk, tinned'],
  cucumber: ['Cucumber', { piece: 300 }],
  cumin: ['Curry powder', { tsp: 2 }],
  curryPowder: ['Curry powder', { tbsp: 6 }],
  eggs: ['Egg', { piece: 55 }],
  feta: ['Feta'],
  garlic: ['Garlic', { piece: 4 }],
  ginger: ['Ginger'],
  greenBeans: ['Green beans'],
  honey: ['Honey', { tsp: 7 }],
  kidneyBeans: ['Kidney beans, tinned'],
  lemon: ['Lemon juice', { piece: 30 }],
  milk: ['Semi-skimmed milk'],
  muesli: ['Muesli with fruit and nuts'],
  mushrooms: ['Button mushrooms'],
  noodles: ['Udon noodles, cooked'],
  oats: ['Rolled oats'],
  oliveOil: ['Olive oil', { tbsp: 13, tsp: 4.5 }],
  olives: ['Black olives'],
  onion: ['Onion', { piece: 90 }],
  parmesan: ['Parmesan'],
  parsley: ['Parsley', { piece: 25 }],
  pasta: ['Wholemeal pasta, dry'],
  peas: ['Peas, cooked'],
  pepper: ['Red pepper', { piece: 150 }],
  potatoes: ['Potatoes, raw'],
  quinoa: ['Quinoa, dry'],
  redLentils: ['Lentils, dry'],
  rice: ['Brown rice, dry'],
  ricotta: ['Ricotta'],
  ryeBread: ['Rye bread'],
  salmon: ['Salmon, raw'],
  soySauce: ['Soy sauce', { tbsp: 16 }],
  spinach: ['Spinach'],
  stock: ['Vegetable stock'],
  sweetPotato: ['Sweet potato, raw', { piece: 250 }],
  tofu: ['Tofu, firm'],
  tomatoes: ['Tomato', { piece: 100 }],
  tuna: ['Tuna, tinned in water'],
  walnuts: ['Walnuts'],
  wraps: ['Wheat tortilla', { piece: 60 }],
  yoghurt: ['Plain yoghurt'],
}

/** Nobody weighs a home-cooked portion to the gram. */
const homeCooked = { spread: 0.1, confidence: Confidence.High }
/**
 * A described meal is less certain than a cooked one, hence a spread of 25 instead of 10 percent.
 */
const guessed = { spread: 0.25, confidence: Confidence.Moderate }

/**
 * Keyed by English name, so recipes and portions must use that name even when the meal is written
 * in German.
 */
const foods = new Map(plainFoods.map((food) => [food.name.en, food]))

function foodNamed(name: string): PlainFood {
  const food = foods.get(name)
  if (!food) throw new Error(`The food table has no ${name}`)
  return food
}

/**
 * Only the displayed quantity is rounded. Two carrots for three servings show as 46.7 g, while the
 * nutrients are worked out from 46.67 g.
 */
const partOf = ({ id, name, nutrients }: PlainFood, grams: number, locale: keyof Words): MealPart => ({
  component: {
    name: name[locale],
    quantity: Math.round(grams * 10) / 10,
    unit: 'g',
    provider: FoodSource.SwissFoodComposition,
    providerFoodId: id,
  },
  grams,
  nutrients: amountsIn(nutrients, grams),
})

function ingredientPart([key, amount, unit]: DemoIngredient, servings: number, locale: keyof Words): MealPart {
  const [food, weights = {}] = foodsOfRecipes[key]
  // Grams and millilitres both count as one gram, and an amount without a unit means pieces. Two
  // tablespoons of olive oil for four servings give 2 × 13 / 4 = 6.5 g.
  const gramsEach = unit === 'g' || unit === 'ml' ? 1 : weights[unit ?? 'piece']
  // Reached when a recipe counts in a unit that the table above has no weight for, such as a
  // tablespoon of garlic.
  if (gramsEach === undefined) throw new Error(`Nobody knows what one ${unit ?? 'piece'} of ${key} weighs`)
  return partOf(foodNamed(food), (amount * gramsEach) / servings, locale)
}

/**
 * Titles and food names depend on the language, so each has its own map. The key is the recipe
 * object itself, and an equal copy would be composed again.
 */
const cookedMeals = { en: new Map<DemoMeal, MealData>(), de: new Map<DemoMeal, MealData>() }

/** One serving of a recipe; each is eaten many times. */
export function cookedMeal(recipe: DemoMeal, locale: keyof Words): MealData {
  // Callers that ask for the same recipe share one object, so none of them may change it.
  let meal = cookedMeals[locale].get(recipe)
  if (!meal) {
    const parts = recipe.ingredients.map((ingredient) => ingredientPart(ingredient, recipe.servings, locale))
    cookedMeals[locale].set(recipe, (meal = composedMeal(recipe.title[locale], parts, homeCooked)))
  }
  return meal
}

export type Portions = Readonly<Record<string, number>>

/**
 * Amounts here are plain grams for the whole portion, with no units and no division by servings.
 */
const partsOf = (portions: Portions, locale: keyof Words) =>
  Object.entries(portions).map(([name, grams]) => partOf(foodNamed(name), grams, locale))

/** Something small, weighed or counted. */
export const snack = (title: string, portions: Portions, locale: keyof Words): MealData =>
  composedMeal(title, partsOf(portions, locale), homeCooked)

/** A meal that the assistant judged from what the person said about it. */
export function guessedMeal(title: string, portions: Portions, assumption: string, locale: keyof Words): MealData {
  // The nutrients still come from the food table, but the component is marked as an estimate and
  // drops the food id, so it doesn't pass for a looked-up food.
  const parts = partsOf(portions, locale).map((part) => ({
    ...part,
    component: { ...part.component, provider: FoodSource.AssistantEstimate, providerFoodId: null },
  }))
  return composedMeal(title, parts, { ...guessed, assumptions: [assumption] })
}
