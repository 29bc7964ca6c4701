/*
 * Declares the calls that food search depends on, the key they are injected under, and the rule
 * for a text long enough to search for.
 */
import type { InjectionKey } from 'vue'
import type { FoodSearchQuery, FoodSearchResult } from '@/contract/reads/foodSearch'

export interface FoodSearchPort {
  products(query: FoodSearchQuery, signal: AbortSignal): Promise<FoodSearchResult>
  brands(text: string, signal: AbortSignal): Promise<string[]>
}

export const foodSearch: InjectionKey<FoodSearchPort> = Symbol('foodSearch')

/** The server takes no shorter text. */
export const isSearchable = (text: string): boolean => text.trim().length >= 2
