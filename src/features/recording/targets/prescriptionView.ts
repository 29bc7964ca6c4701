/*
 * Turns a prescription into what a screen shows: captions, cell texts, the fields on offer and a
 * table of targets. `targetTable` decides on columns and rows but leaves the wording of a cell to
 * its caller, who can pass `prescribedTargetText`. Whether a field is planned is judged from the
 * entries alone, by a value or a range, and both the editor's fields and the table's columns rest
 * on that.
 */
import { contentLanguageOf } from '@/contract/exercises/contentLanguage'
import type { ScaleFamily } from '@/contract/exercises/exerciseDefinition'
import {
  type EntryKind,
  fieldAppliesToEntryKind,
  FieldScope,
  FieldValueKind,
} from '@/contract/exercises/exerciseFields'
import { isGradeFamily, type MeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import type { Prescription, PrescriptionEntry } from '@/contract/exercises/prescription'
import type { FieldDefinition } from '@/contract/workouts/routine'
import { FieldDisplay, fieldDisplayStyle } from '@/foundation/formatting/fieldDisplay'
import { nearestScaleLabel, parseScaleValue } from '@/foundation/formatting/orderedScale'
import { textForCode, type TextFunction } from '@/foundation/formatting/textFunction'
import type { ExerciseIdentity } from '@/foundation/training/exerciseProgressProfile'
import type { MessageKey } from '@/messages/messageKey'
import { hasRepetitionField, isClimbingKind } from '../fields/entryRules'
import { shownScale } from '../fields/grades'
import { isKnownSetRole, setRoleLabelKeys } from '../fields/setRoleLabels'
import { plannedRange, plannedValue } from './prescriptionEdits'

/** How the fields of one exercise are worded. */
export interface TargetWording {
  text: TextFunction
  fieldLabel?: (fieldCode: string, label: string) => string
  locale?: string
  /**
   * Without these, a grade is worded like any other value.
   */
  scales?: readonly ScaleFamily[]
  /** The exercise whose habits decide the units. */
  identity?: ExerciseIdentity
}

/**
 * Field codes with a caption of their own here; others use `fieldLabel` when it is given, or else
 * the field's label.
 */
const captions: Readonly<Record<string, MessageKey>> = {
  repetitions: 'planSession.reps',
  weight: 'planSession.load',
  resistance_mode: 'planSession.resistance',
  added_load: 'planSession.added',
  assistance_load: 'planSession.assisted',
}
const resistances = new Map<string, MessageKey>([
  ['bodyweight', 'planSession.bodyweight'],
  ['added_load', 'planSession.added'],
  ['assisted', 'planSession.assisted'],
])
/**
 * Shown at first for any kind of entry, provided the exercise has the field.
 */
const usualCodes = ['repetitions', 'weight', 'added_load', 'assistance_load', 'distance']

export function targetCaption({ fieldCode, label }: FieldDefinition, { text, fieldLabel }: TargetWording): string {
  const key = captions[fieldCode]
  return key ? text(key) : (fieldLabel?.(fieldCode, label) ?? label)
}

export function targetOptionLabel({ fieldCode, options }: FieldDefinition, code: string, text: TextFunction): string {
  // An option that the field does not list falls back to its bare code.
  const own = options.find((option) => option.code === code)?.label ?? code
  if (fieldCode === 'grip_type' || fieldCode === 'arm_configuration') {
    return textForCode(text, `movement.insights.option.${code}`) ?? own
  }
  if (fieldCode === 'set_role' && isKnownSetRole(code)) return text(setRoleLabelKeys[code])
  // False for other fields and undefined for an unknown mode, so both end at the option's own
  // label.
  const resistance = fieldCode === 'resistance_mode' && resistances.get(code)
  return resistance ? text(resistance) : own
}

export function prescribedTargetText(
  field: FieldDefinition,
  entry: Partial<PrescriptionEntry>,
  { text, locale = 'en', scales, identity }: TargetWording,
  preferences: Readonly<MeasurementPreferences>,
): string {
  const { fieldCode, unitSymbol, scaleFamilyCode } = field
  const value = plannedValue(entry, fieldCode)
  // Grades are stored as scale values, so they are placed on the scale that the preferences select
  // and named by the nearest label. A dash stands for a family that is not in `scales` or a value
  // with no label.
  if (scales && isGradeFamily(scaleFamilyCode)) {
    const family = scales.find(({ familyCode }) => familyCode === scaleFamilyCode)
    return (family && nearestScaleLabel(shownScale(family, preferences), parseScaleValue(family, value))) ?? '–'
  }
  // Sets and counts are written as bare numbers.
  const unit = unitSymbol === 'sets' || unitSymbol === 'count' ? null : unitSymbol
  const display = new FieldDisplay(unit, fieldCode, preferences, identity && fieldDisplayStyle(identity, fieldCode))
  const written = (number: number | undefined) => display.value(number, contentLanguageOf(locale))
  const range = plannedRange(entry, fieldCode)
  // A range takes precedence over a value. The set merges bounds that read the same, so 8 to 8
  // becomes "8", while 8 to 12 keeps both with the joining word between.
  if (range) return [...new Set([written(range.lower), written(range.upper)])].join(` ${text('common.rangeJoin')} `)
  // Numbers and missing values both go through the display; only text goes on to the option
  // labels.
  if (typeof value !== 'string') return written(value)
  return field.valueKind === FieldValueKind.Categorical ? targetOptionLabel(field, value, text) : value
}

/**
 * The value comes first and the range is looked up only without one; a planned zero counts, as
 * only undefined means absent.
 */
const isPlanned = ({ entries = [] }: Prescription, { fieldCode }: FieldDefinition) =>
  entries.some((entry) => (plannedValue(entry, fieldCode) ?? plannedRange(entry, fieldCode)) !== undefined)

/** The fields that the editor can show, and those that it shows at first. */
export function editableFields(prescription: Prescription, kind: EntryKind, fields: readonly FieldDefinition[]) {
  const climbs = isClimbingKind(kind)
  // A required or planned field must stay in reach, even if it does not suit the kind of entry.
  const isNeeded = (field: FieldDefinition) => field.required || isPlanned(prescription, field)
  const instance = fields.filter(({ scope }) => scope === FieldScope.Instance)
  const entry = fields.filter(
    (field) => field.scope === FieldScope.Entry && (isNeeded(field) || fieldAppliesToEntryKind(kind, field.fieldCode)),
  )
  // Duration is usual only when the exercise offers no repetitions on its entries. Attempts and
  // grades are usual only for climbing.
  const isUsual = ({ fieldCode, scaleFamilyCode }: FieldDefinition) =>
    usualCodes.includes(fieldCode) ||
    (climbs && (fieldCode === 'attempts' || isGradeFamily(scaleFamilyCode))) ||
    (fieldCode === 'duration' && !entry.some((field) => field.fieldCode === 'repetitions'))
  // For climbing, optional fields of the whole exercise are hidden at first; for other kinds they
  // all show.
  const collapsed = {
    instance: instance.filter(({ required }) => required || !climbs),
    entry: entry.filter((field) => isNeeded(field) || isUsual(field)),
  }
  const hasHidden = collapsed.instance.length < instance.length || collapsed.entry.length < entry.length
  return { all: { instance, entry }, collapsed, hasHidden }
}

/** Neighbouring entries that read the same are one row with a count. */
export function targetTable(
  prescription: Prescription,
  fields: readonly FieldDefinition[],
  cellText: (field: FieldDefinition, entry: PrescriptionEntry) => string,
) {
  const { entries = [] } = prescription
  const planned = fields.filter((field) => field.scope === FieldScope.Entry && isPlanned(prescription, field))
  // A set role makes sense as a column only beside a planned repetition field.
  const counts = hasRepetitionField(planned.map(({ fieldCode }) => fieldCode))
  // An added or assisting load already says how the resistance works, so the mode column is
  // dropped when every entry has one as a value. A single entry without such a value, or with only
  // a range, keeps the column.
  const loadTellsMode = entries.every(
    (entry) => (plannedValue(entry, 'added_load') ?? plannedValue(entry, 'assistance_load')) !== undefined,
  )
  const columns = planned.filter(
    ({ fieldCode }) => (fieldCode !== 'set_role' || counts) && (fieldCode !== 'resistance_mode' || !loadTellsMode),
  )
  const rows: { count: number; cells: string[] }[] = []
  for (const entry of entries) {
    const cells = columns.map((field) => cellText(field, entry))
    const last = rows.at(-1)
    // Compares with the last row only, so equal entries further apart stay separate: 8, 8, 8, 6, 8
    // give rows of 3, 1 and 1. Both lists of cells come from the same columns and have equal
    // length. With no columns at all, the entries fall together into one row.
    if (last?.cells.every((cell, index) => cell === cells[index])) last.count += 1
    else rows.push({ count: 1, cells })
  }
  return { columns, rows, isCounted: rows.some(({ count }) => count > 1) }
}
