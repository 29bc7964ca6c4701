import type { MessageTree } from '../messageTree'

export const current: MessageTree = {
  kindMeal: 'Mahlzeit',
  kindTraining: 'Training',
  kindPreparation: 'Vorbereitung',
  kindShopping: 'Einkauf',
  kindRecovery: 'Erholung',
  kindCare: 'Versorgung',
  kindPlan: 'Plan',
  kindPractice: 'Achtsamkeitsübung',
  todayTomorrow: 'Heute und morgen',
  recentLoad: 'Stress zuletzt',
  careSchedule: 'Anstehende Termine',
  latestUpdates: 'Letzte Neuigkeiten',
  tomorrowCount: 'Morgen · {count} Eintrag | Morgen · {count} Einträge',
}
