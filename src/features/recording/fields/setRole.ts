import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { SetRole } from '@/contract/workouts/setEntry'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { isKnownSetRole, normaliseSetRole, setRoleLabelKeys } from './setRoleLabels'

export const setRoleField = 'set_role'

/** A set that holds anything has a role, where its exercise knows roles. */
export function withSetRole(values: readonly FieldValue[], fields: readonly { fieldCode: string }[]): FieldValue[] {
  const copy = values.map((value) => ({ ...value }))
  if (copy.length === 0 || !fields.some(({ fieldCode }) => fieldCode === setRoleField)) return copy
  const role = copy.find(({ fieldCode }) => fieldCode === setRoleField)
  if (role) role.value = normaliseSetRole(String(role.value))
  else copy.push({ fieldCode: setRoleField, value: SetRole.Working })
  return copy
}

export interface SetRoleDisplay {
  readonly code: string
  /** One letter, for the narrow column of a set list. */
  readonly mark: string
  readonly label: string
}

export function setRoleDisplay(role: string | null | undefined, text: TextFunction): SetRoleDisplay {
  const code = normaliseSetRole(role)
  return isKnownSetRole(code)
    ? { code, mark: text(`exercise.recording.typeMarks.${code}`), label: text(setRoleLabelKeys[code]) }
    : { code, mark: '–', label: code }
}

/** Summaries leave out that a set is a working set: most are. */
export const isNonDefaultSetRole = ({ fieldCode, value }: FieldValue): boolean =>
  fieldCode !== setRoleField || value !== SetRole.Working
