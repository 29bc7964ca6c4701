/*
 * Supplies English labels for kinds of entry and headings for today, tomorrow and recent updates.
 */
import type { MessageTree } from '../messageTree'

/**
 * The bar in tomorrowCount parts singular from plural: 1 gives “Tomorrow · 1 entry”, 3 gives
 * “Tomorrow · 3 entries”.
 */
export const current = {
  kindMeal: 'Meal',
  kindTraining: 'Training',
  kindPreparation: 'Preparation',
  kindShopping: 'Shopping',
  kindRecovery: 'Recovery',
  kindCare: 'Care',
  kindPlan: 'Plan',
  kindPractice: 'Practice',
  todayTomorrow: 'Today and tomorrow',
  recentLoad: 'Recent stress',
  careSchedule: 'Upcoming appointments',
  latestUpdates: 'Latest updates',
  tomorrowCount: 'Tomorrow · {count} entry | Tomorrow · {count} entries',
} satisfies MessageTree
