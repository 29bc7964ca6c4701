/*
 * Words a question about an amount that is probably a typing slip. A portion still being chosen is
 * first turned into a meal item, as it would be for the record, so that the question names what
 * will really be counted. Energy and quantity are then held against fixed limits, and an empty
 * text means that there is nothing to ask.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { foodUnitText } from '@/features/nutrition/meals/mealDetails'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { slipNotice, type UsualRange } from '@/foundation/numbers/slipNotice'
import { formatPlainQuantity } from '@/foundation/units/formatNumber'
import { type CapturedItem, mealItemsFromCapture } from './mealItems'
import { isEatableAmount } from './portion'

interface EatenFood {
  readonly name: string
  readonly quantity: number
  readonly unit: string
  /** In kcal, if it is known. */
  readonly energy?: number
}

const mostEnergy = 5000
const mostQuantity: Readonly<Record<string, number>> = { g: 5000, ml: 5000 }
/**
 * Applies to each unit without a limit of its own, such as "piece" and "serving".
 */
const mostPieces = 50

/** What people eat of one food. */
export const usualQuantity = (unit: string): UsualRange => ({ most: mostQuantity[unit] ?? mostPieces })

/** What to say of a food that nobody eats so much of; empty for any other. */
export function foodSlip(food: EatenFood, locale: ContentLanguage, text: TextFunction): string {
  const { name, quantity, unit, energy } = food
  // NaN, 0, negative numbers and anything above 100,000 get no question here.
  if (!isEatableAmount(quantity)) return ''
  const large = unit === 'g' ? 'kg' : unit === 'ml' ? 'l' : null
  const asCounted = () => {
    const amount =
      large && quantity >= 1000
        ? formatPlainQuantity(locale, quantity / 1000, large)
        : formatPlainQuantity(locale, quantity, foodUnitText(unit, text, quantity))
    const portion = text('mealAssistant.amountOfFood', { amount, name })
    return energy ? `${portion}, ${formatPlainQuantity(locale, Math.round(energy), 'kcal')}` : portion
  }
  // Energy goes first; the quantity is looked at only if that gave no notice.
  return (
    slipNotice(energy, { most: mostEnergy }, asCounted, text) ||
    slipNotice(quantity, usualQuantity(unit), asCounted, text)
  )
}

/** The same for a portion that is still being chosen. */
export function portionSlip(portion: Omit<CapturedItem, 'id'>, locale: ContentLanguage, text: TextFunction): string {
  // The id isn't read in the conversion, so 0 will do.
  const [food] = mealItemsFromCapture([{ id: 0, ...portion }], [])
  const energy = food?.nutrients.find(({ code }) => code === 'energy')?.amount
  return food ? foodSlip({ ...food, energy }, locale, text) : ''
}
