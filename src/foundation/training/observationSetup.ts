/*
 * Describes the conditions of a set so that only like sets are compared. The kind chooses which
 * fields matter, each is looked up on the occurrence or on its entry, and the values are joined
 * into a key with the charted field left out. Whether the setup is complete is judged separately,
 * partly from values that don't go into the key.
 */
import type { ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { FieldScope } from '@/contract/exercises/exerciseFields'
import type { ExerciseOccurrence, OccurrenceValue } from '../history/exerciseHistory'

export type SetupKind = 'hangboard' | 'hold' | 'strength'

export interface SetupValue {
  readonly field: ExerciseField
  readonly fieldCode: string
  /**
   * When this and optionCode are both null, the exercise has the field but nothing was recorded
   * for it.
   */
  readonly value: number | null
  readonly optionCode: string | null
}

/** How a set was done. Progress only means something between sets with the same key. */
export interface ObservationSetup {
  /**
   * Contains the variant code but not its label, so renaming a variant doesn't split its history.
   */
  readonly key: string
  readonly variantCode: string | null
  readonly variantLabel: string | null
  /** Without the charted field. */
  readonly values: readonly SetupValue[]
  /** Recorded fully enough to compare. */
  readonly complete: boolean
}

/**
 * The order of the codes is also their order in the key, so reordering a list changes the keys.
 */
const setupFields: Record<SetupKind, readonly string[]> = {
  hangboard: [
    'grip_type',
    'arm_configuration',
    'edge_depth',
    'edge_depth_left',
    'edge_depth_right',
    'finger_count_left',
    'finger_count_right',
    'hangboard_model',
    'hangboard_hold_left',
    'hangboard_hold_right',
    'hang_duration',
    'resistance_mode',
    'assistance_load',
  ],
  hold: ['resistance_mode', 'assistance_load', 'set_role', 'duration'],
  strength: ['repetitions', 'resistance_mode', 'assistance_load', 'set_role'],
}

/**
 * Used for both the list of fields and the completeness check, so a repeater without its rest time
 * is never taken as complete.
 */
const repeaterFields = (schemaCode: string) =>
  schemaCode === 'hangboard_repeater_set' ? ['repetitions', 'rest_duration'] : []

export const setupFieldCodes = (kind: SetupKind, schemaCode: string): readonly string[] =>
  kind === 'hangboard' ? [...setupFields.hangboard, ...repeaterFields(schemaCode)] : setupFields[kind]

/**
 * Compares with null, so a recorded 0 counts.
 */
export const isRecorded = (setup: SetupValue | undefined): boolean =>
  setup !== undefined && (setup.value !== null || setup.optionCode !== null)

export function hangboardSetupComplete(values: readonly SetupValue[], schemaCode: string): boolean {
  const find = (code: string) => values.find(({ fieldCode }) => fieldCode === code)
  const isMeasured = (code: string) => typeof find(code)?.value === 'number'
  const arms = find('arm_configuration')?.optionCode
  const mode = find('resistance_mode')?.optionCode
  // Each hand needs its own edge depth, except the one that is not hanging: with one_arm_right the
  // left depth may be missing. A single common depth makes this check unnecessary.
  const knowsSides =
    (isMeasured('edge_depth_left') || arms === 'one_arm_right') &&
    (isMeasured('edge_depth_right') || arms === 'one_arm_left')
  return (
    ['grip_type', 'arm_configuration', 'hang_duration', ...repeaterFields(schemaCode)].every((code) =>
      isRecorded(find(code)),
    ) &&
    (isMeasured('edge_depth') || knowsSides) &&
    (isMeasured('assistance_load') || mode === 'bodyweight' || mode === 'added_load')
  )
}

export function observationSetup(
  kind: SetupKind,
  schemaCode: string,
  fields: readonly ExerciseField[],
  charted: Pick<ExerciseField, 'code'>,
  occurrence: Pick<ExerciseOccurrence, 'values' | 'variantCode' | 'variantLabel'>,
  entryValues: readonly OccurrenceValue[],
): ObservationSetup {
  // Undefined means that the exercise lacks the field, which is often acceptable; a result with
  // nulls means the value was not recorded, which can make the setup incomplete.
  function lookUp(fieldCode: string): SetupValue | undefined {
    const field = fields.find(({ code }) => code === fieldCode)
    if (!field) return undefined
    const recorded = (field.scope === FieldScope.Instance ? occurrence.values : entryValues).find(
      ({ code }) => code === fieldCode,
    )
    return { field, fieldCode, value: recorded?.value ?? null, optionCode: recorded?.option ?? null }
  }

  const resistance = lookUp('resistance_mode')
  const mode = resistance?.optionCode
  // Weight wins wherever the exercise has that field, even if this set left it empty.
  const load = lookUp('weight') ?? lookUp('added_load')
  // A charted load must stay out of the setup, and with bodyweight or assistance there is no load
  // to know.
  const needsLoad = charted.code !== load?.fieldCode && mode !== 'bodyweight' && mode !== 'assisted'
  const chartsHoldTime = kind === 'hold' && charted.code.startsWith('duration')

  // The assistance is dropped only when the mode is known to be another one; with an unknown mode
  // it stays as a clue.
  const all = setupFieldCodes(kind, schemaCode)
    .filter(
      (code) =>
        !(code === 'duration' && chartsHoldTime) && !(code === 'assistance_load' && mode && mode !== 'assisted'),
    )
    .map(lookUp)
    .concat(needsLoad ? load : undefined)
    .filter((value) => value !== undefined)

  // An exercise without a resistance mode passes. Where the field exists, an empty mode or one
  // without its load doesn't.
  const knowsResistance =
    !resistance ||
    mode === 'bodyweight' ||
    (mode === 'added_load' && isRecorded(lookUp('added_load'))) ||
    (mode === 'assisted' && isRecorded(lookUp('assistance_load')))
  const knowsEffort =
    kind === 'hangboard'
      ? hangboardSetupComplete(all, schemaCode)
      : chartsHoldTime || isRecorded(lookUp(kind === 'hold' ? 'duration' : 'repetitions'))
  // A hold may have no load field at all; a strength set without one is incomplete unless its mode
  // is bodyweight or assisted.
  const knowsLoad = !needsLoad || isRecorded(load) || (kind === 'hold' && !load)

  // Removed only after the checks, as a hangboard setup needs its hang duration even when that is
  // charted. Left in, it would give every result a key of its own. With only weight and
  // repetitions as fields and weight charted, 80 × 5 and 85 × 5 share the key
  // [null,[["repetitions",5,null]]], while 80 × 6 gets another.
  const values = all.filter(({ fieldCode }) => fieldCode !== charted.code)
  const variantCode = occurrence.variantCode ?? null
  return {
    key: JSON.stringify([
      variantCode,
      values.map(({ fieldCode, value, optionCode }) => [fieldCode, value, optionCode]),
    ]),
    variantCode,
    variantLabel: occurrence.variantLabel ?? null,
    values,
    complete: knowsResistance && knowsEffort && knowsLoad,
  }
}
