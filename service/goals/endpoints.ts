import { z } from 'zod'
import { GoalAction } from '@/contract/records/goal'
import { type Endpoint, write } from '../http/endpoint'
import { changeGoalStatus } from './goals'

const goalStatus: Endpoint = {
  file: 'goal_status.php',
  post: write({
    request: z.object({ goalId: z.int().positive(), action: z.enum(GoalAction) }),
    answer: z.null(),
    // The movement read lists the races that are still being worked towards.
    domains: ['movement'],
    run: (workspace, command) => changeGoalStatus(workspace, command),
  }),
}

export const goalEndpoints: readonly Endpoint[] = [goalStatus]
