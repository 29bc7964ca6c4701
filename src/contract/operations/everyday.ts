import { accountOperations } from './account'
import { climbingOperations } from './climbing'
import { enduranceOperations } from './endurance'
import { healthOperations } from './health'
import { nutritionOperations } from './nutrition'
import { planOperations } from './plans'
import { recordOperations } from './records'
import { trainingOperations } from './training'

/** All but what the client loads earlier or later than the rest. */
export const everydayOperations = {
  ...accountOperations,
  ...climbingOperations,
  ...enduranceOperations,
  ...healthOperations,
  ...nutritionOperations,
  ...planOperations,
  ...recordOperations,
  ...trainingOperations,
}
