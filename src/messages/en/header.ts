/*
 * Holds the English labels for the account menu and its links.
 */
import type { MessageTree } from '../messageTree'

export const header = {
  openMenu: 'Open account menu',
  home: 'Home',
  viewProfile: 'View profile',
  signOut: 'Sign out',
} satisfies MessageTree
