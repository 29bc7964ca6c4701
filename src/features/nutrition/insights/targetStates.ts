/*
 * Sorts targets into limits and others, and gives the colour and the message key for how a target
 * is doing. The lookups are keyed by the contract's own enums, so a new state or operator fails
 * the type check until it has an entry here.
 */
import { TargetAttainment, ThresholdOperator } from '@/contract/records/target'
import type { MessageKey } from '@/messages/messageKey'

/**
 * An object without an operator is no limit, which lets a caller pass {} for a code that it cannot
 * find.
 */
export const isLimit = ({ operator }: { readonly operator?: ThresholdOperator | undefined }): boolean =>
  operator === ThresholdOperator.Maximum

/**
 * The muted colour of Missing also serves targets with a caution, through targetColor.
 */
export const stateColors: Readonly<Record<TargetAttainment, string>> = {
  [TargetAttainment.OnTarget]: 'var(--on-target)',
  [TargetAttainment.AroundTarget]: 'var(--around-target)',
  [TargetAttainment.OutsideTarget]: 'var(--outside-target)',
  [TargetAttainment.Missing]: 'var(--muted)',
}

/** A target that itself needs a caution praises nobody for meeting it. */
export const targetColor = (state: TargetAttainment, { caution }: { readonly caution?: string | undefined }): string =>
  stateColors[caution && state !== TargetAttainment.OutsideTarget ? TargetAttainment.Missing : state]

/** What too much of something is called, of which the target asks for enough. */
export const tooMuchKey: MessageKey = 'nutrition.status.aboveLimit'

export const statusKeys: Readonly<Record<ThresholdOperator, { met: MessageKey; missed: MessageKey }>> = {
  minimum: { met: 'nutrition.status.meetingTarget', missed: 'nutrition.status.belowTarget' },
  maximum: { met: 'nutrition.status.withinLimit', missed: 'nutrition.status.aboveLimit' },
  range: { met: 'nutrition.status.inTargetRange', missed: 'nutrition.status.outsideTarget' },
  exact: { met: 'nutrition.status.meetingTarget', missed: 'nutrition.status.outsideTarget' },
}
