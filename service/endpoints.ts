import type { Endpoint } from './http/endpoint'
import { accountEndpoints } from './accounts/endpoints'
import { catalogueEndpoints } from './catalogue/endpoints'
import { connectionEndpoints } from './connections/endpoints'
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

export const endpoints: readonly Endpoint[] = [
  ...accountEndpoints,
  ...catalogueEndpoints,
  ...connectionEndpoints,
  ...enduranceEndpoints,
  ...goalEndpoints,
  ...healthEndpoints,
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
]
