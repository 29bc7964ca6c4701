import { inject, type InjectionKey } from 'vue'
import type { FavoritesStore } from '@/features/library/browse/favoritesStore'

export const favorites: InjectionKey<FavoritesStore> = Symbol('favorites')

/** The person's favourites; without them nothing offers to mark one. */
export function useFavorites(): FavoritesStore | null {
  return inject(favorites, null)
}
