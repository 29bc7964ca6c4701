import type { ExerciseCategory, ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'

export interface ExerciseCatalogue {
  version: string
  exercises: ExerciseDefinition[]
  categories: ExerciseCategory[]
}

export function exerciseCatalogue(locale: 'en' | 'de'): ExerciseCatalogue {
  return { version: `empty-${locale}`, exercises: [], categories: [] }
}
