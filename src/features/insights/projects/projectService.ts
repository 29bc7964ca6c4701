import type { InjectionKey } from 'vue'
import type { ExerciseHistory } from '@/foundation/history/exerciseHistory'
import type { ExerciseProjectRecord } from '@/foundation/training/projectProgress'
import type { ChangeProject } from './projectContext'

export interface ExerciseProjectService {
  read(exerciseCode: string): Promise<{ input: ExerciseHistory; projects: readonly ExerciseProjectRecord[] }>
  readonly change: ChangeProject
}

/** Without it a climbing log offers no projects. */
export const exerciseProjects: InjectionKey<ExerciseProjectService | null> = Symbol('exerciseProjects')
