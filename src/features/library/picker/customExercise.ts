/*
 * Declares what creating a custom exercise needs from the app, and the key under which it is
 * injected, so that components depend on three functions and not on the store.
 * `recordingSchemaOptions` turns the loaded catalogue into the ways of recording to choose from.
 */
import type { InjectionKey } from 'vue'
import type { EntryKind } from '@/contract/exercises/exerciseFields'
import type { CustomExercise } from '@/contract/exercises/exerciseRecords'
import { SessionDomain } from '@/contract/records/timelineEntity'
import type { RoutineCatalogue } from '@/contract/workouts/routinePage'

export interface CustomExerciseServices {
  loadCatalogue(): Promise<RoutineCatalogue>
  /** The schema's name in the person's language. */
  schemaLabel(schemaCode: string, fallback: string): string
  /** Resolves once the new exercise is in the snapshot. */
  save(command: CustomExercise): Promise<{ exerciseCode: string }>
}

export const customExercise: InjectionKey<CustomExerciseServices> = Symbol('customExercise')

export interface RecordingSchemaOption {
  readonly schemaCode: string
  readonly label: string
  readonly entryKind: EntryKind
}

/** The ways in which movement exercises are recorded, the most used first. */
export function recordingSchemaOptions(
  { exercises, schemas }: RoutineCatalogue,
  schemaLabel: CustomExerciseServices['schemaLabel'],
): RecordingSchemaOption[] {
  // Schemas used by 2, 0 and 5 movement exercises come out as the third and then the first: one
  // without users has no exercise to take the `entryKind` from and is left out. Sorting works on
  // the mapped copy, so the catalogue keeps its order.
  return schemas
    .map((schema) => ({
      ...schema,
      users: exercises.filter(
        ({ domainCode, schemaCode }) => domainCode === SessionDomain.Movement && schemaCode === schema.schemaCode,
      ),
    }))
    .sort((a, b) => b.users.length - a.users.length)
    .flatMap(({ schemaCode, fields, users: [first] }) =>
      first
        ? {
            schemaCode,
            label: schemaLabel(schemaCode, fields.map(({ label }) => label).join(' · ')),
            entryKind: first.entryKind,
          }
        : [],
    )
}
