import type { Endpoint } from '../endpoint'
import { accountProfile } from './accountProfile'
import { companion } from './companion'
import { deviceLoginExchange } from './deviceLoginExchange'
import { devices } from './devices'
import { deviceToken } from './deviceToken'
import { eventsTicket } from './eventsTicket'
import { externalAuth } from './externalAuth'
import { favorites } from './favorites'
import { locale } from './locale'
import { measurementPreferences } from './measurementPreferences'
import { notificationPreferences } from './notificationPreferences'
import { notificationRead } from './notificationRead'
import { onboarding } from './onboarding'
import { planItemEvent } from './planItemEvent'
import { profileFacts } from './profileFacts'
import { routines } from './routines'
import { social } from './social'
import { socialPhoto } from './socialPhoto'
import { tutorials } from './tutorials'
import { writeMarker } from './writeMarker'

export const endpoints: readonly Endpoint[] = [
  accountProfile,
  companion,
  deviceLoginExchange,
  devices,
  deviceToken,
  eventsTicket,
  externalAuth,
  favorites,
  locale,
  measurementPreferences,
  notificationPreferences,
  notificationRead,
  onboarding,
  planItemEvent,
  profileFacts,
  routines,
  social,
  socialPhoto,
  tutorials,
  writeMarker,
]
