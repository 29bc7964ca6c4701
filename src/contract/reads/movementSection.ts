/**
 * Lists the section strings once, so that the type follows the object's values.
 */
export const MovementSection = {
  Overview: 'overview',
  Sessions: 'sessions',
  Projects: 'projects',
  Plans: 'plans',
  Records: 'records',
  History: 'history',
  Routines: 'routines',
} as const
export type MovementSection = (typeof MovementSection)[keyof typeof MovementSection]
