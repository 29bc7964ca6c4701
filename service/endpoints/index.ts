import type { Endpoint } from '../endpoint'
import { companion } from './companion'
import { deviceLoginExchange } from './deviceLoginExchange'
import { devices } from './devices'
import { deviceToken } from './deviceToken'
import { eventsTicket } from './eventsTicket'
import { planItemEvent } from './planItemEvent'
import { writeMarker } from './writeMarker'

export const endpoints: readonly Endpoint[] = [
  companion,
  deviceLoginExchange,
  devices,
  deviceToken,
  eventsTicket,
  planItemEvent,
  writeMarker,
]
