/*
 * Supplies German labels for navigation and account actions as a flat tree of fixed strings.
 */
import type { MessageTree } from '../messageTree'

/**
 * No label takes a placeholder, so each one can be shown exactly as stored.
 */
export const header: MessageTree = {
  openMenu: 'Kontomenü öffnen',
  home: 'Startseite',
  viewProfile: 'Profil ansehen',
  signOut: 'Abmelden',
}
