/*
 * Joins the endpoint lists of the service's areas into one flat list. Each area keeps its own
 * array in its folder, and this module only spreads them, without filtering, renaming or looking
 * for duplicates. A relative import that ends in "endpoints" finds this module before the folder
 * of the same name under the usual TypeScript resolution.
 */
import type { Endpoint } from './http/endpoint'
import { accountEndpoints } from './accounts/endpoints'
import { assistantEndpoints } from './assistant/endpoints'
import { catalogueEndpoints } from './catalogue/endpoints'
import { climbingEndpoints } from './climbing/endpoints'
import { connectionEndpoints } from './connections/endpoints'
import { cycleEndpoints } from './cycle/endpoints'
import { enduranceEndpoints } from './endurance/endpoints'
import { goalEndpoints } from './goals/endpoints'
import { healthEndpoints } from './health/endpoints'
import { movementEndpoints } from './movement/endpoints'
import { notificationEndpoints } from './notifications/endpoints'
import { nutritionEndpoints } from './nutrition/endpoints'
import { outsideEndpoints } from './outside/endpoints'
import { planEndpoints } from './plans/endpoints'
import { profileEndpoints } from './profile/endpoints'
import { programmeEndpoints } from './programmes/endpoints'
import { recordEndpoints } from './records/endpoints'
import { routineEndpoints } from './routines/endpoints'
import { snapshotEndpoints } from './snapshot/endpoints'
import { socialEndpoints } from './social/endpoints'
import { timelineEndpoints } from './timeline/endpoints'
import { workoutEndpoints } from './workouts/endpoints'

/**
 * A new area needs both its import and its spread here. The entries are copied once, when the
 * module loads, so an endpoint added to an area's array afterwards does not show up.
 */
export const endpoints: readonly Endpoint[] = [
  ...accountEndpoints,
  ...assistantEndpoints,
  ...catalogueEndpoints,
  ...climbingEndpoints,
  ...connectionEndpoints,
  ...enduranceEndpoints,
  ...goalEndpoints,
  ...healthEndpoints,
  ...cycleEndpoints,
  ...movementEndpoints,
  ...notificationEndpoints,
  ...nutritionEndpoints,
  ...outsideEndpoints,
  ...planEndpoints,
  ...profileEndpoints,
  ...programmeEndpoints,
  ...recordEndpoints,
  ...routineEndpoints,
  ...snapshotEndpoints,
  ...socialEndpoints,
  ...timelineEndpoints,
  ...workoutEndpoints,
]
