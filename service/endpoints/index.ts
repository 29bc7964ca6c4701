import type { Endpoint } from '../endpoint'
import { accountProfile } from './accountProfile'
import { assistantPreferences } from './assistantPreferences'
import { companion } from './companion'
import { connections } from './connections'
import { deviceLoginExchange } from './deviceLoginExchange'
import { devices } from './devices'
import { deviceToken } from './deviceToken'
import { eventsTicket } from './eventsTicket'
import { externalAuth } from './externalAuth'
import { favorites } from './favorites'
import { goalStatus } from './goalStatus'
import { locale } from './locale'
import { measurementPreferences } from './measurementPreferences'
import { notificationPreferences } from './notificationPreferences'
import { notificationRead } from './notificationRead'
import { onboarding } from './onboarding'
import { planItemEvent } from './planItemEvent'
import { profileFacts } from './profileFacts'
import { programs } from './programs'
import { recordRemoval } from './recordRemoval'
import { routines } from './routines'
import { social } from './social'
import { socialPhoto } from './socialPhoto'
import { timeline } from './timeline'
import { tutorials } from './tutorials'
import { usageAnalytics } from './usageAnalytics'
import { website } from './website'
import { writeMarker } from './writeMarker'

export const endpoints: readonly Endpoint[] = [
  accountProfile,
  assistantPreferences,
  companion,
  connections,
  deviceLoginExchange,
  devices,
  deviceToken,
  eventsTicket,
  externalAuth,
  favorites,
  goalStatus,
  locale,
  measurementPreferences,
  notificationPreferences,
  notificationRead,
  onboarding,
  planItemEvent,
  profileFacts,
  programs,
  recordRemoval,
  routines,
  social,
  socialPhoto,
  timeline,
  tutorials,
  usageAnalytics,
  website,
  writeMarker,
]
