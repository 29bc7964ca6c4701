import type { z } from 'zod'
import {
  type FoodBrands,
  type FoodBrandsQuery,
  FoodLabel,
  type FoodProductSchema,
  type FoodSearchQuery,
  type FoodSearchResultSchema,
} from '@/contract/reads/foodSearch'
import { nutrientCatalogue, nutrientReferences } from '@/contract/records/nutrients'
import { FoodSource } from '@/contract/records/vocabulary'
import { type Diet, type PlainFood, plainFoods } from './plainFoods'
import { type Product, products } from '../../outside/products'

type FoodProduct = z.input<typeof FoodProductSchema>
type Language = 'en' | 'de'

const hitsOnPage = 20
const mostBrands = 20

const foodTableVersion = '1'
const { authority, title, url: sourceUrl } = nutrientReferences.foodComposition
const attribution = `${title}, ${authority}`

/** Without accents and capitals; yoghurt and Joghurt are as right without their h. */
const folded = (text: string) =>
  text.normalize('NFD').replaceAll(/\p{M}/gu, '').toLowerCase().replaceAll('ß', 'ss').replaceAll('ogh', 'og')

function toPlainHit({ id, name, density, serving, nutrients }: PlainFood, language: Language): FoodProduct {
  const source = { sourceUrl, attribution }
  return {
    provider: FoodSource.SwissFoodComposition,
    foodId: id,
    version: foodTableVersion,
    name: name[language],
    brands: '',
    packageSize: '',
    nutrition: {
      nutrients: nutrientCatalogue.flatMap(({ code, unitCode: unit }) => {
        const amount = nutrients[code]
        return amount === undefined ? [] : [{ code, amount, unit }]
      }),
      density,
      ...source,
      ...(serving && {
        serving: {
          ...source,
          gramWeight: serving.grams,
          label: serving.label[language],
          sourceFoodId: id,
          sourcePortionId: '1',
          estimated: true,
        },
      }),
    },
  }
}

const toProductHit = ({ barcode, name, brand, packageSize }: Product, language: Language): FoodProduct => ({
  provider: FoodSource.OpenFoodFacts,
  foodId: barcode,
  name: name[language],
  brands: brand,
  packageSize,
})

function hasLabel(food: { readonly diet: Diet; readonly organic?: boolean }, label: FoodLabel): boolean {
  if (label === FoodLabel.Vegan) return food.diet === 'vegan'
  if (label === FoodLabel.Vegetarian) return food.diet !== ''
  return label === FoodLabel.Any || food.organic === true
}

/** The smaller, the nearer the name is to what was asked for; undefined when a word is missing. */
function distance(text: string, words: readonly string[]): number | undefined {
  if (!words.every((word) => text.includes(word))) return undefined
  const [first = ''] = words
  if (text.startsWith(words.join(' '))) return text.length / 1000
  return text.startsWith(first) ? 1 : ` ${text}`.includes(` ${first}`) ? 2 : 3
}

/** Plain foods and products by their name in the person's language, the nearest names first. */
export function searchFoods(query: FoodSearchQuery): z.input<typeof FoodSearchResultSchema> {
  const { q, brand, label, page } = query
  const language = query.language === 'de' ? 'de' : 'en'
  const words = folded(q).split(/\s+/)
  const wantedBrand = folded(brand)
  const candidates = [
    ...plainFoods.map((food) => ({
      food,
      brand: '',
      text: food.name[language],
      toHit: () => toPlainHit(food, language),
    })),
    ...products.map((food) => ({
      food,
      brand: food.brand,
      text: `${food.name[language]} ${food.brand}`,
      toHit: () => toProductHit(food, language),
    })),
  ]
  const found = candidates
    .filter((candidate) => hasLabel(candidate.food, label) && folded(candidate.brand).includes(wantedBrand))
    .flatMap(({ text, toHit }) => {
      const rank = distance(folded(text), words)
      return rank === undefined ? [] : [{ rank, toHit }]
    })
    .sort((first, second) => first.rank - second.rank)
  const end = page * hitsOnPage
  return {
    products: found.slice(end - hitsOnPage, end).map(({ toHit }) => toHit()),
    hasMore: found.length > end,
  }
}

export function searchBrands({ q }: FoodBrandsQuery): FoodBrands {
  const brands = new Set(products.map(({ brand }) => brand).filter((brand) => folded(brand).includes(folded(q))))
  return { brands: [...brands].sort().slice(0, mostBrands) }
}
