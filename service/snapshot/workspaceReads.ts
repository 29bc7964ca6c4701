import type { z } from 'zod'
import { EnergyEstimateAvailability } from '@/contract/records/nutrients'
import type { WorkspaceSchema } from '@/contract/sync/workspace'
import { goalsInSnapshot } from '../goals/goalsInSnapshot'
import type { PlansInView } from '../plans/planSnapshot'
import { workspaceProfile } from '../profile/profileFacts'
import { programInSnapshot } from '../programs/programs'
import { timelineInSnapshot } from '../timeline/timelinePage'
import { weekReview } from '../week/weekReview'
import type { Workspace } from '../workspace'

/** What the views read beside the plans. */
export function workspaceReads(workspace: Workspace, plans: PlansInView): z.input<typeof WorkspaceSchema> {
  const goals = goalsInSnapshot(workspace)
  return {
    hasPlanHistory: plans.plans.length > 0,
    hasGoalHistory: goals.length > 0,
    weekReview: weekReview(workspace),
    program: programInSnapshot(workspace),
    goals,
    nutrition: {
      generalReferenceStatus: EnergyEstimateAvailability.NeedsProfile,
      markers: [],
      meals: [],
      days: [],
    },
    movement: {
      summary: { sessions30d: 0, activeMinutes30d: 0, averageEffort: null },
      days: [],
      sessions: [],
      exerciseSummaries: [],
    },
    timeline: timelineInSnapshot(workspace),
    profile: workspaceProfile(workspace),
    observations: [],
    sources: [],
  }
}
