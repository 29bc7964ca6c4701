import { SplitRole } from './activityDetail'
import { EnduranceStepKind } from './endurancePrescription'

/** The field value under which a recorded or planned entry keeps the kind of its step. */
export const segmentRoles = {
  [EnduranceStepKind.WarmUp]: SplitRole.Warmup,
  [EnduranceStepKind.Work]: SplitRole.Work,
  [EnduranceStepKind.Recovery]: SplitRole.Recovery,
  [EnduranceStepKind.CoolDown]: SplitRole.Cooldown,
} as const satisfies Record<EnduranceStepKind, SplitRole>
