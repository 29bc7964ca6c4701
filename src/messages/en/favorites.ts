import type { MessageTree } from '../messageTree'

export const favorites = {
  failed: 'Your favourites could not be saved. Try again.',
  title: 'Favourites',
  toggle: 'Favourite',
} satisfies MessageTree
