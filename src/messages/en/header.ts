import type { MessageTree } from '../messageTree'

export const header: MessageTree = {
  openMenu: 'Open account menu',
  home: 'Home',
  viewProfile: 'View profile',
  signOut: 'Sign out',
}
