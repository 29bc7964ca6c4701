/*
 * Checks the one rule of an enrolment update that spans two fields: a phase needs a programme.
 */
import { expect, it } from 'vitest'
import { ProgramEnrollmentUpdateSchema } from './enrolment'

it('cannot select a phase while leaving a programme', () => {
  const update = { expectedEnrollment: null, mutationId: '3f0d7c1e-6a52-4c0e-9d0b-0d3b6a1f2c11' }
  const issuesOf = (programCode: string | null, phaseCode: string | null) =>
    ProgramEnrollmentUpdateSchema.safeParse({ ...update, programCode, phaseCode }).error?.issues.map(
      ({ message }) => message,
    )
  // `error` is missing when parsing succeeds, so undefined here means that the update was
  // accepted.
  expect(issuesOf(null, null)).toBeUndefined()
  expect(issuesOf('running_event', 'base')).toBeUndefined()
  expect(issuesOf(null, 'base')).toEqual(['Leaving a program cannot select a phase.'])
})
