import { ProgramEnrollmentUpdateSchema, ProgramsSchema } from '@/contract/programmes/enrolment'
import { type Endpoint, read, write } from '../http/endpoint'
import { changeProgram, readPrograms } from './programs'
import { trainingProgrammesEndpoint } from './programmePlans'

const programs: Endpoint = {
  file: 'programs.php',
  get: read({ answer: ProgramsSchema, run: readPrograms }),
  post: write({
    request: ProgramEnrollmentUpdateSchema,
    answer: ProgramsSchema,
    domains: ['nutrition', 'movement'],
    clientId: ({ mutationId }) => mutationId,
    run: changeProgram,
  }),
}

export const programmeEndpoints: readonly Endpoint[] = [programs, trainingProgrammesEndpoint]
