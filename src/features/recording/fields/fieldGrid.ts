import type { ScaleFamily } from '@/contract/exercises/exerciseDefinition'
import { EntryKind, FieldValueKind } from '@/contract/exercises/exerciseFields'
import { isGradeFamily } from '@/contract/exercises/measurementPreferences'
import { HangResistance } from '@/contract/records/vocabulary'
import { dotted } from '@/foundation/formatting/dotted'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { MeasurementDisplay } from '@/foundation/units/measurementDisplay'
import { durationInputUnit, recordingFieldHelp, recordingFieldLabel } from './entryRules'
import {
  type FormTexts,
  type FormValues,
  isRecordingComplete,
  type RecordingField,
  requireWeightWithRepetitions,
  sidedFieldCodes,
  sidesOf,
} from './recordingForm'
import { setRoleField } from './setRole'
import { measureOf } from './typedMeasure'

export interface GridField extends RecordingField {
  readonly heading: string
  readonly help: string
  /** How much room its control needs. */
  readonly width: 'narrow' | 'stepper' | 'wide'
  /** The unit that it is typed in, where the person has chosen one. */
  readonly measure?: MeasurementDisplay
}

export interface GridSetup {
  readonly fields: readonly RecordingField[]
  readonly entryKind: EntryKind
  readonly exerciseCode?: string
  readonly scales?: readonly ScaleFamily[]
  readonly compact?: boolean
  readonly prominentFieldCodes?: readonly string[]
  /** Shown beside the others, since nobody should save a value unseen. */
  readonly filledFieldCodes?: readonly string[]
  readonly headingNotes?: Readonly<Record<string, string | undefined>>
  readonly text: TextFunction
}

const durationCodes = new Set(['duration', 'duration_right', 'duration_left', 'moving_duration', 'practice_duration'])
const loadCodes = new Set(['weight', 'added_load', 'assistance_load'])
const resistanceField = 'resistance_mode'
const resistanceOfLoad: Readonly<Record<string, HangResistance>> = {
  added_load: HangResistance.Added,
  assistance_load: HangResistance.Assisted,
}

const isCount = (code: string) => code.startsWith('repetitions') || ['sets', 'attempts', 'intervals'].includes(code)

export const isChoiceField = (field: RecordingField): boolean =>
  field.valueKind === FieldValueKind.Categorical || Boolean(field.scaleFamilyCode)

/** The unit of a field that is typed as a duration. */
export function durationUnitOf({ fieldCode, unitCode, unitSymbol }: RecordingField): 's' | 'min' | undefined {
  const unit = unitCode ?? unitSymbol
  return durationCodes.has(fieldCode) && (unit === 's' || unit === 'min') ? unit : undefined
}

export function numberSettings(code: string) {
  if (code === 'board_angle') return { min: -90, max: 90 }
  if (code === 'attempts') return { min: 1, clearBelowMin: true, stepper: true }
  if (code.startsWith('repetitions')) return { stepper: true, semantic: 'count' as const }
  return loadCodes.has(code) ? { semantic: 'load' as const } : { stepper: isCount(code) }
}

export const sidedCodesOf = (fields: readonly RecordingField[]): string[] =>
  sidedFieldCodes.filter((code) =>
    [code, ...sidesOf(code)].every((wanted) => fields.some(({ fieldCode }) => fieldCode === wanted)),
  )

function gridField(field: RecordingField, setup: GridSetup): GridField {
  const { entryKind, exerciseCode, headingNotes, text } = setup
  const { fieldCode } = field
  const measure = measureOf(field, entryKind, exerciseCode)
  const unitSymbol = measure?.unit ?? field.unitSymbol
  const label = recordingFieldLabel(fieldCode, field.label, text)
  const largest = durationUnitOf(field) && durationInputUnit(entryKind, field)
  const isBare = largest || field.scaleFamilyCode || isCount(fieldCode) || fieldCode === 'perceived_exertion'
  const unit = largest === 's' ? 's' : !isBare && unitSymbol
  const isWide = isChoiceField(field) || (largest && largest !== 's')
  return {
    ...field,
    label,
    measure,
    unitSymbol,
    heading: dotted(unit ? `${label} (${unit})` : label, headingNotes?.[fieldCode]),
    help: recordingFieldHelp(fieldCode, field.description, text),
    width: isWide ? 'wide' : isCount(fieldCode) ? 'stepper' : 'narrow',
  }
}

