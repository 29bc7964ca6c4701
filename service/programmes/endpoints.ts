/*
 * Ties the programme operations of the contract to the functions that answer them.
 */
import { operations } from '@/contract/operations/operations'
import { answering, type Endpoint } from '../http/endpoint'
import { programmePlans, reviewProgramme } from './programmePlans'
import { changeProgram, readPrograms } from './programs'

export const programmeEndpoints: readonly Endpoint[] = [
  answering(operations.loadPrograms, readPrograms),
  answering(operations.setProgram, {
    domains: ['nutrition', 'movement'],
    // This command carries its client id as mutationId, the review below as requestId; both are
    // mapped to the same clientId.
    clientId: ({ mutationId }) => mutationId,
    run: changeProgram,
  }),
  answering(operations.loadTrainingProgrammes, programmePlans),
  answering(operations.reviewTrainingProgramme, {
    domains: [],
    clientId: ({ requestId }) => requestId,
    run: reviewProgramme,
  }),
]
