import type { MessageTree } from '../messageTree'

export const favorites: MessageTree = {
  failed: 'Deine Favoriten konnten nicht gespeichert werden. Versuche es erneut.',
  title: 'Favoriten',
  toggle: 'Favorit',
}
