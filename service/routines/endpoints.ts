/*
 * Binds the routine operations to their handlers: a read answers with a page of routines, and a
 * save passes its command to `applyRoutineCommand`.
 */
import { operations } from '@/contract/operations/operations'
import { answering, type Endpoint } from '../http/endpoint'
import { routinePage } from './routinePage'
import { applyRoutineCommand } from './savedRoutines'

export const routineEndpoints: readonly Endpoint[] = [
  answering(operations.loadRoutines, routinePage),
  answering(operations.saveRoutine, {
    domains: [],
    clientId: ({ requestId }) => requestId,
    run: applyRoutineCommand,
  }),
]
