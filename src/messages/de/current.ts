/*
 * German labels for an overview of today and tomorrow: the kinds of entry it lists, its section
 * headings and a count of tomorrow's entries.
 */
import type { MessageTree } from '../messageTree'

/**
 * tomorrowCount holds two forms split by a pipe, singular first: a count of 1 gives "Morgen · 1
 * Eintrag", a count of 3 gives "Morgen · 3 Einträge". Keep the pipe, the order and {count} in both
 * halves, or the wrong form appears or the number is lost.
 */
export const current: MessageTree = {
  kindMeal: 'Mahlzeit',
  kindTraining: 'Training',
  kindPreparation: 'Vorbereitung',
  kindShopping: 'Einkauf',
  kindRecovery: 'Erholung',
  kindCare: 'Medizinisches',
  kindPlan: 'Plan',
  kindPractice: 'Achtsamkeitsübung',
  todayTomorrow: 'Heute und morgen',
  recentLoad: 'Stress der letzten Tage',
  careSchedule: 'Anstehende Termine',
  latestUpdates: 'Neuigkeiten',
  tomorrowCount: 'Morgen · {count} Eintrag | Morgen · {count} Einträge',
}
