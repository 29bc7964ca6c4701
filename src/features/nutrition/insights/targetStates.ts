import { TargetAttainment, ThresholdOperator } from '@/contract/records/target'
import type { MessageKey } from '@/messages/messageKey'

export const isLimit = ({ operator }: { readonly operator?: ThresholdOperator | undefined }): boolean =>
  operator === ThresholdOperator.Maximum

export const stateColors: Readonly<Record<TargetAttainment, string>> = {
  [TargetAttainment.OnTarget]: 'var(--on-target)',
  [TargetAttainment.AroundTarget]: 'var(--around-target)',
  [TargetAttainment.OutsideTarget]: 'var(--outside-target)',
  [TargetAttainment.Missing]: 'var(--muted)',
}

export const statusKeys: Readonly<Record<ThresholdOperator, { met: MessageKey; missed: MessageKey }>> = {
  minimum: { met: 'nutrition.status.meetingTarget', missed: 'nutrition.status.belowTarget' },
  maximum: { met: 'nutrition.status.withinLimit', missed: 'nutrition.status.aboveLimit' },
  range: { met: 'nutrition.status.inTargetRange', missed: 'nutrition.status.outsideTarget' },
  exact: { met: 'nutrition.status.meetingTarget', missed: 'nutrition.status.outsideTarget' },
}
