import type { EquipmentType } from '@/contract/exercises/equipment'
import type { EntryKind } from '@/contract/exercises/exerciseFields'
import type { ExerciseForce, ExerciseMechanic, ExperienceLevel } from '@/contract/exercises/guidance'
import type { MuscleCode } from '@/contract/records/muscles'
import type { CategoryCode } from './categories'
import type { RecordingSchemaCode } from './recordingSchemas'

/** One piece that is needed, or several of which any one will do. */
export type EquipmentNeed = EquipmentType | readonly EquipmentType[]

export interface VariantFacts {
  readonly level?: ExperienceLevel
  readonly equipment?: readonly EquipmentNeed[]
  /** Null: the exercise's own motion would show another position. */
  readonly motion?: string | null
}

export interface ExerciseFacts {
  readonly category: CategoryCode
  readonly schema: RecordingSchemaCode
  /** What one entry is, where it differs from the schema's usual one. */
  readonly entryKind?: EntryKind
  readonly level: ExperienceLevel
  readonly force: ExerciseForce | null
  readonly mechanic: ExerciseMechanic | null
  readonly primary: readonly MuscleCode[]
  readonly supporting: readonly MuscleCode[]
  readonly wholeBody?: true
  /** Empty: nothing is needed. Null: something is, but nothing that people can filter by. */
  readonly equipment: readonly EquipmentNeed[] | null
  /** A motion of the 3D body. */
  readonly motion?: string
  /** A drawn animation, for exercises without a motion. */
  readonly animation?: string
  readonly variants?: Readonly<Record<string, VariantFacts>>
}

/** Exercises that share their facts; each says only what is different about it. */
export interface ExerciseGroup extends ExerciseFacts {
  readonly exercises: Readonly<Record<string, Partial<ExerciseFacts>>>
}
