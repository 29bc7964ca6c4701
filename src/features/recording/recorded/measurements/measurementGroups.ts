/*
 * Decides which measurements of an exercise come first and which need not be shown at all.
 * `measurementGroups` drops the redundant ones, then sorts the rest by the emphasis for that
 * exercise; `inOrderOfEmphasis` joins its groups into one list. `sharedSetup` works apart from
 * them and compares entries with each other.
 */
import { hasRepetitionField } from '@/features/recording/fields/entryRules'
import type { ExerciseIdentity } from '@/foundation/training/exerciseProgressProfile'
import { fieldEmphasis } from '@/foundation/training/fieldEmphasis'
import type { RecordedMeasurementEntry, ShownMeasurement } from './displayFieldValues'

export type MeasuredExercise = ExerciseIdentity & { readonly primaryFieldCode?: string | null }

/** Orders the measurements of an exercise by how much they say about one of its kind. */
export function measurementGroups<Measurement extends Pick<ShownMeasurement, 'code' | 'value' | 'unit'>>(
  identity: MeasuredExercise,
  measurements: readonly Measurement[],
): Record<'primary' | 'supporting' | 'details', Measurement[]> {
  const duration = measurements.find(({ code }) => code === 'duration')
  const hasRoles = hasRepetitionField(measurements.map(({ code }) => code))
  // A set role is kept only beside a repetition field. Moving time is dropped when it repeats the
  // duration: 1800 s next to 1800 s goes, 1750 s stays. The checks for a number and a unit keep
  // two missing values from counting as equal.
  const shown = measurements.filter(({ code, value, unit }) => {
    if (code === 'set_role') return hasRoles
    if (code !== 'moving_duration') return code !== 'total_energy'
    return !(Number.isFinite(value) && unit && value === duration?.value && unit === duration?.unit)
  })
  const withCodes = (codes: readonly string[]) => codes.flatMap((wanted) => shown.filter(({ code }) => code === wanted))

  const emphasis = fieldEmphasis(identity)
  // Without a list of primary codes everything leads. If a list matches nothing, the first two
  // measurements lead, so the primary group is empty only when nothing is shown.
  const leading = emphasis.primary ? withCodes(emphasis.primary) : shown
  const primary = leading.length > 0 ? leading : shown.slice(0, 2)
  const supporting = withCodes(emphasis.supporting).filter((measurement) => !primary.includes(measurement))
  const details = shown.filter((measurement) => !primary.includes(measurement) && !supporting.includes(measurement))
  return { primary, supporting, details }
}

export function inOrderOfEmphasis(
  identity: MeasuredExercise,
  measurements: readonly ShownMeasurement[],
): ShownMeasurement[] {
  const { primary, supporting, details } = measurementGroups(identity, measurements)
  return [...primary, ...supporting, ...details]
}

/**
 * Matches the start of a code, so `edge_depth_left` counts too.
 */
const hangSetupCode = /^(resistance_mode|edge_depth)/

/** What all hangs of an exercise were set up with. Said once, it leaves their table room for what differs. */
export function sharedSetup(entries: readonly RecordedMeasurementEntry[]): ShownMeasurement[] {
  // One entry alone shares nothing. Texts are compared, not numbers, and an entry that lacks the
  // code keeps it from being shared.
  const [first, ...others] = entries
  if (!first || others.length === 0) return []
  return first.values.filter(
    ({ code, text }) =>
      hangSetupCode.test(code) &&
      others.every(({ values }) => values.some((value) => value.code === code && value.text === text)),
  )
}
