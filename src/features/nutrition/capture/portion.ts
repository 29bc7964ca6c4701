import { FoodSource } from '@/contract/records/vocabulary'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { clamp } from '@/foundation/numbers/statistics'
import type { CapturedProduct, Quantity } from './products/capturedProduct'

export type PortionUnit = 'g' | 'ml' | 'serving' | 'package'

export const quantityFractions = ['1/4', '1/3', '1/2', '2/3', '3/4'] as const

/** Reads "2/3" and "1,5". What it answers may be no finite number. */
export function parseQuantity(text: string): number {
  const fraction = /^\s*(\d+)\s*\/\s*(\d+)\s*$/.exec(text)
  return fraction ? Number(fraction[1]) / Number(fraction[2]) : Number(text.replace(',', '.'))
}

export const quantityFractionLabel = (quantity: number): string =>
  quantityFractions.find((fraction) => Math.abs(parseQuantity(fraction) - quantity) < 1e-10) ?? String(quantity)

export const isEatableAmount = (amount: number): boolean => amount > 0 && amount <= 100_000

/** An empty field, or the beginning of "0.5" or "1/2": nothing to complain about yet. */
export const isUnfinishedAmount = (typed: string): boolean => /^\s*(0*[.,]?0*|\d+\s*\/)\s*$/.test(typed)

/** The units that an amount of the product can be given in; a barcode that nobody knows has no product. */
export function portionUnits(product: CapturedProduct | null): PortionUnit[] {
  const units: PortionUnit[] = ['g']
  if (product?.food.provider !== FoodSource.SwissFoodComposition || product.density) units.push('ml')
  if (product?.servingSize) units.push('serving')
  if (product?.packageSize) units.push('package')
  return units
}

export function portionUnitLabel(unit: PortionUnit, product: CapturedProduct | null, text: TextFunction): string {
  if (!product || unit === 'g' || unit === 'ml') return text(`mealAssistant.units.${unit}`)
  if (unit === 'package') return text('mealAssistant.packageOption', { size: product.packageSize })
  return product.servingSource
    ? product.servingSize
    : text('mealAssistant.servingOption', { size: product.servingSize })
}

/** What one of the unit weighs or holds, if that is known. */
export function unitQuantity(unit: PortionUnit, product: CapturedProduct | null): Quantity | null {
  if (unit === 'g' || unit === 'ml') return { amount: 1, unit }
  return (unit === 'package' ? product?.packageQuantity : product?.servingQuantity) ?? null
}

/** The share of the package that a portion is, from 0 to 1. */
export function packageFraction(amountText: string, unit: PortionUnit, product: CapturedProduct): number {
  const one = unitQuantity(unit, product)
  const whole = product.packageQuantity
  const share = unit === 'package' ? 1 : one && one.unit === whole?.unit ? one.amount / whole.amount : 0
  return clamp(parseQuantity(amountText) * share || 0, 0, 1)
}
