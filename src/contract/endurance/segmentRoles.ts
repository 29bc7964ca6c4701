import { EnduranceStepKind } from './endurancePrescription'

/** The field value under which a recorded or planned entry keeps the kind of its step. */
export const segmentRoles = {
  [EnduranceStepKind.WarmUp]: 'warmup',
  [EnduranceStepKind.Work]: 'work',
  [EnduranceStepKind.Recovery]: 'recovery',
  [EnduranceStepKind.CoolDown]: 'cooldown',
} as const
