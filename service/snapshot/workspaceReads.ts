import type { z } from 'zod'
import { EnergyEstimateAvailability } from '@/contract/records/nutrients'
import type { WorkspaceSchema } from '@/contract/sync/workspace'
import type { PlansInView } from '../plans/planSnapshot'
import { workspaceProfile } from '../profile/profileFacts'
import type { Workspace } from '../workspace'

/** What the views read beside the plans. */
export function workspaceReads(workspace: Workspace, plans: PlansInView): z.input<typeof WorkspaceSchema> {
  return {
    hasPlanHistory: plans.plans.length > 0,
    hasGoalHistory: false,
    program: null,
    goals: [],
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
    timeline: [],
    profile: workspaceProfile(workspace),
    observations: [],
    sources: [],
  }
}
