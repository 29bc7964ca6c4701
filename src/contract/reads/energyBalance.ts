/*
 * Defines the energy balance of a moment and of single past days, along with the amounts, targets
 * and explanations that go with them. Both balances spread the same set of fields, and the current
 * one can carry a history of the daily ones. The objects are strict, so an unknown key is an error
 * and a new field must be added here before it is sent.
 */
import { z } from 'zod'
import { ThresholdOperator } from '@/contract/records/target'
import { dayKey, instantWithOffset } from '@/contract/records/textFormats'

export const RestingEnergyMethod = {
  RecordedRate: 'recorded_resting_rate',
  MifflinStJeor: 'mifflin_st_jeor_1990',
} as const
export type RestingEnergyMethod = (typeof RestingEnergyMethod)[keyof typeof RestingEnergyMethod]

export const ActiveEnergyExplanation = {
  ProfileEstimate: 'profile_estimate',
  RecordedRestingRate: 'recorded_resting_rate',
  MissingProfile: 'missing_profile',
  UnsupportedProfile: 'unsupported_profile',
  InconsistentEnergy: 'inconsistent_energy',
} as const
export type ActiveEnergyExplanation = (typeof ActiveEnergyExplanation)[keyof typeof ActiveEnergyExplanation]

/**
 * Used for the value and for both bounds, so none of them may be negative. The refinement below
 * compares inclusively and skips null bounds: 500 with bounds 500 and 500 passes, while a lower
 * bound of 520 fails because 520 <= 500 is false.
 */
const energy = z.number().min(0)

/** Kilocalories; `partial` says that some contributions are missing. */
export const EnergyAmountSchema = z
  .strictObject({
    value: energy,
    estimated: z.boolean().optional(),
    partial: z.literal(true).optional(),
    lower: energy.nullable(),
    upper: energy.nullable(),
  })
  .refine(({ value, lower, upper }) => (lower === null || lower <= value) && (upper === null || upper >= value), {
    message: 'Energy bounds must contain the estimate.',
  })
export type EnergyAmount = z.infer<typeof EnergyAmountSchema>

export const UnestimatedSessionSchema = z.strictObject({
  recordId: z.int().positive(),
  title: z.string(),
  occurredAt: instantWithOffset,
})
export type UnestimatedSession = z.infer<typeof UnestimatedSessionSchema>

export const EnergyTargetSchema = z.strictObject({
  operator: z.enum(ThresholdOperator),
  value: z.number().nullable(),
  lowerValue: z.number().nullable(),
  upperValue: z.number().nullable(),
})
export type EnergyTarget = z.infer<typeof EnergyTargetSchema>

/**
 * Plain fields rather than a schema, so that each strict object below can spread them among its
 * own. An amount that is unknown is null and can't be left out.
 */
const balanceFields = {
  consumed: EnergyAmountSchema.nullable(),
  baseline: EnergyAmountSchema.nullable(),
  restingMethod: z.enum(RestingEnergyMethod).optional(),
  active: EnergyAmountSchema.nullable(),
  unestimatedSessions: z.array(UnestimatedSessionSchema).optional(),
  foodComplete: z.boolean(),
}

export const EnergyBalanceDaySchema = z.strictObject({ date: dayKey, ...balanceFields, complete: z.boolean() })
export type EnergyBalanceDay = z.infer<typeof EnergyBalanceDaySchema>

/**
 * `history` is absent or has exactly seven days. `activeTarget` may be absent or null, but
 * `foodTarget` must be given, with null for no target.
 */
export const EnergyBalanceSchema = z.strictObject({
  ...balanceFields,
  asOf: instantWithOffset,
  history: z.array(EnergyBalanceDaySchema).length(7).optional(),
  activeTarget: EnergyTargetSchema.nullable().optional(),
  foodTarget: EnergyTargetSchema.nullable(),
})
export type EnergyBalance = z.infer<typeof EnergyBalanceSchema>
