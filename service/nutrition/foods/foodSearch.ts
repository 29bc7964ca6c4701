import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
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
import { folded, isMissingFood, nearestWord, singular, wordsOf } from './foodWords'
import { type Diet, type PlainFood, plainFoods } from './plainFoods'
import { type Product, products } from '../../outside/products'

type FoodProduct = z.input<typeof FoodProductSchema>

const hitsOnPage = 20
const mostBrands = 20

const foodTableVersion = '1'
const { authority, title, url: sourceUrl } = nutrientReferences.foodComposition
const attribution = {
  en: `Typical values, in part from ${title}, ${authority}`,
  de: `Typische Werte, zum Teil aus ${title}, ${authority}`,
}

function toPlainHit({ id, name, density, serving, nutrients }: PlainFood, language: ContentLanguage): FoodProduct {
  const source = { sourceUrl, attribution: attribution[language] }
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

const toProductHit = ({ barcode, name, brand, packageSize }: Product, language: ContentLanguage): FoodProduct => ({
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

interface FoodName {
  /** With the brand. */
  readonly text: string
  /** As one word, as many write "peanutbutter". */
  readonly joined: string
  readonly singulars: readonly string[]
  /** What the food is: rice is the kind of "white rice" and of "Naturreis", but cake that of "rice cakes". */
  readonly kind: string
  /** Without what only describes the food: "white rice" of "White rice, cooked". */
  readonly plain: string
}

interface SearchableFood {
  readonly food: { readonly diet: Diet; readonly organic?: boolean }
  readonly brand: string
  /** The name that it shows, then what else people call it. */
  readonly names: readonly FoodName[]
  readonly toHit: () => FoodProduct
}

const description = /,| \d| (?:with|without|made|in|mit|ohne|aus) /
const withoutDescription = (name: string) => wordsOf(name.split(description, 1)[0] ?? '')

const namesOf = ({ name, also }: PlainFood | Product, language: ContentLanguage) => [name[language], ...also[language]]

function searchableFoods(language: ContentLanguage): SearchableFood[] {
  const plainWords = (name: string) => withoutDescription(name).map((word) => singular(word, language))
  const lastWord = (name: string) => plainWords(name).at(-1) ?? ''
  const kinds = new Set([...plainFoods, ...products].flatMap((food) => namesOf(food, language).map(lastWord)))
  const kindOf = (word: string) => {
    // German writes "whole milk" as one word.
    const endings = language === 'de' ? Array.from(word, (_, index) => word.slice(index)).slice(3, -2) : []
    return endings.find((ending) => kinds.has(ending)) ?? word
  }
  const searchable = (food: PlainFood | Product, brand: string) => ({
    food,
    brand: folded(brand),
    names: namesOf(food, language).map((name) => {
      const words = wordsOf(`${name} ${brand}`)
      return {
        text: words.join(' '),
        joined: withoutDescription(name).join(''),
        singulars: words.map((word) => singular(word, language)),
        kind: kindOf(lastWord(name)),
        plain: plainWords(name).join(' '),
      }
    }),
  })
  return [
    ...plainFoods.map((food) => ({ ...searchable(food, ''), toHit: () => toPlainHit(food, language) })),
    ...products.map((food) => ({ ...searchable(food, food.brand), toHit: () => toProductHit(food, language) })),
  ]
}

const foodsIn = { en: searchableFoods('en'), de: searchableFoods('de') }

/** Leads from each form of a word to one that a food has. */
function wordsIn(language: ContentLanguage): Map<string, string> {
  const names = [...plainFoods, ...products].flatMap((food) => namesOf(food, language).map(withoutDescription))
  const words = names.flatMap((name) => [...name, name.join('')])
  const bySingular = new Map(words.map((word) => [singular(word, language), word]))
  return new Map(
    words.flatMap((word) => {
      const one = singular(word, language)
      return [word, one, ...(language === 'en' ? [`${word}s`] : [])].map((form) => [form, bySingular.get(one) ?? word])
    }),
  )
}

const knownWords = { en: wordsIn('en'), de: wordsIn('de') }

const beginsWord = ({ names }: SearchableFood, word: string, language: ContentLanguage): boolean =>
  names.some(
    ({ text, joined, singulars }) =>
      ` ${text} ${joined}`.includes(` ${word}`) || singulars.includes(singular(word, language)),
  )

/**
 * A part of a word counts in the name that the food shows; one of a name that nobody sees would look like a mistake. Few
 * letters count only at its start or end: there is no rum in a drumstick. A single letter before it is no word either:
 * there is no "aple" in maple.
 */
const hasWord = (food: SearchableFood, word: string, language: ContentLanguage): boolean =>
  beginsWord(food, word, language) ||
  new RegExp(word.length > 3 ? `\\w\\w${word}` : `${word}s?\\b`).test(food.names[0]?.text ?? '')

/** "Hafer Milch" is one word. */
const hasWords = (food: SearchableFood, words: readonly string[], language: ContentLanguage): boolean =>
  words.every((word) => hasWord(food, word, language)) || beginsWord(food, words.join(''), language)

/** The words to look for: one that no food has is taken for a slip. */
function understood(query: string, language: ContentLanguage): string[] {
  const words = wordsOf(query)
  if (isMissingFood(words, language)) return []
  return words.map((word) =>
    foodsIn[language].some((food) => beginsWord(food, word, language))
      ? word
      : (nearestWord(word, knownWords[language]) ?? word),
  )
}

/** The smaller, the nearer the food is to what was asked for. */
function distance({ names }: SearchableFood, words: readonly string[], language: ContentLanguage): number {
  const [first = ''] = words
  const asked = words.map((word) => singular(word, language))
  const distances = names.map(({ text, joined, singulars, kind, plain }, index) => {
    const signs = [
      plain === asked.join(' ') || joined === words.join(''),
      asked.includes(kind),
      language === 'de' && asked.some((word) => kind.endsWith(word) && kind.length > word.length + 2),
      asked.every((word) => singulars.includes(word)),
      asked.some((word) => kind.startsWith(word)),
      text.startsWith(first),
      text.includes(` ${first}`),
      true,
    ]
    // Of two foods that are as near, the one that shows the name comes first.
    return signs.indexOf(true) * 1000 + (index > 0 ? 500 : 0) + plain.length
  })
  return Math.min(...distances)
}

/** Plain foods and products by their name in the person's language, the nearest names first. */
export function searchFoods(query: FoodSearchQuery): z.input<typeof FoodSearchResultSchema> {
  const { q, brand, label, page } = query
  const language = query.language === 'de' ? 'de' : 'en'
  const words = understood(q, language)
  const wantedBrand = folded(brand)
  const found = foodsIn[language]
    .filter((food) => hasLabel(food.food, label) && food.brand.includes(wantedBrand))
    .filter((food) => words.length > 0 && hasWords(food, words, language))
    .map((food) => ({ distance: distance(food, words, language), toHit: food.toHit }))
    .sort((first, second) => first.distance - second.distance)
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
