/*
 * Defines the programmes on offer, the person's enrolment in one of them and the update that
 * changes it. At most one enrolment is active, and null stands for none.
 */
import { z } from 'zod'
import { text, trimmed } from '@/contract/records/textFormats'
import { ProgramCode } from '@/contract/records/vocabulary'

const phaseCode = text(1, 64)

export const ProgramEnrollmentSchema = z.object({
  id: trimmed(1, 80),
  programCode: z.enum(ProgramCode),
  phaseCode: phaseCode.nullable(),
})
export type ProgramEnrollment = z.infer<typeof ProgramEnrollmentSchema>

export const ProgramsSchema = z.object({
  programs: z.array(
    z.object({
      code: z.enum(ProgramCode),
      title: z.string().min(1),
      summary: z.string(),
      phases: z.array(z.object({ code: phaseCode, label: z.string().min(1), summary: z.string() })),
    }),
  ),
  active: ProgramEnrollmentSchema.nullable(),
})
export type Programs = z.infer<typeof ProgramsSchema>

/**
 * Besides the single fields, the pair is checked: a programme with or without a phase passes, and
 * so does null with null, but a phase with a null programme fails. A null `expectedEnrollment`
 * says that the person saw no enrolment.
 */
export const ProgramEnrollmentUpdateSchema = z
  .object({
    /** Null leaves the programme. */
    programCode: z.enum(ProgramCode).nullable(),
    phaseCode: phaseCode.nullable(),
    /** The enrolment that the person saw when they made the change. */
    expectedEnrollment: ProgramEnrollmentSchema.nullable(),
    mutationId: z.uuid(),
  })
  .refine(
    (update) => update.programCode !== null || update.phaseCode === null,
    'Leaving a program cannot select a phase.',
  )
export type ProgramEnrollmentUpdate = z.infer<typeof ProgramEnrollmentUpdateSchema>
