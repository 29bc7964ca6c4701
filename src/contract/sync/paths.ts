import { ConnectedService } from '@/contract/records/vocabulary'

/**
 * The fixed addresses of the screens. Notifications and shared links carry them, so the server spells them alike.
 * A link that only features need is built in the `routes.ts` of the feature that it leads to.
 */
export const paths = {
  current: '/current',
  week: '/week',
  plans: '/plans',
  shopping: '/shopping',
  goals: '/goals',
  programs: '/programs',
  timeline: '/timeline',
  notifications: '/notifications',
  notificationSettings: '/notifications/settings',
  nutrition: '/nutrition',
  nutrients: '/nutrients',
  supplements: '/supplements',
  exercises: '/exercises',
  exerciseCategories: '/exercise-categories',
  routines: '/routines',
  trainingProgrammes: '/training-programmes',
  mindfulness: '/mindfulness',
  practices: '/mindfulness/practices',
  practiceCategories: '/mindfulness/categories',
  workout: '/workout',
  movement: '/movement',
  movementRecords: '/movement/records',
  health: '/health',
  labs: '/labs',
  sleep: '/sleep',
  recovery: '/recovery',
  cycle: '/cycle',
  sources: '/sources',
  social: '/social',
  more: '/more',
  profile: '/profile',
  settings: '/account',
  connect: '/connect',
  about: '/about',
  welcome: '/welcome',
  signIn: '/sign-in',
  explanations: '/explanations',
} as const

export const exercisePath = (code: string): string => `${paths.exercises}/${encodeURIComponent(code)}`

export const practicePath = (code: string): string => `${paths.practices}/${encodeURIComponent(code)}`

/** Where the person connects a service; null for one that cannot be connected. */
export const connectServiceLink = (service: string): string | null =>
  Object.values<string>(ConnectedService).includes(service)
    ? `${paths.connect}?service=${encodeURIComponent(service)}`
    : null

export const socialInvitationPath = (invitationRef: string): string =>
  `${paths.social}/invitation/${encodeURIComponent(invitationRef)}`
