/*
 * Defines what a prescription may contain and derives values from it. Parsing with the schemas
 * gives the `Prescription` and `PrescriptionEntry` types that both functions accept.
 * `entryPlannedValues` turns the ranges of one entry into single numbers, and
 * `migratePrescription` rewrites older field codes, leaving the grip to `migrateGrip`. Both return
 * new objects and leave their argument unchanged, which callers and tests can rely on.
 */
import { z } from 'zod'
import { trimmed } from '@/contract/records/textFormats'
import { EndurancePrescriptionSchema } from '@/contract/endurance/endurancePrescription'
import { HangboardRoutineSchema } from '@/contract/hangboard/routine'
import type { FieldValue } from './exerciseFields'
import { FieldValueSchema } from './fieldValueSchema'

export const ClimbingOrder = { ByClimb: 'by_climb', Rounds: 'rounds' } as const
export type ClimbingOrder = (typeof ClimbingOrder)[keyof typeof ClimbingOrder]

const restSeconds = z.int().min(0).max(86_400)
/**
 * Used for the prescription itself and for each entry, so the limit of 40 counts per list and not
 * in total.
 */
const plannedValues = z.array(FieldValueSchema).max(40)

export const PrescriptionEntrySchema = z.object({
  values: plannedValues,
  label: trimmed(1, 160).optional(),
  ranges: z
    .array(z.object({ fieldCode: trimmed(1, 80), lower: z.number(), upper: z.number() }))
    .max(40)
    .optional(),
})
export type PrescriptionEntry = z.infer<typeof PrescriptionEntrySchema>

/**
 * Every part is optional, so `{}` is valid. `entries` must hold at least one entry when present; a
 * prescription without entries leaves the key out.
 */
export const PrescriptionSchema = z.object({
  climbing: z.object({ attemptRestSeconds: restSeconds, order: z.enum(ClimbingOrder).optional() }).optional(),
  endurance: EndurancePrescriptionSchema.optional(),
  hangboarding: HangboardRoutineSchema.optional(),
  restSeconds: restSeconds.optional(),
  supersetGroup: trimmed(1, 80).optional(),
  values: plannedValues.optional(),
  entries: z.array(PrescriptionEntrySchema).min(1).max(100).optional(),
})
export type Prescription = z.infer<typeof PrescriptionSchema>

export function entryPlannedValues(entry: PrescriptionEntry): FieldValue[] {
  // Copies each value, so that neither the pushes below nor later edits by the caller reach the
  // entry.
  const values = entry.values.map((value) => ({ ...value }))
  for (const { fieldCode, lower, upper } of entry.ranges ?? []) {
    // A value that is already there wins over its range. Because the check reads the growing list,
    // a second range with the same code is skipped as well.
    if (!fieldCode.startsWith('repetitions') || values.some((value) => value.fieldCode === fieldCode)) continue
    // Halves round up for these counts: 8 to 11 gives 9.5 and so 10.
    values.push({ fieldCode, value: Math.round((lower + upper) / 2) })
  }
  return values
}

/**
 * Needs only a field code, so it filters values and ranges alike.
 */
const isCurrent = (field: { fieldCode: string }) => field.fieldCode !== 'machine_reading'

/** Brings a prescription recorded with an earlier set of fields up to the current one. */
export function migratePrescription(prescription: Prescription): Prescription {
  // Absent lists stay absent, because spreading `undefined` adds no key. Top-level values are
  // copied before `migrateGrip`, which writes to them; entry values are only filtered, so their
  // objects are shared with the input.
  const { values, entries } = prescription
  return {
    ...prescription,
    ...(values && { values: migrateGrip(values.filter(isCurrent).map((value) => ({ ...value }))) }),
    ...(entries && {
      entries: entries.map((entry) => ({
        ...entry,
        values: entry.values.filter(isCurrent),
        ...(entry.ranges && { ranges: entry.ranges.filter(isCurrent) }),
      })),
    }),
  }
}

/** The three-finger drag used to be a grip of its own; now it is an open hand with three fingers. */
function migrateGrip(values: FieldValue[]): FieldValue[] {
  const grip = values.find((value) => value.fieldCode === 'grip_type' && value.value === 'three_finger_drag')
  if (!grip) return values
  // Changes the found object and, further down, the list itself, so the caller must pass copies.
  grip.value = 'open_hand'
  const arms = values.find((value) => value.fieldCode === 'arm_configuration')?.value
  const sides = [
    { fieldCode: 'finger_count_left', unusedWith: 'one_arm_right' },
    { fieldCode: 'finger_count_right', unusedWith: 'one_arm_left' },
  ]
  // A side is skipped when the arms rule it out or a count for it exists. With `one_arm_left` only
  // the left count is added; with two arms or none stated, both are.
  for (const { fieldCode, unusedWith } of sides) {
    if (arms === unusedWith || values.some((value) => value.fieldCode === fieldCode)) continue
    values.push({ fieldCode, value: 3 })
  }
  return values
}
