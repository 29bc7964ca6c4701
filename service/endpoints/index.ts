import type { Endpoint } from '../endpoint'
import { accountProfile } from './accountProfile'
import { companion } from './companion'
import { deviceLoginExchange } from './deviceLoginExchange'
import { devices } from './devices'
import { deviceToken } from './deviceToken'
import { eventsTicket } from './eventsTicket'
import { externalAuth } from './externalAuth'
import { onboarding } from './onboarding'
import { planItemEvent } from './planItemEvent'
import { profileFacts } from './profileFacts'
import { social } from './social'
import { socialPhoto } from './socialPhoto'
import { writeMarker } from './writeMarker'

export const endpoints: readonly Endpoint[] = [
  accountProfile,
  companion,
  deviceLoginExchange,
  devices,
  deviceToken,
  eventsTicket,
  externalAuth,
  onboarding,
  planItemEvent,
  profileFacts,
  social,
  socialPhoto,
  writeMarker,
]
