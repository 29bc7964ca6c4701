import { nutrientCatalogue } from '@/contract/records/nutrients'
import type { UsualRange } from '@/foundation/numbers/slipNotice'

/** Wide enough for a fast, a diet without carbohydrates and a day on a racing bicycle. */
const usualTargets: Readonly<Record<string, UsualRange>> = {
  energy: { least: 800, most: 10_000 },
  protein: { least: 10, most: 500 },
  carbohydrate: { most: 1500 },
  // Typed in litres, perhaps.
  hydration: { least: 100, most: 10_000 },
}

/** What a daily target hardly ever lies outside of, in the nutrient's own unit. */
export function usualTarget(nutrientCode: string): UsualRange {
  const isInGrams = nutrientCatalogue.some(({ code, unitCode }) => code === nutrientCode && unitCode === 'g')
  return usualTargets[nutrientCode] ?? { most: isInGrams ? 500 : 10_000 }
}