/** A set row shows its first grade as a menu in front of the fields. */
function gradeMenuOf({ fields, scales, compact }: GridSetup) {
  const field = compact ? fields.find(({ scaleFamilyCode }) => isGradeFamily(scaleFamilyCode)) : undefined
  const family = scales?.find(({ familyCode }) => familyCode === field?.scaleFamilyCode)
  return field && family && { field, family }
}

/** Which fields are always shown, and which wait behind the details. */
export function arrangeFields(setup: GridSetup, separateSides: boolean) {
  const fields = requireWeightWithRepetitions(setup.fields)
  const grade = gradeMenuOf(setup)
  const role = fields.find(({ fieldCode }) => fieldCode === setRoleField)
  const sided = sidedCodesOf(fields)
  const sides = sided.flatMap(sidesOf)
  const unlisted = [...sides, grade?.field.fieldCode, setup.compact && setRoleField]

  const listed = fields
    .filter(({ fieldCode }) => !unlisted.includes(fieldCode))
    .flatMap((field) =>
      separateSides && sided.includes(field.fieldCode)
        ? sidesOf(field.fieldCode)
            .flatMap((side) => fields.filter(({ fieldCode }) => fieldCode === side))
            .map((side) => ({ ...side, required: false }))
        : [field],
    )
    .map((field) => gridField(field, setup))
  const wanted = listed.filter(
    ({ fieldCode, required }) =>
      required || sides.includes(fieldCode) || setup.prominentFieldCodes?.includes(fieldCode),
  )
  const leading = wanted.length > 0 ? wanted : listed.filter(({ fieldCode }) => fieldCode !== setRoleField).slice(0, 3)
  const prominent = listed.filter(
    (field) => leading.includes(field) || setup.filledFieldCodes?.includes(field.fieldCode),
  )
  // In a set row the load comes first, and the count stands beside the tick.
  if (setup.compact) prominent.sort((a, b) => Number(loadCodes.has(b.fieldCode)) - Number(loadCodes.has(a.fieldCode)))
  return { prominent, optional: listed.filter((field) => !prominent.includes(field)), grade, role, sided }
}

/** The fields of a set that last time's set or the one before it may have filled in. */
export const filledFieldCodes = (entryKind: EntryKind, values: FormTexts): string[] =>
  entryKind === EntryKind.Set
    ? Object.keys(values).filter((code) => values[code]?.trim() && code !== setRoleField && code !== resistanceField)
    : []

/** A resistance that is told follows the load that is typed. */
export function withFieldValue(values: Readonly<FormValues>, fieldCode: string, value: string): FormValues {
  const changed = { ...values, [fieldCode]: value }
  const resistance = resistanceOfLoad[fieldCode]
  if (resistance && values[resistanceField]) changed[resistanceField] = Number(value) > 0 ? resistance : ''
  return changed
}

/** The next of the displayed fields that still needs a value, from the one after `position` round to itself. */
export function nextIncompleteField(
  fields: readonly RecordingField[],
  displayed: readonly string[],
  position: number,
  values: FormTexts,
): string | undefined {
  const incomplete = requireWeightWithRepetitions(fields)
    .filter((field) => !isRecordingComplete([field], values))
    .flatMap(({ fieldCode }) => [fieldCode, ...sidesOf(fieldCode)])
  return [...displayed.slice(position + 1), ...displayed.slice(0, position + 1)].find((code) =>
    incomplete.includes(code),
  )
}

/** Takes the leaving fields out of the form into the stash, and brings the coming ones back from it. */
export function swapThroughStash(
  values: Readonly<FormValues>,
  stash: Map<string, string | undefined>,
  leaving: readonly string[],
  coming: readonly string[],
): FormValues {
  const swapped = { ...values }
  for (const code of leaving) {
    stash.set(code, swapped[code])
    delete swapped[code]
  }
  for (const code of coming) {
    const stashed = stash.get(code)
    if (stashed !== undefined) swapped[code] = stashed
  }
  return swapped
}
