import type { Scale } from '@/foundation/formatting/orderedScale'
import type { ClimbingProject } from './climbingProjects'

type TextField = 'label' | 'location' | 'section' | 'externalUrl' | 'notes'

export type EditedProject = Pick<ClimbingProject, 'projectId' | 'gradeValue' | TextField>
export type ProjectForm = Record<TextField, string> & { grade: number | null }

/** A grade is a number, or a label with or without its scale before a colon. */
export type ProjectPrefill = Partial<Record<TextField, string | null>> & { readonly grade?: number | string | null }

const eachText = <Value>(valueOf: (field: TextField) => Value): Record<TextField, Value> => ({
  label: valueOf('label'),
  location: valueOf('location'),
  section: valueOf('section'),
  externalUrl: valueOf('externalUrl'),
  notes: valueOf('notes'),
})

export function projectForm(
  project: EditedProject | null | undefined,
  prefill: ProjectPrefill,
  grades: Scale['values'],
): ProjectForm {
  const { grade } = prefill
  const offered =
    typeof grade === 'string' ? grades.find(({ label }) => label === grade.split(':').at(-1))?.value : grade
  return {
    ...eachText((field) => project?.[field] ?? prefill[field] ?? ''),
    grade: project?.gradeValue ?? offered ?? null,
  }
}

export const hasValidLink = ({ externalUrl }: ProjectForm): boolean => /^(https:\/\/\S+)?$/.test(externalUrl.trim())

export const canSaveProject = (form: ProjectForm): boolean =>
  hasValidLink(form) && (form.label.trim() !== '' || form.grade !== null)

export const projectFields = (form: ProjectForm) => ({
  grade: form.grade,
  ...eachText((field) => form[field].trim() || null),
})
