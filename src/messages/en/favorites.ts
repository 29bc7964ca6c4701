import type { MessageTree } from '../messageTree'

export const favorites: MessageTree = {
  failed: 'Your favourites could not be saved. Try again.',
  title: 'Favourites',
  toggle: 'Favourite',
}
