import { SetRole } from '@/contract/workouts/setEntry'
import type { MessageKey } from '@/messages/messageKey'

/** Message key of each role that a set can have. */
export const setRoleLabelKeys: Readonly<Record<SetRole, MessageKey>> = Object.freeze({
  working: 'exercise.edit.types.working',
  warmup: 'exercise.edit.types.warmup',
  technique: 'exercise.edit.types.technique',
  drop: 'routines.drop',
  failure: 'routines.failure',
})

export function isKnownSetRole(code: string): code is SetRole {
  return Object.hasOwn(setRoleLabelKeys, code)
}

/** A role typed by hand stays as typed, known or not; nothing typed is a working set. */
export function normaliseSetRole(text?: string | null): string {
  return text?.trim() || SetRole.Working
}
